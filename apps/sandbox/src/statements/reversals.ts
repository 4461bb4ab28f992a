import type { Activity, Amount, Reading } from './activity.ts';

export interface Entry {
  activity: Activity;
  amounts: Record<Amount, Reading>;
  isGross?: boolean;
  place: string;
}

/** Whose minus can only mean that something is taken back. Others differ from bank to bank. */
const WITHOUT_MINUS: Partial<Record<string, Amount[]>> = {
  buy: ['shares'],
  dividend: ['shares', 'total'],
  receive: ['shares'],
  reward: ['shares'],
  staking: ['shares'],
};

/**
 * Leaves out what a later line takes back, and that line: neither has happened. Expects the first one
 * first, and tells what it can't resolve.
 */
export function settleReversals(entries: Entry[]): { faults: string[]; settled: Entry[] } {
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

/** Those with another sign than others of their type. */
function findTurned(entries: Entry[], kinds: Amount[]): Set<Entry> {
  const turned = [...Map.groupBy(entries, ({ activity }) => activity.type)].flatMap(
    ([type, alike]) =>
      kinds.flatMap((kind) => {
        const told = alike.filter(({ amounts }) => amounts[kind].value > 0);
        const minus = told.filter(({ amounts }) => amounts[kind].isNegative);
        const plus = told.filter(({ amounts }) => !amounts[kind].isNegative);
        if (WITHOUT_MINUS[type]?.includes(kind)) {
          return minus;
        }
        // Where there are as many of both, what came first can't have taken anything back.
        const isMinusUsual =
          minus.length === plus.length ? minus[0] === told[0] : minus.length > plus.length;
        return isMinusUsual ? plus : minus;
      }),
  );
  // In the order of time again.
  const found = new Set(turned);
  return new Set(entries.filter((entry) => found.has(entry)));
}

/** Fees in another currency cost something else on another day. */
const identify = ({ activity, amounts: { fee, tax } }: Entry) =>
  JSON.stringify({ ...activity, datetime: '', fee: fee.value, tax: tax.value });
