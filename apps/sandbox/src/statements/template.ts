/** The headings of the template, which are also common in exports. */
export const TEMPLATE = 'Date,Type,ISIN,Name,Shares,Price,Fee,Tax,Currency';

/** The meaning of each column, with an example. */
export const TEMPLATE_COLUMNS: [column: string, meaning: string, example: string][] = [
  [
    'Date',
    'The day of the transaction: year, month, day. Format this column as text first, because spreadsheets change dates',
    '2024-03-01',
  ],
  ['Type', 'Buy, Sell, Dividend, Receive, Send, Reward or Staking', 'Buy'],
  [
    'ISIN',
    'The twelve letters and digits of a security, or the short name of a coin',
    'DE0007164600',
  ],
  ['Name', 'Optional', 'SAP'],
  [
    'Shares',
    'The number of units; fractions are possible. For a bond the nominal amount with its currency, such as 5000 EUR',
    '4',
  ],
  [
    'Price',
    'The price of one unit, or the dividend per unit; for a bond the price in percent. Without one, Receive and Send get the price of that day',
    '192.00',
  ],
  ['Fee', 'The fee of the bank; can be empty', '4.90'],
  ['Tax', 'The withheld tax; can be empty', ''],
  [
    'Currency',
    'The currency of price, fee and tax, unless it is written beside them; if it is empty, your own currency',
    'EUR',
  ],
];
