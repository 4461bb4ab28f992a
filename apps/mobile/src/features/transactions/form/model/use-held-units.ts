import { TransactionType } from '@korvane/gql';
import {
  ALL,
  fetchTransactionsPage,
  GET_DASHBOARD_FOR_INSTRUMENT_SELECT,
  getNonNullishPositions,
  getTransactionsQuery,
} from '@korvane/portfolio';
import { askUntilAnswered, type QueryClient, useQuery, useQueryClient } from '@korvane/query';
import {
  dayjs,
  isDayMoment,
  Logger,
  useAbortableEffect,
  VALIDATE_NUMBER_LIMIT,
} from '@korvane/utils';
import Big from 'big.js';
import { useState } from 'react';
import { getEffectiveTime } from './day-moment';
import { toHoldingText } from './decimals';

interface Options {
  /** The portfolio. Without it, nothing is loaded. */
  uuid: string | undefined;
  symbol: string | undefined;
  /** In milliseconds. */
  timestamp: number;
}

/**
 * Returns the units that a portfolio held at a time, as text. Undefined if it held none, or as long
 * as that isn't known.
 */
export const useHeldUnits = ({ uuid, symbol, timestamp }: Options) => {
  const queryClient = useQueryClient();
  const skip = !uuid || !symbol;
  const { data } = useQuery(GET_DASHBOARD_FOR_INSTRUMENT_SELECT, {
    variables: { uuid: uuid ?? '' },
    fetchPolicy: 'cache-first',
    skip,
  });
  const position = getNonNullishPositions(data).find(
    ({ instrument }) => instrument?.symbol === symbol,
  );
  const current = position && !skip ? toHoldingText(position.units) : undefined;
  const isToday = isDayMoment(timestamp) && dayjs(timestamp).isSame(dayjs(), 'day');
  const subject = [uuid, symbol, timestamp, current].join();
  const [former, setFormer] = useState({ subject: '', units: '' });

  // biome-ignore lint/correctness/useExhaustiveDependencies: `subject` contains what is loaded.
  useAbortableEffect(
    (signal) => {
      if (!uuid || !symbol || !position || isToday) return;
      const time = getEffectiveTime(timestamp).valueOf();
      const ask = () => fetchTradesSince(queryClient, { uuid, symbol, time });
      askUntilAnswered(ask, { isWanted: () => !signal.aborted })
        .then((trades) => {
          if (!signal.aborted && trades)
            setFormer({
              subject,
              units: takeBack(position.units, [...trades, ...toChanges(position.splits, time)]),
            });
        })
        .catch(Logger.error);
    },
    [subject, isToday],
  );

  const loaded = former.subject === subject ? former.units : undefined;
  const units = isToday ? current : loaded;
  return Number(units) > 0 ? units : undefined;
};

/** A trade or a split, and how to take it back. */
interface Change {
  time: number;
  undo: (units: Big) => Big;
}

/** Subtracts the latest change first, because a split also changes what was bought before. */
const takeBack = (units: number, changes: readonly Change[]) => {
  const rest = [...changes]
    .sort((one, other) => other.time - one.time)
    .reduce((sum, { undo }) => undo(sum), new Big(toHoldingText(units)));
  return rest.lt(LEAST_REST) ? '' : toHoldingText(rest.round(VALIDATE_NUMBER_LIMIT).toNumber());
};

/** Smaller rests come from sales that were entered with a rounded number. */
const LEAST_REST = 0.000_000_01;

const toChanges = (splits: readonly { ratio: number; start_date: string }[], since: number) =>
  splits
    .map(
      ({ ratio, start_date }): Change => ({
        time: dayjs(start_date).startOf('day').valueOf(),
        undo: (units) => units.div(ratio),
      }),
    )
    .filter(({ time }) => time > since);

const { BUYING, DEPOSIT, HOLDING, RECEIVE, REWARD, SELLING, SEND, STAKING, WITHDRAW } =
  TransactionType;
const ADDING: string[] = [BUYING, DEPOSIT, HOLDING, RECEIVE, REWARD, STAKING];
const REMOVING: string[] = [SELLING, SEND, WITHDRAW];

/** Loads this many of the latest trades. If more are needed, which is rare, there is no result. */
const LIMIT = 100;

interface Question {
  uuid: string;
  symbol: string;
  time: number;
}

/** Resolves to undefined if there are too many trades to load. */
const fetchTradesSince = async (queryClient: QueryClient, { uuid, symbol, time }: Question) => {
  const { query, variables } = getTransactionsQuery(uuid);
  const page = await fetchTransactionsPage(queryClient, query, {
    ...variables,
    filter: ALL,
    isin__in: [symbol],
    limit: LIMIT,
    offset: 0,
  });
  // If one of them is missing, the sum would be wrong.
  if (!page || page.list.length < Math.min(page.count, LIMIT)) return;
  const trades = page.list.map(({ timestamp, transaction_type, units }) => ({
    time: dayjs(timestamp).valueOf(),
    undo: (rest: Big) => {
      if (ADDING.includes(transaction_type)) return rest.minus(units);
      return REMOVING.includes(transaction_type) ? rest.plus(units) : rest;
    },
  }));
  const since = trades.filter((trade) => trade.time > time);
  const isWhole = page.count <= LIMIT || since.length < trades.length;
  return isWhole ? since : undefined;
};
