import { initI18n, resources, translate as t } from '@korvane/translations';
import {
  type DescribedTransaction,
  getSensitiveTransactionDescriptionInfo,
  getTransactionAmount,
  getTransactionDescriptionInfo,
} from './descriptions';

initI18n({ lng: 'en', resources });

const MINUTE = 60_000;
const inMinutes = (count: number) => new Date(Date.now() + count * MINUTE).toISOString();

const describeWith =
  (getInfo: typeof getTransactionDescriptionInfo) =>
  (transaction_type: string, fields: Partial<DescribedTransaction> = {}) => {
    const { key, values } = getInfo({
      price: 3,
      priceCurrency: 'EUR',
      transaction_type,
      units: 2000.5,
      timestamp: inMinutes(-1),
      locale: 'en',
      ...fields,
    });
    return t(`transactions:${key}`, values);
  };

const bond = { category: 'bond', price: 98.5, units: 10 };

test.each([
  ['BUYING', {}, 'Bought x2000.5 at €3.00'],
  ['BUYING', { locale: 'de' }, 'Bought x2000,5 at 3,00\u00a0€'],
  ['BUYING', bond, 'Bought x€1,000.00 at 98.5%'],
  ['SELLING', {}, 'Sold x2000.5 at €3.00'],
  ['SELLING', bond, 'Sold x€1,000.00 at 98.5%'],
  ['DIVIDEND', {}, 'Received x2000.5 Dividends at €3.00'],
  ['DIVIDEND', { timestamp: inMinutes(1) }, 'Announced dividends at €3.00 per share x2000.5'],
  ['SPLIT', {}, 'Executed a split'],
  ['SEND', {}, 'Sent x2000.5'],
  ['RECEIVE', {}, 'Received x2000.5'],
  ['REWARD', { units: 2 }, 'Received €6.00 as reward'],
  ['STAKING', { units: 0.00000001 }, 'Received x0.00000001 as staking reward'],
  ['HOLDING', { units: 5 }, 'Imported x5 at €3.00'],
  ['RENT', {}, 'Rent'],
  ['PAYOUT', {}, 'Payout'],
  ['COUPON', { ...bond, price: 1.7, units: 41 }, 'Coupon payment of €69.70 received'],
  ['DEPOSIT', {}, 'Deposit of €3.00'],
  ['WITHDRAW', {}, 'Withdrawal of €3.00'],
  ['INTEREST', {}, 'Interest of €3.00'],
  ['SOMETHING_NEW', { units: 1 }, '1 share for €3.00'],
  ['SOMETHING_NEW', {}, '2000.5 shares for €3.00'],
])('%s with %j reads %s', (type, fields, text) =>
  expect(describeWith(getTransactionDescriptionInfo)(type, fields)).toBe(text),
);

test.each([
  ['BUYING', {}, 'Bought at €3.00'],
  ['DEPOSIT', {}, 'Bought at €3.00'],
  ['SELLING', bond, 'Sold at €98.50'],
  ['DIVIDEND', {}, 'Received Dividends at €3.00'],
  ['DIVIDEND', { timestamp: inMinutes(1) }, 'Announced dividends at €3.00 per share'],
  // The prices of a member's own assets, such as paintings, are withheld.
  ['BUYING', { price: null }, 'Bought'],
  ['SELLING', { price: null }, 'Sold'],
  ['RENT', { price: null }, 'Rent'],
])('%s with %j and hidden units reads %s', (type, fields, text) =>
  expect(describeWith(getSensitiveTransactionDescriptionInfo)(type, fields)).toBe(text),
);

test.each([
  ['BUYING', { price: 98.5, units: 10 }, '€985.00'],
  ['DIVIDEND', { price: 0.2735, units: 3 }, '€0.82'],
  ['REWARD', { price: 0.0012, units: 2 }, '€0.0024'],
  ['SPLIT', { price: 0, units: 0, ratio: 2 }, '2:1'],
  ['BUYING', { price: null, units: 10 }, undefined],
])('the amount of %s with %j is %s', (type, figures, amount) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect(getTransactionAmount({ type, currency: 'EUR', locale: 'en', ...figures })).toBe(amount);
  expect(warn).toHaveBeenCalledTimes(amount ? 0 : 1);
  warn.mockRestore();
});
