const { execFileSync } = require('node:child_process');
const { createHash } = require('node:crypto');
const { existsSync, readdirSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const root = join(__dirname, '..');
const tables = 'client/app/content/tables';
/** What the tables are made of, and what makes them. */
const sources = [
  'client/app/content',
  'client/app/state/content',
  'client/app/state/learnFlow',
  'tools/makeCourse',
];

/**
 * Makes the course's tables where they are missing or older than the course. Whoever bundles the app or runs its code
 * calls this first. Throws when the course has faults, which are then told.
 */
exports.ensureCourse = () => {
  const stamp = join(root, tables, '.made-from');
  const hash = hashSources();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === hash) return;
  execFileSync(process.execPath, [join(__dirname, 'run.mjs'), 'tools/makeCourse/makeCourse.ts'], {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  writeFileSync(stamp, hash);
};

function hashSources() {
  const hash = createHash('sha256');
  const addFolder = (folder) => {
    for (const entry of readdirSync(join(root, folder), { withFileTypes: true })) {
      const path = `${folder}/${entry.name}`;
      if (path === tables || /\.test\.|^client\/app\/content\/(signs|videoAssets)$/.test(path)) continue;
      if (entry.isDirectory()) addFolder(path);
      else hash.update(path).update(readFileSync(join(root, path)));
    }
  };
  for (const folder of sources) addFolder(folder);
  return hash.digest('hex');
}
