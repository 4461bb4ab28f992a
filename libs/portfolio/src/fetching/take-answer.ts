import { getPriceFacts, INSTRUMENT_WITH_EOD } from '@korvane/instruments';
import type { QueryClient } from '@korvane/query';
import { isNotNullish, Logger, runAfterInteractions } from '@korvane/utils';
import { chunk } from 'es-toolkit/array';
import { DASHBOARD_PROFILE } from '../documents/contents';
import type { DashboardContents } from '../record/dashboard-record';
import type { LoadedContents } from '../store/actions';
import type { DashboardAnswer } from './dashboard-query';

type Terms = { uuid: string; currency: string };

/** Whole contents, or nothing: one half of an answer says nothing true about today. */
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

/** So many are stored in a few milliseconds, also by a slow phone. */
const AT_ONCE = 10;

/**
 * The pages of instruments and people begin with what the cache knows of them. Each goes there by
 * itself, a few at a time, while the device has nothing else to do.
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
  for (const some of chunk(instruments, AT_ONCE)) {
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
