const FRAMES = new Set(['makeScreen', 'makeStack', 'makeModal']);

/**
 * Tells each screen and stack its name as it stands in the code. Reports name the place by it, and
 * minified functions have lost theirs.
 */
module.exports = ({ template }) => {
  const named = template.expression('Object.assign(COMPONENT, { displayName: NAME })');
  return {
    visitor: {
      CallExpression({ node, scope }) {
        const [component] = node.arguments;
        const name = component?.name ?? component?.id?.name;
        if (!name || !FRAMES.has(node.callee.name)) return;
        // Inside of a function that makes components, it is nobody's name.
        if (scope.getBinding(name)?.kind === 'param') return;
        node.arguments[0] = named({ COMPONENT: component, NAME: JSON.stringify(name) });
      },
    },
  };
};
