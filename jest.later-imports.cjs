/** Jest's modules can't import others at a later time; here they require them. */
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
