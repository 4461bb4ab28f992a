import { dayjs, type Nullish } from '@korvane/utils';
import type { SplitRow, TransactionRow } from '../record/dashboard-record';
import { ALL, FILTER_VALUES } from '../vocabulary/transactions';
import type { SearchedPosition } from './search-positions';

type Texts = readonly (string | Nullish)[];
type OneOrMore = string | Texts | Nullish;

const toList = (filter: OneOrMore): Texts =>
  typeof filter === 'string' ? [filter] : (filter ?? []);

export const hasTransactionFilter = (filter: OneOrMore, value: string) =>
  toList(filter).includes(value);

/** Whether only splits are wanted. The server has no transactions for them. */
export const isOnlySplits = (filter: OneOrMore) =>
  toList(filter).length === 1 && hasTransactionFilter(filter, FILTER_VALUES.SPLIT);

/** The splits of the positions. If `isins` names instruments, only theirs. */
export const getSplitsFromPositions = (
  positions: readonly SearchedPosition[],
  isins?: OneOrMore,
): SplitRow[] =>
  positions
    .filter(({ isin }) => !isins?.length || toList(isins).includes(isin))
    .flatMap(({ instrument, isin, splits }) =>
      (splits ?? []).map(({ ratio, start_date }) => ({
        id: dayjs(start_date).valueOf(),
        isin,
        transaction_type: FILTER_VALUES.SPLIT,
        instrument: instrument as SplitRow['instrument'],
        timestamp: start_date,
        ratio,
        security_name: instrument?.short_name,
      })),
    );

interface Shown {
  positions: readonly SearchedPosition[];
  /** The rows loaded so far. */
  transactions: readonly TransactionRow[];
  search?: string;
}

interface Filters {
  transaction_type__in?: OneOrMore;
  isin__in?: OneOrMore;
}

/**
 * The splits that a list shows. If it shows other transactions as well, only splits that are newer
 * than its last row.
 */
export const getSplits = (
  { positions, transactions, search = '' }: Shown,
  { transaction_type__in: filter, isin__in: isins }: Filters,
): SplitRow[] => {
  const hasSplits = [FILTER_VALUES.SPLIT, ALL].some((value) => hasTransactionFilter(filter, value));
  if (!hasSplits || (search && !isins?.length)) return [];
  const splits = getSplitsFromPositions(positions, isins);
  if (isOnlySplits(filter)) return splits;

  const last = transactions.at(-1);
  if (!last) return [];
  const isShown = ({ id, isin }: SplitRow) =>
    transactions.some(
      (row) => row.id === id && row.isin === isin && row.transaction_type === FILTER_VALUES.SPLIT,
    );
  return splits.filter((split) => split.id > dayjs(last.timestamp).valueOf() && !isShown(split));
};
