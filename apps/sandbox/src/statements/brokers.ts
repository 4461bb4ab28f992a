import type { Statement } from './activity.ts';

interface Broker extends Required<Pick<Statement, 'dayOrder' | 'usualDecimalSign'>> {
  slug: string;
  /** The pattern of one transaction, with named groups. */
  entry: RegExp;
  /** A text in all documents of this broker. */
  mark: RegExp;
  /** The beginning of each transaction. */
  start: RegExp;
}

/** The brokers whose documents can be read. All are invented. */
export const BROKERS: Broker[] = [
  {
    // One transaction in each document, with a label before each value.
    slug: 'nordhafen-bank',
    dayOrder: 'day first',
    usualDecimalSign: ',',
    mark: /^Nordhafen Bank AG$/m,
    start: /^Vorgang: (?<type>.+)$/gm,
    entry:
      /^Vorgang: (?<type>.+)\n(?:.*\n){0,3}?ISIN: (?<isin>\w+)\n(?:Handelstag|Zahltag): (?<date>\S+)(?: (?<time>[\d:]+))?\nStück: (?<shares>.+)\nKurs: (?<price>.+)\nProvision: (?<fee>.+)\nSteuern: (?<tax>.+)$/m,
  },
  {
    // The transactions of a month in a table.
    slug: 'larkfield-invest',
    dayOrder: 'day first',
    usualDecimalSign: '.',
    mark: /^Larkfield Invest Ltd$/m,
    start: /^\d\d [A-Z][a-z]{2} \d{4} (?<type>[A-Z][a-z]+)\b/gm,
    entry:
      /^(?<date>\d\d [A-Z][a-z]{2} \d{4}) (?<type>[A-Z][a-z]+) (?<isin>[A-Z]{2}[A-Z\d]{9}\d|[A-Z]{3,5}) (?<shares>\S+) (?<currency>[A-Z]{3}) (?<price>\S+) (?<fee>\S+) (?<tax>\S+)$/m,
  },
  {
    // Transactions in sentences.
    slug: 'banque-valmont',
    dayOrder: 'day first',
    usualDecimalSign: ',',
    mark: /^Banque Valmont S\.A\.$/m,
    start: /^Opération : (?<type>.+)$/gm,
    entry:
      /^Opération : (?<type>.+)\nLe (?<date>\S+), (?<shares>.+) titres? \((?<isin>\w{12})\) au cours de (?<price>.+)\nFrais : (?<fee>.+), impôts : (?<tax>.+)$/m,
  },
];
