const { packagesWithoutKey } = require('./tools/outsideServices');

const notLinked = { platforms: { android: null, ios: null } };

module.exports = { dependencies: Object.fromEntries(packagesWithoutKey.map((name) => [name, notLinked])) };
