const { existsSync, readdirSync, readFileSync, realpathSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

const SCOPE = '@korvane';
const OURS = new RegExp(`^${SCOPE}/[^/]+$`);
const PACKAGES = join(__dirname, '../../node_modules');
/** Has a module for each function; a group of them is more than the bundler can take apart. */
const TOOLKIT = /^es-toolkit\/\w+$/;

/**
 * Makes an import from one of our packages lead to the module that has the thing, and so an export. Through the
 * package's index, all that any later screen needs of the package would load with the first one.
 */
module.exports = ({ types }) => ({
  visitor: {
    Program(program, { filename }) {
      for (const statement of program.get('body')) {
        const { exportKind, importKind, source, specifiers } = statement.node;
        const isExport = statement.isExportNamedDeclaration();
        if (!(isExport || statement.isImportDeclaration()) || !source) continue;
        if (importKind === 'type' || exportKind === 'type') continue;
        if (!OURS.test(source.value) && !TOOLKIT.test(source.value)) continue;
        const load = (specifier, path) => ({
          ...(isExport
            ? types.exportNamedDeclaration(null, [specifier], path)
            : types.importDeclaration([specifier], path)),
          // Metro knows imports by their place. Taken for a `require`, one of a package that comes in
          // two forms would load the other form, and so a second instance of it.
          loc: statement.node.loc,
        });
        const direct = specifiers.map((specifier) => {
          const { exported, imported, local } = specifier;
          const wanted = isExport ? local : imported;
          const isType = (specifier.importKind ?? specifier.exportKind) === 'type';
          const origin = !isType && wanted && findOrigin(source.value, wanted.name);
          if (!origin) return load(specifier, source);
          const name = types.identifier(origin.name);
          const path = types.stringLiteral(getPath(filename, origin.from));
          if (isExport) return load(types.exportSpecifier(name, exported), path);
          return load(
            origin.name === 'default'
              ? types.importDefaultSpecifier(local)
              : types.importSpecifier(local, name),
            path,
          );
        });
        statement.replaceWithMultiple(direct);
      }
      // The plugins that follow drop imports that they take for unused.
      program.scope.crawl();
    },
  },
});

/** Everything that the work above depends on besides the file it is done on. */
module.exports.describePackages = () =>
  readdirSync(join(PACKAGES, SCOPE))
    .map((name) => getIndex(`${SCOPE}/${name}`))
    .filter(existsSync)
    .flatMap((index) => [...readExports(index)].map((entry) => JSON.stringify(entry)));

const getIndex = (name) => join(realpathSync(join(PACKAGES, name)), 'src/index.ts');

/** The module that an export comes from, and what it is called there. */
function findOrigin(module, name) {
  if (TOOLKIT.test(module)) return { from: `${module}/${name}`, name };
  if (!OURS.test(module)) return { from: module, name };
  const origin = readExports(getIndex(module)).get(name);
  return origin && findOrigin(origin.from, origin.name);
}

const known = new Map();

/** Indexes hold nothing but exports from elsewhere, in the form that the formatter gives them. */
function readExports(file) {
  if (known.has(file)) return known.get(file);
  const text = readFileSync(file, 'utf8');
  const locate = (path) => (path.startsWith('.') ? join(dirname(file), path) : path);
  const exports = new Map();
  for (const [, path] of text.matchAll(/^export \* from '(.+)';/gm)) {
    const target = [`${locate(path)}.ts`, `${locate(path)}/index.ts`].find(existsSync);
    for (const [name, origin] of target ? readExports(target) : []) exports.set(name, origin);
  }
  for (const [, names, path] of text.matchAll(/^export \{([^}]*)\} from '(.+)';/gm)) {
    for (const entry of names.split(',')) {
      const [, name, alias = name] = entry.match(/^\s*(\w+)(?: as (\w+))?\s*$/) ?? [];
      if (name) exports.set(alias, { from: locate(path), name });
    }
  }
  for (const [, name] of text.matchAll(/^export (?:async )?(?:const|class|function) (\w+)/gm)) {
    exports.set(name, { from: file.replace(/\.ts$/, ''), name });
  }
  known.set(file, exports);
  return exports;
}

function getPath(importer, from) {
  if (!from.startsWith('/')) return from;
  const path = relative(dirname(importer), from);
  return path.startsWith('.') ? path : `./${path}`;
}
