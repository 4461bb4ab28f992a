import { toAmount } from './to-number';

test.each([
  ['', 0],
  ['801', 801],
  ['801,50', 801.5],
  ['801.5', 801.5],
  ['0,125', 0.125],
  [',', 0],
  [',5', 0.5],
  ['1.000', 1000],
  ['1,000', 1000],
  ['1.000,50', 1000.5],
  ['12,345,678.9', 12_345_678.9],
  ['1,5,', Number.NaN],
  ['abc', Number.NaN],
])('somebody who types "%s" means %d', (text, amount) => expect(toAmount(text)).toBe(amount));
