import { getStackedLayout } from './stacked-layout';

test.each([
  ['fewer places than pictures', { total: 5, count: 3 }, [2, 3]],
  ['as many places as pictures', { total: 3, count: 3 }, [3, 0]],
  ['places as the width allows', { total: 10, width: 150 }, [5, 5]],
  ['no room for a single one', { total: 10, width: 20 }, [0, 10]],
])('%s', (_, row, expected) => {
  const { shown, hidden } = getStackedLayout({ size: 34, offset: 0.4, width: 0, ...row });
  expect([shown, hidden]).toEqual(expected);
});
