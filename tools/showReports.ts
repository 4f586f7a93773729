// npm run reports [NUMBER]: lists the problems that learners have reported, or shows one in full.
import { existsSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { describeReport, readReports } from '../server/readReports';

const dataFolder = resolve(process.env.DATA_FOLDER || 'data');
const [chosenId] = process.argv.slice(2);

if (!existsSync(join(dataFolder, 'app.db'))) {
  console.error(`There is no database in ${dataFolder}. DATA_FOLDER tells where it is.`);
  process.exit(1);
}
const reports = readReports(dataFolder);
const chosen = reports.find(({ id }) => String(id) === chosenId);
if (chosen) console.log(chosen.text);
else if (chosenId) console.log(`There is no report ${chosenId}.`);
else if (reports.length === 0) console.log('Nobody has reported a problem.');
else console.log(reports.map(describeReport).join('\n'));
