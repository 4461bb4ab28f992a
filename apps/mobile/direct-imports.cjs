const { existsSync, readdirSync, readFileSync, realpathSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

const SCOPE = '@korvane';
const OURS = new RegExp(`^${SCOPE}/[^/]+$`);
const PACKAGES = join(__dirname, '../../node_modules');
/** Has a module for each function. The bundler can't remove unused ones from its index. */
const TOOLKIT = /^es-toolkit\/\w+$/;

/**
 * Replaces imports and exports from the index of one of our packages by those from the module itself.
 * With the index, the first screen would load everything that later screens need of the package.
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
          // Metro recognises imports by their location. It would treat others as `require`, which loads
          // another copy of packages with two formats.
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
      // Updates Babel's list of imports, because later plugins remove those that look unused.
      program.scope.crawl();
    },
  },
});

/** All exports of our packages' indexes, because the compiled files also depend on them. */
module.exports.describePackages = () =>
  readdirSync(join(PACKAGES, SCOPE))
    .map((name) => getIndex(`${SCOPE}/${name}`))
    .filter(existsSync)
    .flatMap((index) => [...readExports(index)].map((entry) => JSON.stringify(entry)));

const getIndex = (name) => join(realpathSync(join(PACKAGES, name)), 'src/index.ts');

/** The module of an export, and its name there. */
function findOrigin(module, name) {
  if (TOOLKIT.test(module)) return { from: `${module}/${name}`, name };
  if (!OURS.test(module)) return { from: module, name };
  const origin = readExports(getIndex(module)).get(name);
  return origin && findOrigin(origin.from, origin.name);
}

const known = new Map();

/**
 * The exports of a module, with their origins. They are found in its text, because the formatter
 * writes them all in the same way.
 */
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
