import { DividendYieldType } from '@korvane/gql';
import { groupBy } from 'es-toolkit/array';
import { InsightsCore, type YieldRecord } from './core';

export type GroupedYields = { byYear: Partial<Record<number, YieldRecord[]>> };

type Place = { groupedYields: GroupedYields; year: number };

const isYearly = ({ type }: YieldRecord) => type === DividendYieldType.YEARLY;

/**
 * Groups yields. The API has yields for single payments and for whole years. Each list has only one
 * of both for an instrument, so that its yields can be added up.
 */
export class YieldsGroupBuilder {
  group(yields: readonly YieldRecord[]): GroupedYields {
    return { byYear: groupBy(yields, ({ date }) => InsightsCore.getYearFromDate(date)) };
  }

  getYields({ groupedYields }: Pick<Place, 'groupedYields'>): YieldRecord[] {
    return Object.keys(groupedYields.byYear).flatMap((year) =>
      this.getYieldsByYear({ groupedYields, year: Number(year) }),
    );
  }

  getYieldsByYear({ groupedYields, year }: Place): YieldRecord[] {
    const yields = groupedYields.byYear[year] ?? [];
    const whole = new Set(yields.filter(isYearly).map(({ isin }) => isin));
    return yields.filter((one) => isYearly(one) || !whole.has(one.isin));
  }

  /** Months are counted from 0 to 11. */
  getYieldsByYearAndMonth({ groupedYields, year, month }: Place & { month: number }) {
    return (groupedYields.byYear[year] ?? []).filter(
      (one) => !isYearly(one) && InsightsCore.getMonthFromDate(one.date) === month,
    );
  }
}
