import { type DividendsInsights, DividendType, type InsightDividend } from '@korvane/dividends';
import { dayjs, TimeseriesPeriod } from '@korvane/utils';
import { sortBy } from 'es-toolkit/array';
import type {
  DividendsChartGroup,
  DividendsChartItem,
  InstrumentInfo,
} from '../../../components/dividends/chart-group';

export type GetInstrumentInfo = (
  isin: string,
) => InstrumentInfo & Pick<DividendsChartItem, 'color'>;

type Input = {
  dividendsInsights: DividendsInsights | null;
  getInstrumentInfoByIsin: GetInstrumentInfo;
  /** A year, or "alltime". */
  route: string;
  /** The language of the months' names. */
  language?: string;
};

export const isAlltimeRoute = (route: string) => route === TimeseriesPeriod.ALLTIME;

/** Returns the years of all time, or the months of a year, oldest first. */
export const toDividendsChartData = ({
  dividendsInsights,
  getInstrumentInfoByIsin,
  route,
  language = dayjs.locale(),
}: Input): DividendsChartGroup[] => {
  const byYear = dividendsInsights?.alltime.byYear ?? {};
  const isAlltime = isAlltimeRoute(route);
  const groups = isAlltime ? byYear : (byYear[Number(route)]?.byMonth ?? {});
  // Objects list integer keys in ascending order.
  return Object.entries(groups).map(([key, { amount, dividends, growth, yield: divYield }]) => ({
    group: isAlltime ? key : formatMonth(Number(key), language),
    amount: amount ?? 0,
    divYield: divYield ?? 0,
    growth,
    dividends: sortBy(dividends, [({ type }) => ORDER.indexOf(type)]).map((dividend) => ({
      ...getInstrumentInfoByIsin(dividend.isin),
      ...toFigures(dividend),
    })),
  }));
};

/** The least certain dividends come first. */
const ORDER: DividendType[] = [DividendType.ESTIMATED, DividendType.ANNOUNCED, DividendType.PAID];

/** Some languages end an abbreviated name with a period. */
const formatMonth = (month: number, language: string) =>
  dayjs().locale(language).startOf('year').month(month).format('MMM').replace('.', '');

const toFigures = ({
  amount,
  growth,
  pay_date,
  price,
  type,
  units,
  yield: divYield,
}: InsightDividend) => ({
  amount,
  divYield: divYield ?? 0,
  growth: growth ?? 0,
  growthRate: growth,
  paid: type === DividendType.PAID,
  pay_date,
  price,
  type,
  units,
});
