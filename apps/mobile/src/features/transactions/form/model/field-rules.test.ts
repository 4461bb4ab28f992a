import type { InstrumentCategoryEnum, TransactionType } from '@korvane/gql';
import { getAvailableTransactionTypes } from '../../../../components/transactions/form-categories';
import { getTransactionFields } from './field-visibility';
import type { TransactionFormValues } from './types';
import { getEmptyValues } from './use-initial-values';
import { findFaults } from './validation';

type Category = InstrumentCategoryEnum;

const ALWAYS = ['type', 'timestamp', 'description', 'currencies'];

const getForm = (
  category: Category,
  changes: Partial<TransactionFormValues> = {},
  held: Category[] = [category],
  isAddingNewCustom = false,
) => {
  const values = { ...getEmptyValues('EUR', category), ...changes };
  const fields = getTransactionFields(values, {
    category,
    isAddingNewCustom,
    transactionTypes: getAvailableTransactionTypes(category, held),
    portfolios: [1, 2],
  });
  const shown = Object.entries(fields.visibility).flatMap(([field, isShown]) =>
    isShown ? field : [],
  );
  return {
    shown: shown.filter((field) => !ALWAYS.includes(field)),
    faults: findFaults(values, fields, category),
  };
};

test.each<[Category, TransactionType, shown: string, required?: string]>([
  ['stock', 'BUYING', 'instrument units price costs taxes', 'instrument units price'],
  ['stock', 'REWARD', 'instrument units price taxes', 'instrument units price'],
  ['crypto', 'SEND', 'instrument destinationAddress units price costs', 'instrument units price'],
  ['crypto', 'STAKING', 'instrument units price taxes', 'instrument units price'],
  [
    'bond',
    'SELLING',
    'instrument nominalUnits relativePrice costs taxes',
    'instrument nominalUnits relativePrice',
  ],
  ['bond', 'COUPON', 'instrument price costs taxes', 'instrument price'],
  ['cash', 'DEPOSIT', 'instrument price taxes', 'instrument price'],
  ['cash', 'REWARD', 'name price'],
  ['cash', 'WITHDRAW', 'instrument price taxes', 'instrument price'],
  ['estate', 'RENT', 'name price currentPrice'],
  ['art', 'BUYING', 'name price currentPrice'],
  ['art', 'SELLING', 'instrument price taxes', 'instrument price'],
  ['nft', 'SEND', 'instrument destinationAddress price', 'instrument price'],
  ['cash', 'HOLDING', 'name price'],
])('%s, %s: asks for %s', (category, type, shown, required = shown) => {
  const form = getForm(category, { type });
  expect(form.shown.toSorted()).toEqual(shown.split(' ').toSorted());
  expect(Object.keys(form.faults).toSorted()).toEqual(required.split(' ').toSorted());
  expect(new Set(Object.values(form.faults))).toEqual(new Set(['validations:required']));
});

test('a deposit can go to an existing account or to a new one', () => {
  expect(getForm('cash', { type: 'DEPOSIT' }, ['cash'], true).shown).toContain('name');
  expect(getForm('cash', { type: 'DEPOSIT' }, []).shown).toEqual(['name', 'price']);
  // A withdrawal needs an existing account.
  expect(getForm('cash', { type: 'WITHDRAW' }, ['cash'], true).shown).toContain('instrument');
});

test.each<[Category, Category[], string | undefined, string]>([
  ['stock', ['etf'], undefined, 'BUYING SELLING DIVIDEND REWARD'],
  ['stock', ['crypto'], undefined, 'BUYING REWARD'],
  ['cash', [], undefined, 'DEPOSIT REWARD'],
  ['custom', [], undefined, 'BUYING REWARD RECEIVE'],
  ['art', ['art'], undefined, 'BUYING SELLING'],
  ['stock', ['stock'], 'HOLDING', 'HOLDING'],
])('%s in a portfolio of %s: %s offers %s', (category, held, edited, offered) => {
  expect(getAvailableTransactionTypes(category, held, edited).join(' ')).toBe(offered);
});

test('received shares can be edited like any others', () => {
  const instrument = { symbol: 'US0378331005', category: 'stock' as const };
  const values = { instrument, type: 'RECEIVE' as const, units: '1', price: '1' };
  expect(getForm('stock', values).faults).toEqual({});
});

const LONG = '1'.repeat(19);

test.each<[Partial<TransactionFormValues>, Record<string, string>]>([
  [{ units: '1.5', price: '0.00000001', costs: '0', taxes: '0.00' }, {}],
  [{ units: `0.${'1'.repeat(18)}` }, {}],
  [{ units: '1.2.3' }, { units: 'positive_number' }],
  [{ price: '0.00' }, { price: 'positive_number' }],
  [{ price: null }, { price: 'positive_number' }],
  [
    { units: '-5', price: '1e3', costs: ' 1', taxes: 'x' },
    {
      units: 'positive_number',
      price: 'positive_number',
      costs: 'positive_number',
      taxes: 'positive_number',
    },
  ],
  [
    { units: LONG, price: `0.${LONG}` },
    { units: 'digits', price: 'decimal_number' },
  ],
  [{ type: 'SEND', destinationAddress: 'a'.repeat(256) }, { destinationAddress: 'max_255' }],
  // Hidden fields are not validated.
  [{ destinationAddress: 'a'.repeat(256), currentPrice: '0', nominalUnits: 'x' }, {}],
  [{ type: 'REWARD', costs: 'x' }, {}],
  [{ dashboard: -1 }, { dashboard: 'required' }],
  [{ type: 'RECEIVE' }, { instrument: 'only_crypto' }],
])('validates %j', (changes, expected) => {
  const instrument = { symbol: 'US0378331005', category: 'stock' as const };
  const { faults } = getForm('crypto', { instrument, units: '1', price: '1', ...changes });
  expect(faults).toEqual(
    Object.fromEntries(
      Object.entries(expected).map(([field, key]) => [field, `validations:${key}`]),
    ),
  );
});
