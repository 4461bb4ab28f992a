/** Replaces dynamic imports by `require`, because Jest doesn't support them in this module format. */
module.exports = ({ template }) => {
  const load = template.expression('Promise.resolve().then(() => require(PATH))');
  return {
    visitor: {
      CallExpression(path) {
        const [PATH] = path.node.arguments;
        if (path.node.callee.type === 'Import') path.replaceWith(load({ PATH }));
      },
    },
  };
};
