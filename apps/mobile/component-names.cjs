const FRAMES = new Set(['makeScreen', 'makeStack', 'makeModal']);

/** Stores the names of screens and stacks for reports, because minified functions lose theirs. */
module.exports = ({ template }) => {
  const named = template.expression('Object.assign(COMPONENT, { displayName: NAME })');
  return {
    visitor: {
      CallExpression({ node, scope }) {
        const [component] = node.arguments;
        const name = component?.name ?? component?.id?.name;
        if (!name || !FRAMES.has(node.callee.name)) return;
        // Inside a function that creates components, the variable isn't the name of a component.
        if (scope.getBinding(name)?.kind === 'param') return;
        node.arguments[0] = named({ COMPONENT: component, NAME: JSON.stringify(name) });
      },
    },
  };
};
