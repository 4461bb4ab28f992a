import { OverviewPeriod } from '@korvane/gql';
import { resources } from '@korvane/translations';
import { getAccessibleInformationLocale, getFutureUpdatesLocale } from './disclaimer-texts';

test('there is a text for every access that a source can offer', () => {
  const periods = [undefined, ...Object.values(OverviewPeriod)];
  const spans = periods.flatMap((period) =>
    [0, 1, 12].map((count) => (period ? { period, count } : null)),
  );
  const keys = spans.flatMap((span) => [
    ...[true, false].map((balance) =>
      getAccessibleInformationLocale({ access: { balance, transactions: span } }),
    ),
    getFutureUpdatesLocale({ updates: span }),
  ]);
  const used = new Set([...keys, getAccessibleInformationLocale({})].map(({ locale }) => locale));
  expect(used.size).toBe(16);
  const texts = Object.keys(resources.en.portfolio_import).map((key) => `portfolio_import:${key}`);
  expect([...used].filter((key) => !texts.includes(key))).toEqual([]);
});
