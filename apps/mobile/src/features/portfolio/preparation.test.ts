import { setUpPortfolioApi } from '@korvane/portfolio/src/testing/api';
import { createContents, createSeries } from '@korvane/portfolio/src/testing/contents';
import { beginPortfolio } from './preparation';

test.each([
  ['the page and then the preparation', ['page', 'preparation'], [true, true], 1],
  ['the preparation and then the page', ['preparation', 'page'], [true, true], 1],
  [
    'both, and again by the page after a change of the currency',
    ['preparation', 'page', 'page'],
    [true, true, true],
    2,
  ],
  ['the page after the preparation has failed', ['preparation', 'page'], [false, true], 2],
] as const)('a portfolio is requested by %s', async (uuid, askers, answers, count) => {
  const asked: string[] = [];
  const { store } = setUpPortfolioApi(({ operationName }) => {
    asked.push(operationName);
    if (operationName !== 'getDashboard') return createSeries(1, 2);
    if (!answers[0] && asked.length < 3) throw new Error('no network');
    return createContents([]);
  });
  const seen: boolean[] = [];
  for (const by of askers) seen.push(await beginPortfolio(uuid, by)(store.dispatch as never));
  expect(seen).toEqual(answers);
  expect(asked.filter((name) => name === 'getDashboard')).toHaveLength(count);
  expect(asked.filter((name) => name === 'getDashboardTimeSeries')).toHaveLength(count);
});
