const { cpSync, existsSync, readdirSync, statSync } = require('node:fs');
const { join } = require('node:path');

/** Some ten builds, or more when little has changed between them. */
const MAX_BYTES = 50e6;

/**
 * Who has the app open while it is built anew still needs parts of the last build: pages that were not visited yet, say.
 * Such files have a hash in their name. They are kept beside the new ones, the latest first, as long as there is room.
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
