import { InstrumentCategoryEnum } from '@korvane/gql';
import { initI18n, resources, translate as t } from '@korvane/translations';
import { getCustomSecurityProps } from './security-line-parts';

initI18n({ lng: 'en', resources });
const abc = { symbol: 'XY0123456789', short_name: 'Abc', category: InstrumentCategoryEnum.STOCK };
const watch = { symbol: 'w', short_name: 'Watch', category: InstrumentCategoryEnum.WATCH };

const trade = { security_name: 'My watch', price: 10, price_currency: 'EUR' };

test.each([
  ['INVESTMENT_DECISION', [abc], null, 'Investment Decision for $Abc'],
  ['INVESTMENT_DECISION', [abc, watch], null, 'Investment Decision'],
  ['OPINION', [abc], null, 'Opinion for $Abc'],
  ['OPINION', [], null, 'Opinion'],
  ['MARKET_OPINION', [], { marketOpinion: 'japan' }, 'Market Opinion for Japan'],
  ['MARKET_OPINION', [], {}, 'Market Opinion'],
  ['SELL_TRANSACTION', [abc], { gains: { relative: '0.125' } }, 'Sold $Abc with  12.5'],
  ['SELL_TRANSACTION', [abc], null, 'Sold $Abc'],
  ['SELL_TRANSACTION', [watch], trade, 'Sold My watch'],
  ['BUY_TRANSACTION', [abc], trade, 'Bought $Abc for €10.00/share'],
  ['BUY_TRANSACTION', [abc], { ...trade, price: null }, 'Bought $Abc'],
  ['BUY_TRANSACTION', [watch], null, 'Bought '],
  ['ADD_WATCHLIST', [abc], null, 'Added $Abc to watchlist'],
  ['REMOVE_WATCHLIST', [abc], null, ''],
  ['GENERAL_QUESTION', [abc], null, ''],
])('%s about %j with the data %j starts with "%s"', (type, instruments, data, expected) => {
  const { label, custom, symbol, short_name, postLabel, percent } = getCustomSecurityProps({
    t,
    locale: 'en',
    type,
    instruments,
    data,
  });
  const rest = [symbol && `$${short_name}`, postLabel, percent].filter(
    (part) => part !== undefined,
  );
  expect([`${label ?? ''}${custom ?? ''}`, ...rest].join(' ')).toBe(expected);
});
