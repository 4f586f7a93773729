const { spawnSync } = require('node:child_process');
const { createHash } = require('node:crypto');
const { existsSync, readdirSync, readFileSync, statSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const root = join(__dirname, '..');
const tables = 'client/app/content/.cache';
/** What the tables are made of, and what makes them. */
const sources = ['client/app/content', 'tools/makeCourse', 'client/app/state/content/glossRules.ts'];

const stamp = join(root, tables, '.made-from');

/**
 * Makes the course's tables where they are missing or older than the course. Whoever bundles the app or runs its code
 * calls this first. Where the course has faults, they are told, and the last good tables stay in use.
 */
exports.ensureCourse = ({ mayBeOld = false } = {}) => {
  if (mayBeOld && existsSync(stamp)) return;
  const hash = hashSources();
  // Who has told the faults may have started this program
  if (process.env.FAULTY_COURSE === hash) return;
  delete process.env.FAULTY_COURSE;
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === hash) return;
  const args = [join(__dirname, 'run.mjs'), 'tools/makeCourse/makeCourse.ts'];
  const { status } = spawnSync(process.execPath, args, { cwd: root, stdio: ['ignore', 'ignore', 'inherit'] });
  if (status === 0) writeFileSync(stamp, hash);
  else if (existsSync(stamp)) {
    console.error('Until then, the app shows the course as it was before.\n');
    process.env.FAULTY_COURSE = hash;
  } else process.exit(1);
};

function hashSources() {
  const hash = createHash('sha256');
  const add = (path) => {
    if (path === tables || /\.test\.|^client\/app\/content\/(videoAssets|signs)$/.test(path)) return;
    const fullPath = join(root, path);
    if (statSync(fullPath).isDirectory()) for (const name of readdirSync(fullPath)) add(`${path}/${name}`);
    else hash.update(path).update(readFileSync(fullPath));
  };
  for (const path of sources) add(path);
  return hash.digest('hex');
}
