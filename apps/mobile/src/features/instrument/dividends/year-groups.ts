import { TimeseriesPeriod } from '@korvane/utils';
import type {
  DividendsChartGroup,
  InstrumentInfo,
} from '../../../components/dividends/chart-group';
import type { getInstrumentDividends } from './dividends-of';
import { getDividends } from './get-dividends';

/**
 * Groups the paid and expected dividends by year. Years without dividends are left out, because
 * they would lower the average.
 */
export const getYearGroups = (
  dividends: ReturnType<typeof getInstrumentDividends>,
  instrument: InstrumentInfo,
): DividendsChartGroup[] => {
  const named = dividends.map((dividend) => ({ ...dividend, instrument }));
  const [years] = getDividends(named, TimeseriesPeriod.ALLTIME);
  return years
    .map((year) => {
      const ofYear = named.filter(({ pay_date }) => pay_date.startsWith(year.group));
      const [, expected] = getDividends(ofYear, TimeseriesPeriod.ALLTIME);
      const rows = [...year.dividends, ...expected].filter(({ amount }) => amount);
      return { ...year, dividends: rows };
    })
    .filter((year) => year.dividends.length > 0);
};
