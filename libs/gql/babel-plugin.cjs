const { readFileSync } = require('node:fs');
const { dirname, join, resolve } = require('node:path');

const CATALOGUE = '@korvane/gql';

const hasDocuments = (module) => module === CATALOGUE || /^\..*\/generated$/.test(module);

/**
 * Replaces each `const NAME = graphql(text)` by an import of the compiled document. So a bundle
 * contains only the documents that it uses, without their texts.
 */
module.exports = ({ types }) => ({
  visitor: {
    Program(program, { filename }) {
      for (const statement of program.get('body')) {
        if (!statement.isImportDeclaration()) continue;
        if (!hasDocuments(statement.node.source.value)) continue;
        const lookup = statement
          .get('specifiers')
          .find((specifier) => specifier.get('imported').isIdentifier({ name: 'graphql' }));
        if (lookup) importDocuments(program, statement, lookup, types, filename);
      }
    },
  },
});

function importDocuments(program, statement, lookup, types, filename) {
  const origin = statement.node.source.value;
  const folder = origin === CATALOGUE ? `${origin}/src/generated` : origin;
  const compiled = readCompiled(
    origin === CATALOGUE ? join(__dirname, 'src/generated') : resolve(dirname(filename), origin),
  );
  const imports = program.scope.getBinding(lookup.node.local.name).referencePaths.map((use) => {
    const call = use.parentPath;
    const { name } = call.parent.id;
    const text = call.node.arguments[0].quasis[0].value.raw;
    // The compiled document may belong to an older version of the text.
    if (!compiled.includes(`${JSON.stringify(text)}: ${name},`)) {
      throw call.buildCodeFrameError(`${name} is new or has changed: run \`npm run generate\`.`);
    }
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
  // Registers the new imports. Otherwise the next plugins would remove them as unused.
  program.scope.crawl();
}

/**
 * Reads the module that lists texts and their documents. A package without compiled texts has none.
 */
function readCompiled(folder) {
  try {
    return readFileSync(join(folder, 'graphql.ts'), 'utf8');
  } catch {
    return '';
  }
}
