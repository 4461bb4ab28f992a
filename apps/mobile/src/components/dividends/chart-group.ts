import type { DividendType } from '@korvane/dividends';

export type InstrumentInfo = { name: string; logo: string; logo_dark: string };

/** The dividends of one instrument in a group: a segment of the bar and a row of the list. */
export type DividendsChartItem = InstrumentInfo & {
  color: { paid: string; future: string };
  amount: number;
  divYield: number;
  growth: number;
  /** Shown beside the growth, if set. */
  growthRate?: number | null;
  paid: boolean;
  pay_date: string | null;
  /** Amount per unit. */
  price: number | null;
  units: number;
  type?: DividendType;
};

/** A year or a month: a bar of the chart and a section of the list. */
export type DividendsChartGroup = {
  group: string;
  amount: number;
  divYield: number;
  growth: number | null;
  dividends: DividendsChartItem[];
  /** Whether some of the dividends have been paid. */
  paid?: boolean;
};
