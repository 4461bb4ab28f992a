/*
 * Turns a flat list of dividends into the groups behind the chart and into the titled sections of
 * the list. getDividends sorts the payments, picks the labels of the period and hands both to
 * build, which makes one group per label and one row per instrument. Its two results, the groups
 * and the upcoming rows, are what getDividendsSections takes. The rows for instruments without a
 * payment stay in the groups and are dropped only when sections are made.
 */
import { isPaidDividend, isPaidDividends, safeDivide } from '@korvane/dividends';
import { dayjs, type Nullish, TimeseriesPeriod } from '@korvane/utils';
import { groupBy, orderBy, uniq } from 'es-toolkit/array';
import { range, sumBy } from 'es-toolkit/math';
import type {
  DividendsChartGroup,
  DividendsChartItem,
  InstrumentInfo,
} from '../../../components/dividends/chart-group';
import {
  type DividendsColors,
  getDividendsColors,
  getInstrumentColor,
} from '../../../components/dividends/colors';

/**
 * The optional fields may be missing: growth and yield then count as 0, and the instrument falls
 * back to NO_INSTRUMENT.
 */
type Dividend = {
  isin: string;
  pay_date: string;
  amount: number;
  units?: number;
  growth?: number | null;
  yield_amount?: number | null;
  instrument?: Partial<InstrumentInfo>;
};

const LEAST_YEARS = 6;
const NO_INSTRUMENT: InstrumentInfo = { name: '', logo: '', logo_dark: '' };

const getYear = ({ pay_date }: Dividend) => dayjs(pay_date).year();
const getAmount = ({ amount }: Dividend) => amount;
const getGrowth = ({ growth }: Dividend) => growth ?? 0;

/** Returns the average yield of the dividends. */
export const getTotalYield = (dividends: readonly Dividend[] = []) =>
  safeDivide(
    sumBy(dividends, ({ yield_amount }) => yield_amount ?? 0),
    dividends.length,
  );

/**
 * Divides the summed growth by the summed amounts, so larger payments weigh more. Growths of 1 and
 * 2 on amounts of 10 and 20 give 3 / 30 = 0.1.
 */
export const getTotalRelativeGrowth = (dividends: readonly Dividend[] = []) =>
  safeDivide(sumBy(dividends, getGrowth), sumBy(dividends, getAmount));

/** Returns the growth as a fraction. */
export const getGrowthRate = (value: number, previous: number | Nullish) =>
  previous ? value / previous - 1 : null;

/**
 * Groups the paid dividends by year, or those of one year by month, for the chart and the list.
 * Also returns the upcoming ones.
 */
export const getDividends = (
  dividends: readonly Dividend[],
  period: string,
): [groups: DividendsChartGroup[], upcoming: DividendsChartItem[]] => {
  // Taken from all dividends before the period is applied, so the choice of a year doesn't change
  // what the colors are based on.
  const colors = getDividendsColors(dividends);
  // getYearLabels and toFigures rely on this order: they take the first entry as the earliest.
  const sorted = orderBy(dividends, ['pay_date'], ['asc']);
  if (period === TimeseriesPeriod.ALLTIME) {
    return build(sorted, getYearLabels(sorted), 'YYYY', colors);
  }
  const ofYear = sorted.filter((dividend) => getYear(dividend) === Number(period));
  // Must use the same format as the one passed to build, which looks payments up by these names.
  const months = range(12).map((month) => dayjs().startOf('year').month(month).format('MMMM'));
  return build(ofYear, months, 'MMMM', colors);
};

/** Adds earlier years if there are only a few, so that the chart isn't nearly empty. */
const getYearLabels = (sorted: readonly Dividend[]) => {
  const [first, last] = [sorted[0], sorted.at(-1)];
  if (!first || !last) return [];
  // Payments in 2022 and 2024 count as two years, so four are added before 2022. The labels then
  // run from 2018 to 2024, with 2023 filled in; range leaves out its end, hence the + 1.
  const missing = Math.max(LEAST_YEARS - uniq(sorted.map(getYear)).length, 0);
  return range(getYear(first) - missing, getYear(last) + 1).map(String);
};

const build = (
  dividends: readonly Dividend[],
  labels: readonly string[],
  labelFormat: string,
  colors: DividendsColors,
): [DividendsChartGroup[], DividendsChartItem[]] => {
  // Also true for an empty list.
  if (dividends.every(({ amount }) => !amount)) return [[], []];
  const byIsin = Object.entries(groupBy(dividends, ({ isin }) => isin));
  // Goes through the instruments of the whole list, not just the chosen payments. Each group thus
  // has the same instruments in the same order, with an amount of 0 where nothing was paid.
  const toRows = (chosen: readonly Dividend[]) =>
    byIsin.map(([isin, [first]]) => {
      const info = { ...NO_INSTRUMENT, ...first?.instrument };
      const own = chosen.filter((dividend) => dividend.isin === isin);
      return { ...info, color: getInstrumentColor(colors, isin), ...toFigures(own) };
    });
  const byLabel = groupBy(dividends, ({ pay_date }) => dayjs(pay_date).format(labelFormat));
  const groups = labels.map((group) => {
    const all = byLabel[group] ?? [];
    // The amount and the growth count paid payments only, whereas the yield is the average over
    // all payments of the label.
    const paid = all.filter(isPaidDividend);
    return {
      group,
      paid: paid.length > 0,
      dividends: toRows(paid),
      growth: sumBy(paid, getGrowth),
      divYield: getTotalYield(all),
      amount: sumBy(paid, getAmount),
    };
  });
  return [groups, toRows(dividends.filter((dividend) => !isPaidDividend(dividend)))];
};

/** Several payments together have no units and no price per unit. */
const toFigures = (dividends: readonly Dividend[]) => {
  const [first] = dividends;
  const isOne = dividends.length === 1;
  const amount = sumBy(dividends, getAmount);
  // One payment keeps its own units, several count as 1 and none as 0. A payment of 6 for 3 units
  // has the price 2, payments of 3 and 2 have the price 5, and no payment has the price null.
  const units = isOne ? (first?.units ?? 0) : Math.min(dividends.length, 1);
  const paid = isPaidDividends(dividends);
  return {
    amount,
    units,
    price: amount && units ? amount / units : null,
    paid,
    pay_date: paid ? null : (first?.pay_date ?? null),
    growth: sumBy(dividends, getGrowth),
    growthRate: getTotalRelativeGrowth(dividends),
    divYield: getTotalYield(dividends),
  };
};

type Section = { title: string; data: DividendsChartItem[] };

/**
 * Returns the sections from newest to oldest, after the one with upcoming dividends, whose title is
 * a translation key.
 */
export const getDividendsSections = (
  groups: readonly DividendsChartGroup[],
  upcoming: readonly DividendsChartItem[],
): Section[] => {
  // Drops the rows that build adds for instruments without a payment; a year or month left with no
  // rows gets no section.
  const withAmount = (items: readonly DividendsChartItem[]) => items.filter(({ amount }) => amount);
  const sections = groups
    .map(({ group, dividends }) => ({ title: group, data: withAmount(dividends) }))
    .filter(({ data }) => data.length > 0)
    .reverse();
  if (upcoming.length === 0) return sections;
  const next = orderBy(withAmount(upcoming), ['pay_date'], ['desc']);
  return [{ title: 'dashboard:upcoming', data: next }, ...sections];
};
