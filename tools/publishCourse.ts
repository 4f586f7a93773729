// npm run publish:course: gives the course as it is now to apps that are installed already. The server sends it to them
// when they start. What else stands in its reply stays.
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { readTables } from '@/state/content/data/builtInContent';
import { joinContentTables } from '@/state/content/data/joinContentTables';
import { publishContent } from './publishContent';

// Its faults have been told already
if (process.env.FAULTY_COURSE) process.exit(1);
const dataFolder = process.env.DATA_FOLDER || 'data';
const file = join(dataFolder, 'contentReply.json');
const reply = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
const contentData = publishContent(joinContentTables(readTables()), reply.contentData);
if (contentData === reply.contentData) {
  console.log('The course is published already, just as it is now.');
} else {
  mkdirSync(dataFolder, { recursive: true });
  // The server may read it at any moment
  writeFileSync(`${file}.new`, JSON.stringify({ ...reply, contentData }));
  renameSync(`${file}.new`, file);
  const count = Object.keys(contentData.lessons).length;
  console.log(`${file} now has the course with ${count} lessons. Apps get it at their next start.`);
}
