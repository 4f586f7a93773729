/** Tests have no parts to fetch: there `import('./x')` gives what lies in the file. */
module.exports = ({ template }) => {
  const load = template.expression(
    'Promise.resolve().then(() => { const file = require(PATH); return file.__esModule ? file : { default: file }; })',
  );
  return {
    visitor: {
      CallExpression(path) {
        if (path.get('callee').isImport()) path.replaceWith(load({ PATH: path.node.arguments[0] }));
      },
    },
  };
};
