const { spawnSync } = require('node:child_process');
const { createHash } = require('node:crypto');
const { existsSync, readdirSync, readFileSync, statSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const root = join(__dirname, '..');
const tables = 'client/app/content/.cache';
/** Inputs of the tables, and the code that makes them. */
const sources = ['client/app/content', 'tools/makeCourse', 'client/app/state/content/glossRules.ts'];

const stamp = join(root, tables, '.made-from');

/**
 * Builds the course's tables if they are missing or outdated. Called before the app is bundled or its code runs. If the course
 * has faults, prints them and keeps the last good tables.
 */
exports.ensureCourse = ({ mayBeOld = false } = {}) => {
  if (mayBeOld && existsSync(stamp)) return;
  const hash = hashSources();
  // A parent process may have printed the faults already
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
