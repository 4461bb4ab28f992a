import { existsSync, globSync, readFileSync } from 'node:fs';
import { basename, dirname, join, relative, sep } from 'node:path';
import { LAYERS } from './layers.ts';
import type { Run } from './processes.ts';
import { root } from './settings.ts';

/** The features that may import single components of another one, but none of its screens. */
const ALLOWED_IMPORTS: Record<string, string[]> = {
  moderation: ['composer'],
  onboarding: ['portfolio-import'],
  portfolio: ['instrument', 'portfolio-import', 'rewind'],
  'portfolio-settings': ['portfolio'],
  settings: ['rewind'],
};

const FEATURE_HELP =
  'Features are independent of each other. Move what both need to components/; open a screen by its route.';
const PACKAGE_HELP =
  'A package imports only those below it, by the names in its package.json. Hand over what is needed from a higher one, or move this file there.';

interface Fault {
  file: string;
  fault: string;
  help: string;
}

/** Checks which folders import each other, and that phones can find their own files. */
export async function checkBoundaries(): Promise<Run> {
  const outdated = findOutdatedNames();
  // Without these names, imports that are allowed would look like faults.
  const faults = outdated.length > 0 ? outdated : findFaults();
  const output = faults.map(({ file, fault, help }) => `${file} ${fault}.\n  ${help}`).join('\n');
  return { exitCode: faults.length > 0 ? 1 : 0, output };
}

/** Features in `ALLOWED_IMPORTS` that have another name since. */
function findOutdatedNames(): Fault[] {
  const names = new Set(Object.entries(ALLOWED_IMPORTS).flat(2));
  return [...names]
    .filter((name) => !existsSync(join(root, 'apps/mobile/src/features', name)))
    .map((name) => ({
      file: 'scripts/boundaries.ts',
      fault: `names the feature ${name}, which doesn't exist`,
      help: 'Write its new name into ALLOWED_IMPORTS, or remove it there.',
    }));
}

function findFaults(): Fault[] {
  return [
    ...findLayerFaults(),
    ...findPackageFaults(),
    ...findMisplacedComponents(),
    ...findUnreachablePhoneFiles(),
  ];
}

function findLayerFaults(): Fault[] {
  return Object.entries(LAYERS).flatMap(([root, layers]) => {
    const levelOf = (folder = '') => layers.findIndex(({ folders }) => folders.includes(folder));
    return readImports(`${root}/**/*.{ts,tsx}`).flatMap(({ file, name }) => {
      if (!name.startsWith('.')) return [];
      const [folder, feature] = relative(root, file).split(sep);
      const [otherFolder, otherFeature] = relative(root, join(dirname(file), name)).split(sep);
      const level = levelOf(folder);
      const otherLevel = levelOf(otherFolder);
      const fault = `imports ${name}`;
      if (otherLevel >= 0 && level > otherLevel) {
        return { file, fault, help: layers[level]?.help ?? '' };
      }
      if (folder !== 'features' || otherFolder !== 'features' || feature === otherFeature)
        return [];
      const isScreen = /(Screen|Stack)$/.test(name);
      const isAllowed =
        !isScreen && feature && otherFeature && ALLOWED_IMPORTS[feature]?.includes(otherFeature);
      return isAllowed ? [] : { file, fault, help: FEATURE_HELP };
    });
  });
}

function findPackageFaults(): Fault[] {
  const packages = globSync('{apps,libs,ui-kit}/*/package.json', { cwd: root }).map((file) => {
    const { name, dependencies = {} } = JSON.parse(readFileSync(join(root, file), 'utf8'));
    return { file, own: name as string, known: Object.keys(dependencies) };
  });
  const byPath = packages.flatMap(({ file: description }) => {
    const folder = dirname(description);
    return readImports(`${folder}/src/**/*.{ts,tsx}`)
      .filter(({ file, name }) => {
        return name.startsWith('.') && !join(dirname(file), name).startsWith(folder + sep);
      })
      .map(({ file, name }) => ({ file, fault: `imports ${name}`, help: PACKAGE_HELP }));
  });
  const circle = findCircle(packages).map(({ file, own }) => ({
    file,
    fault: `depends on ${own} through other packages`,
    help: PACKAGE_HELP,
  }));
  return [...byPath, ...circle];
}

/** Removes packages that import none of the others, or are imported by none, until a circle remains. */
function findCircle<Package extends { own: string; known: string[] }>(left: Package[]): Package[] {
  const held = left.filter(
    ({ own, known }) =>
      left.some((other) => known.includes(other.own)) &&
      left.some((other) => other.known.includes(own)),
  );
  return held.length === left.length ? held : findCircle(held);
}

/** Files of components/ that only one feature needs, directly or through other components. */
function findMisplacedComponents(): Fault[] {
  const application = 'apps/mobile/src';
  const users = new Map<string, Set<string>>();
  for (const { file, name } of readImports(`${application}/**/*.{ts,tsx}`)) {
    const imported = name.startsWith('.') && findFile(join(dirname(file), name));
    if (imported) users.set(imported, (users.get(imported) ?? new Set()).add(file));
  }
  const findFeatures = (file: string, seen = new Set<string>()): Set<string> => {
    const [folder, feature = ''] = relative(application, file).split(sep);
    if (folder !== 'components') return new Set([folder === 'features' ? feature : '']);
    if (seen.has(file)) return new Set();
    seen.add(file);
    return new Set([...(users.get(file) ?? [])].flatMap((user) => [...findFeatures(user, seen)]));
  };
  return [...users.keys()]
    .filter((file) => file.startsWith(join(application, 'components')))
    .flatMap((file) => {
      const [feature, ...others] = findFeatures(file);
      if (!feature || others.length > 0) return [];
      const help = `Move it to features/${feature}/. components/ is for what several features share.`;
      return { file, fault: `is only used by the feature ${feature}`, help };
    });
}

/** The bundler tries `.native.ts`, `.ts`, `.native.tsx` and `.tsx`, in this order. */
function findUnreachablePhoneFiles(): Fault[] {
  return globSync('{apps,libs,ui-kit}/*/src/**/*.{native,ios,android}.tsx', { cwd: root })
    .map((file) => ({ file, other: file.replace(/\.\w+\.tsx$/, '.ts') }))
    .filter(({ other }) => existsSync(join(root, other)))
    .map(({ file, other }) => ({
      file,
      fault: `is never used, because phones find ${other} first`,
      help: `Rename that file to ${basename(other)}x.`,
    }));
}

const ENDINGS = ['.ts', '.tsx', '/index.ts', '/index.tsx'];
const findFile = (path: string) =>
  ENDINGS.map((ending) => path + ending).find((file) => existsSync(join(root, file)));

/** Without tests, which may import everything. */
function readImports(pattern: string): { file: string; name: string }[] {
  const files = globSync(pattern, {
    cwd: root,
    exclude: (path) => /(^|[\\/])(testing(\.tsx?)?|generated)$|\.test\.tsx?$/.test(path),
  });
  return files.flatMap((file) => {
    const text = readFileSync(join(root, file), 'utf8');
    const names = text.matchAll(/(?:\bfrom|\bimport|\brequire)[\s(]*'([^'\n]+)'/g);
    return Array.from(names, ([, name = '']) => ({ file, name }));
  });
}
