import type { Activity, Amount, Reading } from './activity.ts';

export interface StatementEntry {
  activity: Activity;
  amounts: Record<Amount, Reading>;
  isGross?: boolean;
  place: string;
}

/**
 * The amounts of each type whose minus sign always means a reversal. Other signs differ between
 * banks.
 */
const WITHOUT_MINUS: Partial<Record<string, Amount[]>> = {
  buy: ['shares'],
  dividend: ['shares', 'total'],
  receive: ['shares'],
  reward: ['shares'],
  staking: ['shares'],
};

/**
 * Removes reversed entries together with their reversals. Expects entries sorted by time, and
 * reports reversals without a matching entry.
 */
export function settleReversals(entries: StatementEntry[]): {
  faults: string[];
  settled: StatementEntry[];
} {
  const reversals = findTurned(entries, ['shares', 'price', 'total']);
  const faults: string[] = [];
  const settled = new Set(entries.filter((entry) => !reversals.has(entry)));
  const originals = Map.groupBy(settled, identify);

  for (const reversal of reversals) {
    const same = originals.get(identify(reversal)) ?? [];
    const { datetime } = reversal.activity;
    const index = same.findLastIndex(({ activity }) => activity.datetime <= datetime);
    const [original] = index < 0 ? [] : same.splice(index, 1);
    if (original) {
      settled.delete(original);
    } else {
      faults.push(
        `${reversal.place}: This takes back a transaction that isn’t in the file, or not with the same amounts.`,
      );
    }
  }
  for (const { place } of findTurned([...settled], ['fee', 'tax'])) {
    faults.push(`${place}: A fee or tax that is paid back can’t be imported.`);
  }
  return { faults, settled: [...settled] };
}

/** The entries whose sign differs from the usual one of their type. */
function findTurned(entries: StatementEntry[], kinds: Amount[]): Set<StatementEntry> {
  const turned = [...Map.groupBy(entries, ({ activity }) => activity.type)].flatMap(
    ([type, alike]) =>
      kinds.flatMap((kind) => {
        const told = alike.filter(({ amounts }) => amounts[kind].value > 0);
        const minus = told.filter(({ amounts }) => amounts[kind].isNegative);
        const plus = told.filter(({ amounts }) => !amounts[kind].isNegative);
        if (WITHOUT_MINUS[type]?.includes(kind)) {
          return minus;
        }
        // If both signs are equally frequent, the first entry can't be a reversal.
        const isMinusUsual =
          minus.length === plus.length ? minus[0] === told[0] : minus.length > plus.length;
        return isMinusUsual ? plus : minus;
      }),
  );
  // Restores the order of time.
  const found = new Set(turned);
  return new Set(entries.filter((entry) => found.has(entry)));
}

/** Identifies an entry, without fees, which can be converted at another rate. */
const identify = ({ activity, amounts: { fee, tax } }: StatementEntry) =>
  JSON.stringify({ ...activity, datetime: '', fee: fee.value, tax: tax.value });
