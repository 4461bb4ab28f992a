const isOurs = (module) => module === '@korvane/gql' || /^\..*\/generated$/.test(module);

/**
 * Makes each `const NAME = graphql(text)` take the compiled document itself. A bundle then has
 * the documents that it uses, without their texts and without the rest of the catalogue.
 */
module.exports = ({ types }) => ({
  visitor: {
    Program(program) {
      for (const statement of program.get('body')) {
        if (!statement.isImportDeclaration() || !isOurs(statement.node.source.value)) continue;
        const lookup = statement
          .get('specifiers')
          .find((specifier) => specifier.get('imported').isIdentifier({ name: 'graphql' }));
        if (lookup) takeDocuments(program, statement, lookup, types);
      }
    },
  },
});

function takeDocuments(program, statement, lookup, types) {
  const origin = statement.node.source.value;
  const folder = origin === '@korvane/gql' ? `${origin}/src/generated` : origin;
  const imports = program.scope.getBinding(lookup.node.local.name).referencePaths.map((use) => {
    const call = use.parentPath;
    const { name } = call.parent.id;
    const document = program.scope.generateUidIdentifier(name);
    call.replaceWith(types.cloneNode(document));
    return types.importDeclaration(
      [types.importDefaultSpecifier(document)],
      types.stringLiteral(`${folder}/documents/${name}`),
    );
  });
  statement.insertBefore(imports);
  lookup.remove();
  if (statement.node.specifiers.length === 0) statement.remove();
  // The plugins that follow drop imports that they take for unused.
  program.scope.crawl();
}
