import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createMarket } from '../market/market.ts';
import { detectType } from '../uploads/file-type.ts';
import { writePdf } from './pdf.ts';
import { readStatement } from './read-statement.ts';
import { readApart } from './reading.ts';
import { SAMPLES } from './samples.ts';

const market = createMarket();

const readFile = (content: Buffer) => readStatement(content, detectType(content), market);

/** Each activity as it counts: day, kind, instrument, units, price, fee and tax. */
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

test('the statements that the sandbox offers are read line by line', async () => {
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

const SAP = 'DE0007164600';

const spellings: [name: string, table: string, expected: string[]][] = [
  [
    'thousands and decimals of which only the whole file tells which is which',
    `date;type;isin;shares;price\n1.3.24;Kauf;${SAP};1.234;1.192,50 €\n2.3.24;Kauf;${SAP};0,5;192`,
    [`2024-03-01 buy ${SAP} 1234 1192.5 0 0`, `2024-03-02 buy ${SAP} 0.5 192 0 0`],
  ],
  [
    'American dates, signs and amounts in brackets',
    `Date,Action,Symbol,ISIN,Quantity,Amount (USD)\n03/04/2024,Sold,SAP,${SAP},-3,"(1,234.50)"\n03/15/2024,Bought,SAP,${SAP},1,"1,000"`,
    [`2024-03-04 sell ${SAP} 3 411.5 0 0 USD`, `2024-03-15 buy ${SAP} 1 1000 0 0 USD`],
  ],
  [
    'the hour only orders one day, and the time zone never moves it',
    `Date\tType\tISIN\tShares\tPrice\n2024-03-01T23:30:00-08:00\tsell\t${SAP}\t1\t2\n2024-03-01T08:00:00-08:00\tbuy\t${SAP}\t1\t1`,
    [`2024-03-01 buy ${SAP} 1 1 0 0`, `2024-03-01 sell ${SAP} 1 2 0 0`],
  ],
  [
    'names in quotes that nobody guarded, and numbers without their zero',
    `Date;Type;ISIN;Name;Shares;Price\n1.3.98;Buy;="${SAP}";"SAP" SE;,5;"1,5"\n2.3.98;Buy;${SAP};"SAP" SE;2;4`,
    [`1998-03-01 buy ${SAP} 0.5 1.5 0 0`, `1998-03-02 buy ${SAP} 2 4 0 0`],
  ],
  [
    'a dividend of which only the sum is known',
    `Date|Type|ISIN|Shares|Total|Currency\n1 Mar 2024|Dividend|${SAP}||8.8|eur`,
    [`2024-03-01 dividend ${SAP} 1 8.8 0 0 EUR`],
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
  ['', /^not_found_isin$/],
  ['%PDF-1.4 cut off', /^not_found_isin$/],
  ['Dear diary,\ntoday I bought shares.', /^not_found_isin$/],
  ['Date;Type;ISIN;Shares\n2024-03-01;Deposit;;100', /^wrong_document$/],
  [`Date;Type;ISIN;Shares;Price\n03/04/2024;Buy;${SAP};1;2`, /^Line 2: The date isn’t clear/],
  [
    `Date;Type;ISIN;Shares;Price\n2024-03-01;Buy;${SAP};10;192.125`,
    /price can be read in two ways/,
  ],
  [
    `Date,Type,ISIN,Shares,Price\n2024-03-01,Buy,${SAP},"1,234",2`,
    /shares can be read in two ways/,
  ],
  [`Date,Type,ISIN,Shares,Price\n2024-03-01,Buy,${SAP},1e15,2`, /no number for the shares/],
  [`Date,Type,ISIN,Shares,Price\n1024-03-01,Buy,${SAP},1,2`, /date isn’t clear/],
  ['Date;Type;ISIN;Shares;Price\n2024-03-01;Buy;XX0000000000;1;2', /ISIN isn’t known/],
  [`Date;Type;ISIN;Shares;Price\n2024-03-01;Buyy;${SAP};1;2`, /type can’t be imported/],
  [`Date;Type;ISIN;Shares;Price\n2024-03-01;Buy;${SAP};1;`, /no number for the price/],
  [`Date;Type;ISIN;Shares\n${`2024-03-01;Buy;${SAP};1\n`.repeat(50_000)}`, /^At most 50,000 lines/],
  [writePdf('A page\n'.repeat(48 * 201)), /^At most 200 pages/],
];

test('what can’t be understood is refused as a whole, with the reason', async () => {
  for (const [content, reason] of refusals) {
    const { activities, errorMessage, status } = await readFile(Buffer.from(content));
    assert.match(errorMessage ?? '', reason);
    assert.deepEqual([status, activities], ['error', []]);
  }
});

test('a file that takes too long is given up, and the next one is read', async () => {
  const table = Buffer.from(`Date;Type;ISIN;Shares;Price\n2024-03-01;Buy;${SAP};1;2`);
  const [late, next] = await Promise.all([
    readApart(table, 'text/csv', 1),
    readApart(table, 'text/csv'),
  ]);
  assert.match(late.errorMessage ?? '', /takes too long/);
  assert.equal(next.status, 'success');
});
