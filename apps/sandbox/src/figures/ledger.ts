import type { Flow } from './flow.ts';
import type { Income } from './income.ts';
import type { Position } from './position.ts';
import type { Totals } from './totals.ts';

/** What the transactions of a portfolio come to, day by day. */
export interface Ledger {
  /** The value at each close from `firstDay` until yesterday. */
  closes: Float64Array;
  days: Map<number, Totals>;
  firstDay: number;
  flows: Flow[];
  incomes: Income[];
  positions: Position[];
  /** Flows as above, but dividends leave on the day on which the price dropped by them. */
  returnFlows: Flow[];
}
