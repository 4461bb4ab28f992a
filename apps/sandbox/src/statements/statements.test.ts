import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createMarket } from '../market/market.ts';
import { detectType } from '../uploads/file-type.ts';
import { writePdf } from './pdf.ts';
import { readStatement } from './read-statement.ts';
import { readApart } from './reading.ts';
import { SAMPLES } from './samples.ts';
import { TEMPLATE } from './template.ts';

const market = createMarket();

const now = new Date('2026-03-10T12:00:00Z');
const receive = (content: Buffer) => ({ content, now, type: detectType(content) });
const readFile = (content: Buffer) => readStatement(receive(content), market);

/**
 * Reads a statement and writes each activity as day, type, instrument, units, price, fee and tax.
 */
async function read(content: Buffer | string): Promise<string[]> {
  const { activities, errorMessage } = await readFile(Buffer.from(content));
  assert.equal(errorMessage, null);
  return activities.map(({ currency = '', datetime, fee, isin, price, shares, tax, type }) =>
    [datetime, type, isin, shares, price, fee, tax, currency].join(' ').trim(),
  );
}

function sample(name: string): Buffer {
  const found = SAMPLES.find((other) => other.name === name);
  assert.ok(found, name);
  return found.content();
}

test('the sample statements are read', async () => {
  const [, , , , , coin] = await read(sample('purchases.csv'));
  assert.equal(coin, '2024-09-16 reward BTC 0.00000412 64109.55 0 0 USD');
  assert.deepEqual(await read(sample('umsaetze.csv')), [
    '2024-03-01 buy DE0007164600 4 192 4.9 0 EUR',
    '2024-05-16 dividend DE0007164600 4 2.2 0 2.32 EUR',
    '2024-09-16 buy IE00B4L5Y983 1.5 107.98 0 0 EUR',
    '2025-02-03 buy DE0008404005 5 314.2 4.9 0 EUR',
  ]);
  assert.deepEqual(await read(sample('nordhafen-kauf.pdf')), [
    '2024-06-12 buy DE0007236101 12 168.4 9.9 0 EUR',
  ]);
  assert.deepEqual(await read(sample('larkfield-june.pdf')), [
    '2024-06-03 buy US5949181045 2 388.15 1.5 0 USD',
    '2024-06-12 buy US1912161007 30 58.18 1.5 0 USD',
    '2024-06-24 buy ETH 0.25 2101.4 0.99 0 USD',
    '2024-06-28 sell US1912161007 10 58.9 1.5 0 USD',
  ]);
  assert.deepEqual(await read(sample('valmont-achat.pdf')), [
    '2025-05-14 buy FR0000121014 3 739.23 7.5 6.65 EUR',
  ]);
  assert.equal((await read(sample('five-thousand.csv'))).length, 5000);
});

const valmont = (lines: string) =>
  writePdf(`Banque Valmont S.A.\n${lines}\nFrais : 7,50 EUR, impôts : 0,00 EUR`);

test('the order of day and month is known for some banks', async () => {
  const letter = 'Opération : Achat\nLe 03/04/2025, 3 titres (FR0000121014) au cours de 739,23 EUR';
  assert.deepEqual(await read(valmont(letter)), ['2025-04-03 buy FR0000121014 3 739.23 7.5 0 EUR']);
});

const SAP = 'DE0007164600';

const perDollar = market.rate('USD', 'EUR', new Date('2024-03-01T12:00Z'));

/** The end of 1 March in Berlin. */
const evening = new Date('2024-03-01T22:59:59.999Z');

const spellings: [name: string, table: string, expected: string[]][] = [
  [
    'an ambiguous separator has the same meaning as in the other lines',
    `date;type;isin;shares;price\n1.3.24;Kauf;${SAP};1.234;1.192,50 €\n2.3.24;Kauf;${SAP};0,5;192`,
    [`2024-03-01 buy ${SAP} 1234 1192.5 0 0 EUR`, `2024-03-02 buy ${SAP} 0.5 192 0 0`],
  ],
  [
    'American dates, signs and amounts in brackets',
    `Date,Action,Symbol,ISIN,Quantity,Amount (USD)\n03/04/2024,Sold,SAP,${SAP},-3,"(1,234.50)"\n03-15-2024,Bought,SAP,${SAP},1,"1,000"`,
    [`2024-03-04 sell ${SAP} 3 411.5 0 0 USD`, `2024-03-15 buy ${SAP} 1 1000 0 0 USD`],
  ],
  [
    'the time sorts the lines of a day, and the time zone doesn’t change the date',
    `Date\tType\tISIN\tShares\tPrice\n2024-03-01T23:30:00-08:00\tsell\t${SAP}\t1\t2\n2024-03-01T08:00:00-08:00\tbuy\t${SAP}\t1\t1`,
    [`2024-03-01 buy ${SAP} 1 1 0 0`, `2024-03-01 sell ${SAP} 1 2 0 0`],
  ],
  [
    'unescaped quotes in names, and numbers without a leading zero',
    `Date;Type;ISIN;Name;Shares;Price\n1.3.98;Buy;="${SAP}";"SAP" SE;,5;"1,5"\n2.3.98;Buy;${SAP};"SAP" SE;2;4`,
    [`1998-03-01 buy ${SAP} 0.5 1.5 0 0`, `1998-03-02 buy ${SAP} 2 4 0 0`],
  ],
  [
    'cells with a dash or "n/a" are empty',
    'Date;Type;Symbol;Shares;Price;Fee;Tax;Total\n03/03/24;Buy;btc;1;2 EUR;-;–;n/a',
    ['2024-03-03 buy BTC 1 2 0 0 EUR'],
  ],
  [
    'a dividend with only a total',
    `Date|Type|ISIN|Shares|Total|Currency\n1 Mar 2024|Dividend|${SAP}||8.8|eur`,
    [`2024-03-01 dividend ${SAP} 1 8.8 0 0 EUR`],
  ],
  [
    'currencies beside amounts, as signs or codes; the currency of the line decides what "$" means',
    `Date;Type;ISIN;Shares;Price;Fee;Currency
2024-03-01;Buy;${SAP};1 Stk.;$244.72;0 EUR;
2024-03-02;Buy;${SAP};1;CHF 251.10;1.00;
2024-03-03;Buy;${SAP};1;244,72 USD;US$ 1,50;
2024-03-04;Buy;${SAP};1;1'244.72 €;;eur
2024-03-05;Buy;${SAP};1;$244.72;$1.00;CAD
2024-03-06;Buy;BTC;0.5 BTC;£50,000.00;;`,
    [
      `2024-03-01 buy ${SAP} 1 244.72 0 0 USD`,
      `2024-03-02 buy ${SAP} 1 251.1 1 0 CHF`,
      `2024-03-03 buy ${SAP} 1 244.72 1.5 0 USD`,
      `2024-03-04 buy ${SAP} 1 1244.72 0 0 EUR`,
      `2024-03-05 buy ${SAP} 1 244.72 1 0 CAD`,
      '2024-03-06 buy BTC 0.5 50000 0 0 GBP',
    ],
  ],
  [
    'currencies in headings, and in columns beside each amount',
    `Date;Type;ISIN;Shares;Price (€);Fee;Currency (fee);Total;Total currency
2024-03-01;Buy;${SAP};2;192.50;${5 / perDollar};USD;400.10;USD`,
    [`2024-03-01 buy ${SAP} 2 192.5 5 0 EUR`],
  ],
  [
    'a price without a currency beside a total in the currency of the account',
    `Date;Type;ISIN;Shares;Price;Fee;Total (EUR)
2024-03-03;Buy;${SAP};2;200;5;405
2024-03-02;Buy;US0378331005;2;200;;${perDollar * 400}
2024-03-01;Buy;US0378331005;2;200;${perDollar * 5};${perDollar * 405}`,
    [
      '2024-03-01 buy US0378331005 2 200 5 0 USD',
      '2024-03-02 buy US0378331005 2 200 0 0 USD',
      `2024-03-03 buy ${SAP} 2 200 5 0 EUR`,
    ],
  ],
  [
    'a fee in another currency is converted to that of the price',
    `Datum;Typ;ISIN;Stück;Kurs;Kurswährung;Gebühr;Steuer;Betrag;Währung
2024-03-02;Kauf;${SAP};-2;200;USD;${perDollar * 5};;;EUR
2024-03-01;Kauf;${SAP};2;200;USD;${perDollar * 5};;;EUR
2024-03-01;Kauf;${SAP};2;200 USD;;${perDollar * 5} €;0 €;${perDollar * 405} €;
2024-03-01;Verkauf;${SAP};1;$200;;$1;${perDollar * 3};${perDollar * 196};EUR`,
    [`2024-03-01 sell ${SAP} 1 200 1 3 USD`, `2024-03-01 buy ${SAP} 2 200 5 0 USD`],
  ],
  [
    'reversed transactions are left out, whether the minus is at the shares or at the total',
    `Date;Type;ISIN;Shares;Price;Total;Tax
2024-03-06;Sell;${SAP};-1;200;;
2024-03-05;Buy;${SAP};4;192;;
2024-03-05;Dividend;${SAP};1;;2.30;-0.60
2024-03-04;Dividend;${SAP};1;;(2.20);0.60
2024-03-04;Dividend;${SAP};1;;2.20;−0.60
2024-03-03;Buy;${SAP};1;190;;
2024-03-02;Buy;${SAP};4-;192;;
2024-03-01;Buy;${SAP};4;192;;
2024-02-01;Buy;${SAP};4;192;;`,
    [
      `2024-02-01 buy ${SAP} 4 192 0 0`,
      `2024-03-03 buy ${SAP} 1 190 0 0`,
      `2024-03-05 dividend ${SAP} 1 2.3 0 0.6`,
      `2024-03-05 buy ${SAP} 4 192 0 0`,
      `2024-03-06 sell ${SAP} 1 200 0 0`,
    ],
  ],
  [
    'orders that weren’t executed are left out, in every language',
    `Date;Time;Type;ISIN;Shares;Price;Order status
2024-03-01;;Buy;${SAP};1;2;CANCELED
2024-03-02;;Buy;${SAP};1;;Expired
2024-03-03;;Kauf;${SAP};1;2;Zurückgewiesen
2024-03-04;;Achat;${SAP};1;2;En attente
;;Acquisto;${SAP};1;2;Non_eseguito
2024-03-06;17:00;Sell;${SAP};1;2;Ausgeführt
2024-03-06;09:30;Buy;${SAP};1;2;`,
    [`2024-03-06 buy ${SAP} 1 2 0 0`, `2024-03-06 sell ${SAP} 1 2 0 0`],
  ],
  [
    'totals without a price include the costs of a trade',
    `Date;Type;ISIN;Shares;Total;Fee;Tax
2024-03-01;Buy;${SAP};2;405;5;
2024-03-02;Sell;${SAP};2;385;5;10
2024-03-03;Dividend;${SAP};4;8.80;;2.32
2024-03-04;Buy;${SAP};1;3;5;`,
    [
      `2024-03-01 buy ${SAP} 2 200 5 0`,
      `2024-03-02 sell ${SAP} 2 200 5 10`,
      `2024-03-03 dividend ${SAP} 4 2.2 0 2.32`,
      `2024-03-04 buy ${SAP} 1 3 5 0`,
    ],
  ],
  [
    'totals include all costs if another line shows it',
    `Date;Type;ISIN;Shares;Price;Total;Fee;Tax
2024-03-01;Buy;${SAP};1;2;7;5;
2024-03-03;Dividend;${SAP};4;;6.80;;2`,
    [`2024-03-01 buy ${SAP} 1 2 5 0`, `2024-03-03 dividend ${SAP} 4 2.2 0 2`],
  ],
  [
    'totals are without costs if another line shows it',
    `Date;Type;ISIN;Shares;Price;Total;Fee
2024-03-01;Buy;${SAP};2;200;400;5
2024-03-03;Buy;${SAP};2;;400;5`,
    [`2024-03-01 buy ${SAP} 2 200 5 0`, `2024-03-03 buy ${SAP} 2 200 5 0`],
  ],
  [
    'totals are without costs if their heading says so',
    `Datum;Typ;ISIN;Stück;Kurswert (EUR);Gebühr\n2024-03-01;Kauf;${SAP};2;400;5`,
    [`2024-03-01 buy ${SAP} 2 200 5 0 EUR`],
  ],
  [
    'bonds, counted in money, in hundreds or in pieces of 1,000',
    `Date;Type;ISIN;Nominal;Price;Total
2024-03-01;Buy;ES0000012L78;5000;98.5;4925
2024-03-02;Buy;ES0000012L78;50;98.5 %;4925
2024-03-03;Buy;ES0000012L78;5;985;4925
2024-03-04;Buy;ES0000012L78;5000;;4925
2024-03-05;Sell;ES0000012L78;5000 EUR;98.5 %;`,
    [1, 2, 3, 4, 5].map(
      (day) =>
        `2024-03-0${day} ${day < 5 ? 'buy' : 'sell'} ES0000012L78 50 98.5 0 0${day < 5 ? '' : ' EUR'}`,
    ),
  ],
  [
    'the template with the line for spreadsheets, transfers without a price, and a bond',
    `sep=,\n${TEMPLATE}
2024-03-01,Receive,${SAP},,4,,,,
2024-03-01,Receive,US0378331005,,2,,1,,EUR
2024-03-04,Send,${SAP},,1,150,,,EUR
2024-03-05,Buy,ES0000012L78,,5000 EUR,98.5,,,EUR`,
    [
      `2024-03-01 receive ${SAP} 4 ${market.priceAt(SAP, evening)} 0 0 EUR`,
      `2024-03-01 receive US0378331005 2 ${Number(market.priceAt('US0378331005', evening)) * perDollar} 1 0 EUR`,
      `2024-03-04 send ${SAP} 1 150 0 0 EUR`,
      '2024-03-05 buy ES0000012L78 50 98.5 0 0 EUR',
    ],
  ],
];

for (const [name, table, expected] of spellings) {
  test(name, async () => {
    assert.deepEqual(await read(table), expected);
    const twoBytesEach = Buffer.concat([Buffer.from([0xff, 0xfe]), Buffer.from(table, 'utf16le')]);
    assert.deepEqual(await read(twoBytesEach), expected);
  });
}

const refusals: [content: Buffer | string, reason: RegExp][] = [
  [sample('kosteninformation.pdf'), /^wrong_document$/],
  [sample('unknown-bank.pdf'), /^not_found_isin$/],
  [sample('holiday.csv'), /^wrong_document$/],
  [sample('formula.csv'), /^Line 2: There is no number for the shares\.\nLine 3: The date/],
  [valmont('Opération : Achat\nLe 03/04/2025, trois titres'), /^Entry 1: This .+ as usual/],
  ['', /^not_found_isin$/],
  ['%PDF-1.4 cut off', /^not_found_isin$/],
  ['Dear diary,\ntoday I bought shares.', /^not_found_isin$/],
  ['Date;Type;ISIN;Shares\n2024-03-01;Deposit;;100', /^wrong_document$/],
  ...['12/05/2024', '05-12-2024', '24-03-15'].map((date): [string, RegExp] => [
    `Date;Type;ISIN;Shares;Price\n${date};Buy;${SAP};1;2`,
    /^Line 2: The date isn’t clear/,
  ]),
  [
    `Date;Type;ISIN;Shares;Price;Status\n2024-03-01;Buy;${SAP};1;2;Partially filled`,
    /^Line 2: It isn’t clear whether/,
  ],
  [
    `Date;Type;ISIN;Shares;Price\n2024-03-01;Buy;${SAP};10;192.125`,
    /price can be read in two ways/,
  ],
  [
    `Date,Type,ISIN,Shares,Price\n2024-03-01,Buy,${SAP},"1,234",2`,
    /shares can be read in two ways/,
  ],
  ...[
    ['3;192 EUR USD;', /currency isn’t clear/],
    ['3;192 kr;', /currency isn’t clear/],
    ['3;19200 GBX;', /currency isn’t known/],
    ['3;19200 GBp;', /currency isn’t known/],
    ['3;192;0.001 BTC', /currency isn’t known/],
    ['1000 EUR;99.44;', /no number for the shares/],
    ['1,234;1.5;1,5', /shares can be read in two ways/],
    ['-3;192;', /^Line 2: This takes back a transaction that isn’t in the file/],
  ].map(([cells, reason]): [string, RegExp] => [
    `Date;Type;ISIN;Shares;Price;Fee\n2024-03-01;Buy;${SAP};${cells}`,
    reason as RegExp,
  ]),
  [`Date;Type;ISIN;Total\n2024-03-01;Dividend;${SAP};-2.20`, /^Line 2: This takes back/],
  [
    `Date;Type;ISIN;Shares;Price;Total\n2024-03-01;Buy;${SAP};1000;95.1;951`,
    /^Line 2: Shares, price and total don’t fit/,
  ],
  [
    `Date;Type;ISIN;Nominal;Price\n2024-03-01;Buy;DE0001102606;1000;95.1`,
    /^Line 2: Without a total, it isn’t clear how much/,
  ],
  [
    `Date;Type;ISIN;Shares;Price;Tax\n2024-03-01;Sell;${SAP};1;9;5\n2024-03-02;Sell;${SAP};1;9;-2`,
    /^Line 3: A fee or tax that is paid back/,
  ],
  [
    `Date,Type,ISIN,Shares,Price\n2026-03-12,Buy,${SAP},1,2`,
    /^Line 2: The date lies in the future/,
  ],
  [`Date,Type,ISIN,Shares,Price\n2024-03-01,Buy,${SAP},1e15,2`, /no number for the shares/],
  [`Date,Type,ISIN,Shares,Price\n1024-03-01,Buy,${SAP},1,2`, /date isn’t clear/],
  ['Date;Type;ISIN;Shares;Price\n2024-03-01;Buy;XX0000000000;1;2', /ISIN isn’t known/],
  [`Date;Type;ISIN;Shares;Price\n2024-03-01;Buyy;${SAP};1;2`, /type can’t be imported/],
  [`Date;Type;ISIN;Shares;Price\n2024-03-01;Buy;${SAP};1;`, /no number for the price/],
  // There are no prices of that time.
  [`Date;Type;ISIN;Shares;Price\n2004-03-01;Receive;${SAP};1;`, /no number for the price/],
  [`Date;Type;ISIN;Shares\n${`2024-03-01;Buy;${SAP};1\n`.repeat(50_000)}`, /^At most 50,000 lines/],
  [writePdf('A page\n'.repeat(48 * 201)), /^At most 200 pages/],
];

test('an unreadable line makes the whole file invalid, with the reason', async () => {
  for (const [content, reason] of refusals) {
    const { activities, errorMessage, status } = await readFile(Buffer.from(content));
    assert.match(errorMessage ?? '', reason);
    assert.deepEqual([status, activities], ['error', []]);
  }
});

test('a file that takes too long is stopped, and the next one is read', async () => {
  const table = Buffer.from(`Date;Type;ISIN;Shares;Price\n2024-03-01;Buy;${SAP};1;2`);
  const [late, next] = await Promise.all([readApart(receive(table), 1), readApart(receive(table))]);
  assert.match(late.errorMessage ?? '', /takes too long/);
  assert.equal(next.status, 'success');
});
