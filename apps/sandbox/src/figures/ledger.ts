import type { Flow } from './flow.ts';
import type { Income } from './income.ts';
import type { Position } from './position.ts';
import type { Totals } from './totals.ts';

/** The values and flows of a portfolio for each day. */
export interface Ledger {
  /** The value at each close from `firstDay` until yesterday. */
  closes: Float64Array;
  days: Map<number, Totals>;
  firstDay: number;
  flows: Flow[];
  incomes: Income[];
  positions: Position[];
  /** The same flows, but with dividends on the day on which the price dropped. */
  returnFlows: Flow[];
}
