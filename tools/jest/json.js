/** Loads JSON files with the extension .course, which the bundler ships as separate files. */
module.exports = { process: (text) => ({ code: `module.exports = ${text};` }) };
