import { globSync, readFileSync } from 'node:fs';
import { dirname, join, relative, sep } from 'node:path';
import { FLOORS } from './floors.ts';
import type { Run } from './processes.ts';
import { root } from './settings.ts';

/** The few features that use a piece of another, which is never a whole screen. */
const NEIGHBOURS: Record<string, string[]> = {
  moderation: ['composer'],
  onboarding: ['portfolio-import'],
  portfolio: ['instrument', 'portfolio-import', 'rewind'],
  'portfolio-settings': ['portfolio'],
  settings: ['rewind'],
};

const NEIGHBOUR_HELP =
  'A feature keeps to its own rooms. What both need belongs in components/; a screen is opened by its route, and only start/ knows whose it is.';
const PACKAGE_HELP =
  'A package knows only those below it, by the names in its package.json. Hand over what is needed from a higher one, or move this to the higher one.';

/** Who may know whom: between the rooms of the application and the sandbox, features, and the packages. */
export async function checkWalls(): Promise<Run> {
  const complaints = [...findBetweenRooms(), ...findBetweenPackages()].map(
    ({ file, name, help }) => `${file} imports ${name}.\n  ${help}`,
  );
  return { exitCode: complaints.length > 0 ? 1 : 0, output: complaints.join('\n') };
}

interface Breach {
  file: string;
  /** What the file imports. */
  name: string;
  help: string;
}

function findBetweenRooms(): Breach[] {
  return Object.entries(FLOORS).flatMap(([folder, floors]) => {
    const levelOf = (room = '') => floors.findIndex(({ rooms }) => rooms.includes(room));
    return readImports(`${folder}/**/*.{ts,tsx}`).flatMap(({ file, name }) => {
      if (!name.startsWith('.')) return [];
      const [room, feature] = relative(folder, file).split(sep);
      const [otherRoom, other] = relative(folder, join(dirname(file), name)).split(sep);
      const level = levelOf(room);
      const otherLevel = levelOf(otherRoom);
      if (otherLevel >= 0 && level > otherLevel) {
        return { file, name, help: floors[level]?.help ?? '' };
      }
      if (room !== 'features' || otherRoom !== 'features' || feature === other) return [];
      const isScreen = /(Screen|Stack)$/.test(name);
      const isKnown = !isScreen && feature && other && NEIGHBOURS[feature]?.includes(other);
      return isKnown ? [] : { file, name, help: NEIGHBOUR_HELP };
    });
  });
}

function findBetweenPackages(): Breach[] {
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
      .map((found) => ({ ...found, help: PACKAGE_HELP }));
  });
  const circle = findCircle(packages).map(({ file, own }) => ({
    file,
    name: `${own} by way of others`,
    help: PACKAGE_HELP,
  }));
  return [...byPath, ...circle];
}

/** Takes away whoever knows nobody that is left, or is known by nobody, until a circle remains. */
function findCircle<Package extends { own: string; known: string[] }>(left: Package[]): Package[] {
  const held = left.filter(
    ({ own, known }) =>
      left.some((other) => known.includes(other.own)) &&
      left.some((other) => other.known.includes(own)),
  );
  return held.length === left.length ? held : findCircle(held);
}

/** Tests may know everybody. */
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
