const { cpSync, existsSync, readdirSync, statSync } = require('node:fs');
const { join } = require('node:path');

/** About ten builds, or more if little has changed between them. */
const MAX_BYTES = 50e6;

/**
 * Copies hashed files of earlier builds into the new one, latest first and up to a limit: browsers that still run an earlier
 * build may load parts of it.
 */
exports.keepEarlierFiles = (earlierFolder, newFolder, maxBytes = MAX_BYTES) => {
  if (!existsSync(earlierFolder)) return;
  const files = readdirSync(earlierFolder, { recursive: true })
    .filter((name) => /[-.][0-9a-f]{32}\./.test(name) && !existsSync(join(newFolder, name)))
    .map((name) => ({ name, ...statSync(join(earlierFolder, name)) }))
    .sort((one, other) => other.mtimeMs - one.mtimeMs);
  let bytes = 0;
  for (const { name, size } of files) {
    bytes += size;
    if (bytes > maxBytes) return;
    cpSync(join(earlierFolder, name), join(newFolder, name), { preserveTimestamps: true });
  }
};
