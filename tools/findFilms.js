const { existsSync, readdirSync, statSync } = require('node:fs');
const { join } = require('node:path');

/** The filmed signs in the data folder by their names. They take the place of drawn ones. */
exports.findFilms = () => {
  const folder = join(process.env.DATA_FOLDER || 'data', 'bucket/signs/medium-size/mp4-videos');
  const names = existsSync(folder) ? readdirSync(folder) : [];
  return new Map(
    names.map((name) => {
      const { size, mtimeMs } = statSync(join(folder, name));
      return [name, { size, mtimeMs }];
    }),
  );
};
