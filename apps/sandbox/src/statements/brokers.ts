interface Broker {
  slug: string;
  decimalSign: '.' | ',';
  /** One transaction; its groups are named by what they mean. */
  entry: RegExp;
  /** Stands in every document of this broker. */
  mark: RegExp;
}

/** Whose documents are understood. All of them are invented. */
export const BROKERS: Broker[] = [
  {
    // One settlement a document, with a label before each value.
    slug: 'nordhafen-bank',
    decimalSign: ',',
    mark: /^Nordhafen Bank AG$/m,
    entry:
      /^Vorgang: (?<type>.+)\n(?:.*\n){0,3}?ISIN: (?<isin>\w+)\n(?:Handelstag|Zahltag): (?<date>\S+)(?: (?<time>[\d:]+))?\nStück: (?<shares>\S+)\nKurs: (?<price>\S+) (?<currency>[A-Z]{3})\nProvision: (?<fee>\S+) .*\nSteuern: (?<tax>\S+) .*$/gm,
  },
  {
    // A month's transactions as a table, each on a line.
    slug: 'larkfield-invest',
    decimalSign: '.',
    mark: /^Larkfield Invest Ltd$/m,
    entry:
      /^(?<date>\d\d [A-Z][a-z]{2} \d{4}) (?<type>[A-Z][a-z]+) (?<isin>[A-Z]{2}[A-Z\d]{9}\d|[A-Z]{3,5}) (?<shares>[\d.,]+) (?<currency>[A-Z]{3}) (?<price>[\d.,]+) (?<fee>[\d.,]+) (?<tax>[\d.,]+)$/gm,
  },
  {
    // Sentences, as in a letter.
    slug: 'banque-valmont',
    decimalSign: ',',
    mark: /^Banque Valmont S\.A\.$/m,
    entry:
      /^Opération : (?<type>.+)\nLe (?<date>\S+), (?<shares>[\d, ]+) titres? \((?<isin>\w{12})\) au cours de (?<price>[\d, ]+) (?<currency>[A-Z]{3})\nFrais : (?<fee>[\d, ]+) [A-Z]{3}, impôts : (?<tax>[\d, ]+) [A-Z]{3}$/gm,
  },
];
