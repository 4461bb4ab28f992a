/*
 * Tests the analyst ratings through their hook: the order and merging of the counts, the formatted
 * price target, and when the section is hidden.
 */
import { initI18n, resources } from '@korvane/translations';
import { renderHook } from '@testing-library/react';
import type { Fundamentals } from '../vocabulary/fundamentals';
import { useAnalystRatings } from './use-analyst-ratings';

initI18n({ lng: 'en', resources });

const COUNTS = { strong_buy: 2, buy: 3, hold: 5, sell: 1, strong_sell: 0 };

/**
 * Renders the hook for a stock with only the given fields. `options` comes last and can replace
 * the category.
 */
const rate = (known: object, options = {}) => {
  const fundamentals: object = { __typename: 'Stock', currency: 'USD', ...known };
  return renderHook(() =>
    useAnalystRatings({
      category: 'stock',
      fundamentals: fundamentals as Fundamentals,
      ...options,
    }),
  ).result.current;
};

test('counts recommendations from the best to the worst, with or without strong ones', () => {
  const { data } = rate({ ...COUNTS, target_price: 150 }, { withStrongRecommendations: true });
  // `COUNTS` is written from the best to the worst, so its entries also give the expected order.
  expect(data.listRatings?.map(({ id, value }) => [id, value])).toEqual(Object.entries(COUNTS));
  expect(data).toMatchObject({ ratingsTotal: 11, targetPriceFormatted: '$150.00' });
  // 5 of 11 analysts say hold, which is 45.45 percent.
  expect(data.keyedRatings?.hold?.ratio).toBeCloseTo(45.45, 2);
  // Without strong ones, 2 + 3 become buy and 1 + 0 become sell.
  expect(rate(COUNTS).data.listRatings?.map(({ value }) => value)).toEqual([5, 5, 1]);
});

// Either a rating or a price target is enough to show the section, but the special negative price
// hides it even if there are ratings.
test.each([
  ['shows', 'ratings alone', COUNTS, {}, false],
  ['shows', 'a price target alone', { target_price: 150 }, {}, false],
  ['hides', 'nothing', { target_price: null }, {}, true],
  ['hides', 'a price target that means “hidden”', { ...COUNTS, target_price: -99999.99 }, {}, true],
  ['hides', 'another category', COUNTS, { category: 'etf' }, true],
])('%s the section if there is %s', (_, __, known, options, expected) => {
  expect(rate(known, options).hide).toBe(expected);
});
