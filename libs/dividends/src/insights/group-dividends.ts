import { range } from 'es-toolkit/math';
import { getPayMonth, getPayYear } from '../payment';
import { type DividendType, InsightsCore, type InsightsRecord } from './core';

export type Group<Dividend> = Record<'all' | DividendType, Dividend[]>;
type YearGroup<Dividend> = Group<Dividend> & { byMonth: Group<Dividend>[] };
export type GroupedDividends<Dividend> = Group<Dividend> & {
  byYear: Partial<Record<number, YearGroup<Dividend>>>;
};

type Place<Dividend> = { groupedDividends: GroupedDividends<Dividend>; year: number };

const createGroup = <Dividend>(): Group<Dividend> => ({
  all: [],
  announced: [],
  estimated: [],
  paid: [],
});

/** Sorts dividends once, so that all figures find theirs. Every list keeps the given order. */
export class DividendsGroupBuilder<Dividend extends InsightsRecord> {
  group(dividends: readonly Dividend[]): GroupedDividends<Dividend> {
    const groups: GroupedDividends<Dividend> = { ...createGroup(), byYear: {} };
    for (const dividend of dividends) {
      const type = InsightsCore.getDividendType(dividend);
      const year = getPayYear(dividend);
      groups.byYear[year] ??= { ...createGroup(), byMonth: range(12).map(() => createGroup()) };
      const ofYear = groups.byYear[year];
      for (const group of [groups, ofYear, ofYear.byMonth[getPayMonth(dividend)]]) {
        group?.all.push(dividend);
        group?.[type].push(dividend);
      }
    }
    return groups;
  }

  getGroupByYear({ groupedDividends, year }: Place<Dividend>): Group<Dividend> {
    return groupedDividends.byYear[year] ?? createGroup();
  }

  /** Months are counted from 0 to 11. */
  getGroupByYearAndMonth({
    groupedDividends,
    year,
    month,
  }: Place<Dividend> & { month: number }): Group<Dividend> {
    return groupedDividends.byYear[year]?.byMonth[month] ?? createGroup();
  }
}
