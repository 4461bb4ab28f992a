/**
 * "Money" is the relative return of the all-time chart, and "total" its amount. Time-weighted
 * returns are by month or year, and for all time. Returns are in percent.
 */
const table = `
story                   | events                                                                                   | units | purchase | realized | unrealized | total | money      | time-weighted
bought twice, some sold | Jan 2 +10 @100; Jan 31 =110; Feb 1 +10 @110; Feb 29 =132; Mar 1 -5 @132; Mar 31 =118.8   | 15    | 1575     | 135      | 207        | 342   | 23.75      | Jan 10, Feb 20, Mar -10, all 18.8
fee and tax             | Jan 2 +10 @96 fee 40; Feb 1 -10 @120 fee 10 tax 40                                       | 0     | 0        | 240      | 0          | 150   | 15         | Jan -4, Feb 1900/96, all 15
sold out, bought again  | 2023 Mar 1 +10 @100; 2023 Jun 1 -10 @150; Feb 1 +5 @200; Mar 1 =180                      | 5     | 1000     | 500      | -100       | 400   | 40         | 2023 50, 2024 -10, all 35
split                   | Jan 2 +10 @100; Feb 1 split 4 =25; Feb 15 -20 @30; Mar 1 =36                             | 20    | 500      | 100      | 220        | 320   | 32         | Jan 0, Feb 20, Mar 20, all 44
dollars                 | Jan 2 $=0.8 +10 @100; Feb 1 $=0.9 =110                                                   | 10    | 800      | 0        | 190        | 190   | 23.75      | Jan 0, Feb 23.75, all 23.75
dividend                | Jan 2 +10 @100; Feb 1 DIVIDEND 1 @20 tax 5; Mar 1 =105                                  | 10    | 1000     | 0        | 50         | 65    | 6.5        | Feb 1.5, Mar 5, all 6.575
deposit in between      | Jan 2 +10 @100; Jan 31 =200; Feb 1 +10 @200; Feb 29 =100                                 | 20    | 3000     | 0        | -1000      | -1000 | -100/3     | Jan 100, Feb -50, all 0
more out than in        | Jan 2 +10 @100; Feb 1 -8 @300                                                            | 2     | 200      | 1600     | 400        | 2000  | 200        | Jan 0, Feb 200, all 200
two portfolios as one   | Jan 2 P +10 @100; Feb 1 P -5 @120; Feb 29 =200; Mar 1 Q +10 @200; Apr 1 =150             | 15    | 2500     | 100      | -250       | -150  | -6.25      | Feb 100, Mar 0, Apr -25, all 50
bought today            | Apr 15 +10 @80; May 8 =100; May 9 +10 @105 =106.6                                        | 20    | 1850     | 0        | 282        | 282   | 28200/1850 | Apr 0, May 30, all 30
moved to another one    | Jan 2 P +10 @100; Feb 1 P -10 @120; Feb 1 Q +10 @120                                     | 10    | 1200     | 200      | 0          | 200   | 20         | Jan 0, Feb 20, all 20
dividend after the sale | Jan 2 +10 @100; Feb 1 -10 @110; Mar 1 DIVIDEND 1 @20                                     | 0     | 0        | 100      | 0          | 120   | 12         | Jan 0, Feb 12, Mar 0, all 12`;

/** The cells of each row, without the headings. */
export const stories = table
  .split('\n')
  .slice(2)
  .map((row) => row.split('|').map((cell) => cell.trim()));

/** A percentage, or a fraction if it can't be written exactly. */
export function readPercent(text: string): number {
  // Without a slash, the divisor is 1, so "15" becomes 0.15. With one, the division comes first:
  // "-100/3" is a loss of a third, about -0.3333, and "28200/1850" is the gain of 282 on the 1850
  // paid in, about 0.1524. Rounded decimals in the table would miss the narrow tolerance of the
  // tests. The last division turns percent into the fraction that the figures use. Text that is no
  // number gives NaN, which fails every comparison instead of passing as 0.
  const [value = Number.NaN, divisor = 1] = text.split('/').map(Number);
  return value / divisor / 100;
}
