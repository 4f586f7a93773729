/** For JSON files whose ending tells the bundler to ship them beside the program. */
module.exports = { process: (text) => ({ code: `module.exports = ${text};` }) };
