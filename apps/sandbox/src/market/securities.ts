/**
 * Holds a fixed list of securities with the figures from which their prices are modelled. Short
 * rows are turned into objects once, when the module loads, and are then found by ISIN.
 */
export interface Security {
  isin: string;
  name: string;
  currency: string;
  /** Price in hundredths on the reference day of the price model. */
  reference: number;
  /** Expected growth and usual swing within a year, as shares of the price. */
  growth: number;
  swing: number;
}

/**
 * The numbers are reference, growth and swing, in this order; the compiler can't notice if two are
 * swapped. 243_85 means 243.85 in the row's currency.
 */
const rows: [string, string, string, number, number, number][] = [
  ['US0378331005', 'Apple', 'USD', 243_85, 0.11, 0.26],
  ['US5949181045', 'Microsoft', 'USD', 418_58, 0.11, 0.23],
  ['US67066G1040', 'NVIDIA', 'USD', 138_31, 0.2, 0.42],
  ['US1912161007', 'Coca-Cola', 'USD', 61_84, 0.05, 0.14],
  ['US4781601046', 'Johnson & Johnson', 'USD', 144_19, 0.04, 0.15],
  ['US7427181091', 'Procter & Gamble', 'USD', 165_92, 0.05, 0.15],
  ['DE0007164600', 'SAP', 'EUR', 236_75, 0.12, 0.24],
  ['DE0008404005', 'Allianz', 'EUR', 296_60, 0.08, 0.18],
  ['DE0007236101', 'Siemens', 'EUR', 188_04, 0.09, 0.24],
  ['NL0010273215', 'ASML', 'EUR', 679_20, 0.1, 0.32],
  ['CH0038863350', 'Nestlé', 'CHF', 74_88, 0.02, 0.15],
  ['IE00B4L5Y983', 'iShares Core MSCI World', 'EUR', 106_30, 0.08, 0.13],
  ['IE00B3RBWM25', 'Vanguard FTSE All-World', 'EUR', 131_60, 0.07, 0.13],
];

/**
 * Iterates in the order of the rows. If an ISIN occurred twice, the later row would win.
 */
export const securities: ReadonlyMap<string, Security> = new Map(
  rows.map(([isin, name, currency, reference, growth, swing]) => [
    isin,
    { isin, name, currency, reference, growth, swing },
  ]),
);
