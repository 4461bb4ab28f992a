import { writePdf } from './pdf.ts';
import { TEMPLATE } from './template.ts';

interface Sample {
  /** The result of importing it. */
  about: string;
  content: () => Buffer;
  name: string;
}

const table = (text: string) => () => Buffer.from(text.trimStart());
const document = (text: string) => () => writePdf(text);

/** Files for trying and testing the import. */
export const SAMPLES: Sample[] = [
  {
    name: 'purchases.csv',
    about: 'The filled-in template: four trades, a dividend and a very small piece of a bitcoin.',
    content: table(`${TEMPLATE}
2024-02-05,Buy,US0378331005,Apple,10,244.72,1.00,,USD
2024-03-01,Buy,IE00B4L5Y983,iShares Core MSCI World,25,109.82,,,EUR
2024-03-01,Buy,DE0007164600,SAP,4,192.00,4.90,,EUR
2024-05-16,Dividend,DE0007164600,SAP,4,2.20,,2.32,EUR
2024-06-12,Sell,US0378331005,Apple,3,222.47,1.00,,USD
2024-09-16,Reward,BTC,Bitcoin,0.00000412,64109.55,,,USD
`),
  },
  {
    name: 'umsaetze.csv',
    about:
      'An export with semicolons, decimal commas and German words, the newest line first. The purchase of SAP and its dividend are also in the first file.',
    content: table(`\uFEFFDepotnummer;"4711"

Datum;Vorgang;Bezeichnung;ISIN;Stück;Kurs;Provision;Steuern;Währung
03.02.2025;Kauf;"Allianz SE; Namensaktien";DE0008404005;5;314,20;4,90;0,00;EUR
16.09.2024;Sparplanausführung;iShares Core MSCI World;IE00B4L5Y983;1,5;107,98;;;EUR
16.05.2024;Dividende;SAP SE;DE0007164600;4;2,20;;2,32;EUR
02.04.2024;Einzahlung;;;;;;;EUR
01.03.2024;Kauf;SAP SE;DE0007164600;4;192,00;4,90;0,00;EUR
`),
  },
  {
    name: 'nordhafen-kauf.pdf',
    about: 'The settlement of one purchase by the invented Nordhafen Bank.',
    content: document(`
Nordhafen Bank AG
Wertpapierabrechnung

Vorgang: Kauf
Wertpapier: Siemens AG
ISIN: DE0007236101
Handelstag: 12.06.2024 10:42
Stück: 12
Kurs: 168,40 EUR
Provision: 9,90 EUR
Steuern: 0,00 EUR
`),
  },
  {
    name: 'larkfield-june.pdf',
    about: 'A month of transactions at the invented Larkfield Invest.',
    content: document(`
Larkfield Invest Ltd
Statement of transactions, June 2024

Date Type ISIN Quantity Price Fee Tax
03 Jun 2024 Buy US5949181045 2 USD 388.15 1.50 0.00
12 Jun 2024 Buy US1912161007 30 USD 58.18 1.50 0.00
14 Jun 2024 Deposit GBP 1,500.00
24 Jun 2024 Buy ETH 0.25 USD 2,101.40 0.99 0.00
28 Jun 2024 Sell US1912161007 10 USD 58.90 1.50 0.00
`),
  },
  {
    name: 'valmont-achat.pdf',
    about: 'A letter of the invented Banque Valmont about one purchase.',
    content: document(`
Banque Valmont S.A.
Avis d'opéré

Opération : Achat
Le 14/05/2025, 3 titres (FR0000121014) au cours de 739,23 EUR
Frais : 7,50 EUR, impôts : 6,65 EUR
`),
  },
  {
    name: 'kosteninformation.pdf',
    about: 'The expected costs of a purchase at the Nordhafen Bank. It contains nothing to import.',
    content: document(`
Nordhafen Bank AG
Kosteninformation vor dem Kauf

Voraussichtliche Kosten: 9,90 EUR
`),
  },
  {
    name: 'unknown-bank.pdf',
    about: 'A document of an unknown bank.',
    content: document('Some other bank\nYou have bought 3 shares.'),
  },
  {
    name: 'formula.csv',
    about: 'A table with a formula where a number belongs, and one with an impossible date.',
    content: table(`${TEMPLATE}
2024-02-05,Buy,US0378331005,Apple,=cmd|' /C calc'!A0,244.72,,,USD
2024-02-30,Buy,US0378331005,Apple,1,244.72,,,USD
`),
  },
  {
    name: 'holiday.csv',
    about: 'A picture that only claims to be a table.',
    content: () =>
      Buffer.from(
        'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAQAAAC1HAwCAAAAC0lEQVR42mNk+A8AAQUBAScY42YAAAAASUVORK5CYII=',
        'base64',
      ),
  },
  {
    name: 'five-thousand.csv',
    about: 'A large file with 5,000 purchases.',
    content: () => Buffer.from(writeManyPurchases(5000)),
  },
];

const BOUGHT = ['US0378331005', 'US5949181045', 'DE0007164600', 'IE00B4L5Y983', 'FR0000120271'];

function writeManyPurchases(count: number): string {
  const start = Date.UTC(2015, 0, 5);
  const lines = Array.from({ length: count }, (_, index) => {
    const day = new Date(start + Math.floor((index * 3650) / count) * 86_400_000);
    const price = (50 + ((index * 37) % 1000) / 10).toFixed(2);
    return `${day.toISOString().slice(0, 10)},Buy,${BOUGHT[index % BOUGHT.length]},,${(index % 9) + 1},${price},,,EUR`;
  });
  return [TEMPLATE, ...lines, ''].join('\n');
}
