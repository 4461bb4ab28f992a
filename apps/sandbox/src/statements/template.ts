/** The headings of the template, which are also common in exports. */
export const TEMPLATE = 'Date,Type,ISIN,Name,Shares,Price,Fee,Tax,Currency';

/** The meaning of each column, with an example. */
export const TEMPLATE_COLUMNS: [column: string, meaning: string, example: string][] = [
  ['Date', 'The day of the transaction: year, month, day', '2024-03-01'],
  ['Type', 'Buy, Sell, Dividend, Receive, Send, Reward or Staking', 'Buy'],
  [
    'ISIN',
    'The twelve letters and digits of a security, or the short name of a coin',
    'DE0007164600',
  ],
  ['Name', 'For yourself; it may stay empty', 'SAP'],
  ['Shares', 'How many, in parts as well', '4'],
  ['Price', 'What one of them cost, or the dividend for each', '192.00'],
  ['Fee', 'What the bank took, if anything', '4.90'],
  ['Tax', 'What was withheld, if anything', ''],
  [
    'Currency',
    'Of price, fee and tax, unless it stands beside them; without one it is yours',
    'EUR',
  ],
];
