// npm run publish:course: gives the course as it is now to apps that are installed already. The server sends it to them
// when they start. What else stands in its reply stays.
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { readTables } from '@/state/content/data/builtInContent';
import { joinContentTables } from '@/state/content/data/joinContentTables';
import { writeContent } from '@/state/content/data/writeContent';
import { editionData } from '@/state/core/editionData';

const dataFolder = process.env.DATA_FOLDER || 'data';
const file = join(dataFolder, 'contentReply.json');
const reply = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
const { signLanguage } = editionData;
const contentData = { ...joinContentTables(readTables()), msUpdate: Date.now(), signLanguage };
mkdirSync(dataFolder, { recursive: true });
writeFileSync(file, JSON.stringify({ ...reply, contentData: JSON.parse(writeContent(contentData)) }));
const count = Object.keys(contentData.lessons).length;
console.log(`${file} now has the course with ${count} lessons. Apps get it at their next start.`);
