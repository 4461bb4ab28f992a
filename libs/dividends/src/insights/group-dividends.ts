/*
 * Sorts dividends into nested lists by year, month and type in a single pass, and answers lookups
 * on the result. `group` puts the same object, not a copy, into the lists of the whole, of its
 * year and of its month. The builder keeps no state: each lookup takes the grouped result as an
 * argument, and the narrower ones build on the wider ones, from the year to the month to the type.
 */
import { range } from 'es-toolkit/math';
import { getPayMonth, getPayYear } from '../payment';
import { type DividendType, InsightsCore, type InsightsRecord } from './core';

type GroupType = 'all' | DividendType;
export type Group<Dividend> = Record<GroupType, Dividend[]>;
type YearGroup<Dividend> = Group<Dividend> & { byMonth: Group<Dividend>[] };
export type GroupedDividends<Dividend> = Group<Dividend> & {
  /** The last dividend of each day. */
  byDate: Partial<Record<string, Dividend>>;
  byYear: Partial<Record<number, YearGroup<Dividend>>>;
};

type Place<Dividend> = { groupedDividends: GroupedDividends<Dividend> };
type InYear = { year: number };
/** Counted from 0 to 11. */
type InMonth = InYear & { month: number };
type OfType = { type: GroupType };

/**
 * Groups dividends once, so that all calculations can use the groups. Every list keeps the given
 * order.
 */
export class DividendsGroupBuilder<Dividend extends InsightsRecord> {
  createGroup(): Group<Dividend> {
    return { all: [], announced: [], estimated: [], paid: [] };
  }

  createMonthGroup() {
    return this.createGroup();
  }

  createYearGroup(): YearGroup<Dividend> {
    // Each month gets a group of its own, so that its index is the month from 0 to 11 and months
    // without dividends still have empty lists.
    return { ...this.createGroup(), byMonth: range(12).map(() => this.createMonthGroup()) };
  }

  group(dividends: readonly Dividend[]) {
    const groups: GroupedDividends<Dividend> = { ...this.createGroup(), byDate: {}, byYear: {} };
    for (const dividend of dividends) {
      const type = InsightsCore.getDividendType(dividend);
      const year = getPayYear(dividend);
      // With several dividends on one day, the later one in the given order replaces the earlier
      // one.
      groups.byDate[dividend.pay_date] = dividend;
      groups.byYear[year] ??= this.createYearGroup();
      const ofYear = groups.byYear[year];
      // The result itself has the same lists as a year or a month, so one loop fills all three
      // levels. A paid dividend of 2026-04-30 lands in `all` and `paid` of the whole, of 2026 and
      // of `byMonth[3]`. A month that has no group is skipped.
      for (const group of [groups, ofYear, ofYear.byMonth[getPayMonth(dividend)]]) {
        group?.all.push(dividend);
        group?.[type].push(dividend);
      }
    }
    return groups;
  }

  /* These return undefined if there is no such group. */

  getGroup({ groupedDividends }: Place<Dividend>): Group<Dividend> | undefined {
    return groupedDividends;
  }

  getGroupByYear({ groupedDividends, year }: Place<Dividend> & InYear) {
    return groupedDividends.byYear[year];
  }

  getGroupByYearAndMonth(place: Place<Dividend> & InMonth) {
    return this.getGroupByYear(place)?.byMonth[place.month];
  }

  getGroupField(place: Place<Dividend> & OfType) {
    return this.getGroup(place)?.[place.type];
  }

  getGroupFieldByYear(place: Place<Dividend> & InYear & OfType) {
    return this.getGroupByYear(place)?.[place.type];
  }

  getGroupFieldByYearAndMonth(place: Place<Dividend> & InMonth & OfType) {
    return this.getGroupByYearAndMonth(place)?.[place.type];
  }

  /* These return an empty list if there is no such group. */

  getDividends(place: Place<Dividend> & OfType) {
    // An existing list is returned as it is stored, so changing it would change the groups too.
    return this.getGroupField(place) ?? [];
  }

  getDividendsByYear(place: Place<Dividend> & InYear & OfType) {
    return this.getGroupFieldByYear(place) ?? [];
  }

  getDividendsByYearAndMonth(place: Place<Dividend> & InMonth & OfType) {
    return this.getGroupFieldByYearAndMonth(place) ?? [];
  }

  getDividendByDate({ groupedDividends, date }: Place<Dividend> & { date: string }) {
    return groupedDividends.byDate[date];
  }
}
