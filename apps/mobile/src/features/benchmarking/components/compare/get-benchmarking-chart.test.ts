/*
 * Checks that null values in some series neither become points at zero nor change the scale of the
 * others.
 */
import { type BenchmarkItem, getBenchmarkingQuotes, getUpdatedItems } from '@korvane/instruments';
import { getBenchmarkingChart } from './get-benchmarking-chart';

test("missing values are not drawn as zero, and don't flatten the other lines", () => {
  // `young` gets null, 100, 100, `paused` gets 100, null, 105, and `gone` gets 100, 110, null, so
  // two values remain in each.
  const points = [100, 110, 105].map((old, day) => ({
    timestamp: `2026-03-0${day + 2}T16:00:00Z`,
    values: {
      old,
      young: day > 0 ? 100 : null,
      paused: day === 1 ? null : old,
      gone: day < 2 ? old : null,
    },
  }));
  const draw = (...symbols: string[]) => {
    const items = symbols.reduce<readonly BenchmarkItem[]>(
      (chosen, symbol) => getUpdatedItems({ symbol }, chosen),
      [],
    );
    const { lines, threshold } = getBenchmarkingChart(getBenchmarkingQuotes(items, points), 99, 80);
    return { lines: lines.map(({ line }) => line), threshold };
  };
  const alone = draw('old');
  const { lines, threshold } = draw('unknown', 'old', 'young', 'paused', 'gone');
  expect(lines.slice(0, 2)).toEqual(['', ...alone.lines]);
  // One `L` splits a path into two pieces: two points, one segment.
  expect(lines.slice(2).map((line) => line.split('L').length)).toEqual([2, 2, 2]);
  expect(threshold).toBe(alone.threshold);
});
