import { getPriceFacts, INSTRUMENT_WITH_EOD } from '@korvane/instruments';
import type { QueryClient } from '@korvane/query';
import { isNotNullish, Logger, runAfterInteractions } from '@korvane/utils';
import { chunk } from 'es-toolkit/array';
import { DASHBOARD_PROFILE } from '../documents/contents';
import type { DashboardContents } from '../record/dashboard-record';
import type { LoadedContents } from '../store/actions';
import type { DashboardAnswer } from './dashboard-query';

type Terms = { uuid: string; currency: string };

/**
 * Prepares an answer for the store. Returns undefined if the contents or the intraday values are
 * missing, because today's return needs both.
 */
export const takeAnswer = (
  answer: Partial<DashboardAnswer> | null | undefined,
  terms: Terms,
  queryClient: QueryClient,
): LoadedContents | undefined => {
  const { dashboard, intraday } = answer ?? {};
  if (!dashboard || !intraday) return;
  const positions = (dashboard.positions ?? []).filter(isNotNullish).map(withPriceFacts);
  const contents = { ...dashboard, positions };
  remember(contents, terms, queryClient).catch(Logger.error);
  return { ...terms, dashboard: contents, intraday: intraday.filter(isNotNullish) };
};

type Position = DashboardContents['positions'][number];

const withPriceFacts = (position: Position): Position => {
  const { instrument } = position;
  if (!instrument) return position;
  return { ...position, instrument: { ...instrument, ...getPriceFacts(instrument) } };
};

/** Even a slow phone writes this many to the cache within a few milliseconds. */
const INSTRUMENTS_PER_BATCH = 10;

/**
 * Writes the owner's profile and the instruments to the cache, so that their pages can show them at
 * once. The instruments are written in small batches while the device is idle.
 */
const remember = async (
  { positions, profile }: DashboardContents,
  { currency }: Terms,
  queryClient: QueryClient,
) => {
  const cache = queryClient.getCache();
  if (profile) {
    const id = cache.identify(profile);
    cache.writeFragment({ id, fragment: DASHBOARD_PROFILE, data: profile });
  }
  const instruments = positions.map(({ instrument }) => instrument).filter(isNotNullish);
  for (const some of chunk(instruments, INSTRUMENTS_PER_BATCH)) {
    await new Promise<void>((resolve) => void runAfterInteractions(resolve));
    cache.batch({
      update() {
        for (const data of some) {
          cache.writeFragment({
            id: cache.identify(data),
            fragment: INSTRUMENT_WITH_EOD,
            fragmentName: 'InstrumentWithEOD',
            variables: { currency },
            data,
          });
        }
      },
    });
  }
};
