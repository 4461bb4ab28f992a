import type { Entry } from './reversals.ts';

/** Costs make a purchase dearer, and leave less of the others. */
const SIDES: Partial<Record<string, 1 | -1>> = { buy: 1, dividend: -1, sell: -1 };

/**
 * Works out the prices that a statement leaves out. Whether its totals hold the fee and the tax is seen
 * in lines that have a price as well. Without such a line, a total is what was paid or received in the
 * end, but that of a dividend is the amount before tax.
 */
export function addPrices<Told extends Entry>(entries: readonly Told[]): Told[] {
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

/** Empty where a line doesn't tell it: without a price or costs, or with a total in other money. */
function holdsCosts({ activity, amounts }: Entry): boolean[] {
  const costs = costsOf(activity);
  const rest = amounts.total.value - activity.shares * amounts.price.value;
  const isNear = (amount: number) => Math.abs(rest - amount) < Math.abs(costs) / 2;
  return amounts.price.value && (isNear(0) || isNear(costs)) ? [isNear(costs)] : [];
}

function costsOf({ fee, tax, type }: Entry['activity']): number {
  return (SIDES[type] ?? 0) * (fee + tax);
}
