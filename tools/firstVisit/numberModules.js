const { readFileSync } = require('node:fs');
const { join, relative } = require('node:path');

const root = join(__dirname, '../..');
const lateModules = readFileSync(join(__dirname, 'lateModules.txt'), 'utf8').trim().split('\n');

/** Modules that the first sign doesn't need have numbers from here on. `splitProgram` tells them by that. */
exports.firstLateNumber = 10_000;

function getIfLate(path) {
  const name = relative(root, path).replaceAll('\\', '/');
  return lateModules.some((late) => name === late || (late.endsWith('/') && name.startsWith(late)));
}

/** For the bundler, in place of its own numbering. */
exports.numberModules = (createNumbering) => () => {
  const getNumber = createNumbering();
  return (path) => getNumber(path) + (getIfLate(path) ? exports.firstLateNumber : 0);
};
