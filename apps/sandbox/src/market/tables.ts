import { readFileSync } from 'node:fs';
import type { Facts } from './instrument.ts';

/** Reads one of the market's tables. */
export const readTable = (name: string) =>
  readTableFile(new URL(`tables/${name}.csv`, import.meta.url));

/** Reads a table whose first line names the columns. */
export function readTableFile(file: URL): Facts[] {
  const text = readFileSync(file, 'utf8');
  const [columns = [], ...rows] = text
    .trimEnd()
    .split('\n')
    .map((line) => line.split(';'));
  return rows.map((cells) => {
    if (cells.length !== columns.length) {
      throw new Error(`${file.pathname} has a wrong number of columns at ${cells[0]}.`);
    }
    return Object.fromEntries(cells.map((cell, index) => [columns[index], cell]));
  });
}

/** Reads a list in a cell, such as "Apple 5.1, NVIDIA 4.6". */
export function readPairs(cell = ''): [name: string, value: number][] {
  return [...cell.matchAll(/(\S.*?) (-?[\d.]+)(?:, |$)/g)].map(([, name = '', value]) => [
    name,
    Number(value),
  ]);
}
