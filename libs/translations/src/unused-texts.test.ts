import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { enResources } from './en';
import kept from './unused-texts.json';

const root = join(__dirname, '../../..');
const code = globSync('{apps,libs,ui-kit}/**/*.{ts,tsx}', {
  cwd: root,
  exclude: (path) => /node_modules|generated|translations\/src\/\w\w$|\.test\.tsx?$/.test(path),
})
  .map((file) => readFileSync(join(root, file), 'utf8'))
  .join('\n')
  // A word in a comment uses no text.
  .replace(/\/\*.*?\*\/|(?<=^|\s)\/\/.*?$/gms, '');
const words = new Set(
  `${code} ${JSON.stringify(enResources).match(/\$t\(.*?\)/g)}`.match(/[\w-]+/g),
);
/** Keys that are created at run time, such as `reason_${code}`. */
const patterns = Array.from(
  code.matchAll(/`(?:[a-z_]+:)?(\w*)\$\{[^}]*\}(\w*)`/g),
  ([, start = '', end = '']) => ({ start, end }),
).filter(({ start, end }) => (start + end).length > 3);

const isUsed = (key: string) => {
  const name = key.replace(/_(plural|zero|one|two|few|many|other|\d+)$/, '');
  return (
    words.has(key) ||
    words.has(name) ||
    patterns.some(({ start, end }) => name.startsWith(start) && name.endsWith(end))
  );
};

// The texts in unused-texts.json are kept on purpose, although no screen shows them.
test('the code uses every text', () => {
  const texts = Object.entries(enResources).flatMap(([namespace, table]) => {
    const known = new Set((kept as Record<string, string>)[namespace]?.split(' '));
    const unused = Object.keys(table).filter((key) => !known.has(key.trim()) && !isUsed(key));
    return unused.map((key) => `${namespace}:${key}`);
  });
  expect(texts).toEqual([]);
});
