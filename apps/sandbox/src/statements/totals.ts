import type { StatementEntry } from './reversals.ts';

/** Whether costs are added to the total or subtracted from it. */
const SIDES: Partial<Record<string, 1 | -1>> = { buy: 1, dividend: -1, sell: -1 };

/**
 * Computes missing prices from the totals. Lines with a price show whether totals include the fee
 * and the tax. Without such a line, totals are taken as final amounts, except those of dividends,
 * which are before tax.
 */
export function addPrices<Told extends StatementEntry>(entries: readonly Told[]): Told[] {
  const told = entries.flatMap(holdsCosts);
  const isUsual = told.filter(Boolean).length > told.length / 2;
  return entries.map((entry) => {
    const { activity, amounts, isGross } = entry;
    const total = amounts.total.value;
    if (amounts.price.value || !total) {
      return entry;
    }
    const holds = !isGross && (told.length > 0 ? isUsual : activity.type !== 'dividend');
    const rest = total - (holds ? costsOf(activity) : 0);
    return {
      ...entry,
      activity: { ...activity, price: (rest > 0 ? rest : total) / activity.shares },
    };
  });
}

/** Whether the total includes the costs; empty if the line doesn't show it. */
function holdsCosts({ activity, amounts }: StatementEntry): boolean[] {
  const costs = costsOf(activity);
  const rest = amounts.total.value - activity.shares * amounts.price.value;
  const isNear = (amount: number) => Math.abs(rest - amount) < Math.abs(costs) / 2;
  return amounts.price.value && (isNear(0) || isNear(costs)) ? [isNear(costs)] : [];
}

function costsOf({ fee, tax, type }: StatementEntry['activity']): number {
  return (SIDES[type] ?? 0) * (fee + tax);
}
