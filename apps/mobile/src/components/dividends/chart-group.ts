import type { DividendType } from '@korvane/dividends';

export type InstrumentInfo = { name: string; logo: string; logo_dark: string };

/** What one instrument adds to a group: a segment of its bar and a row of the list below. */
export type DividendsChartItem = InstrumentInfo & {
  color: { paid: string; future: string };
  amount: number;
  divYield: number;
  growth: number;
  /** Shown beside it, if there is one. */
  growthRate?: number | null;
  paid: boolean;
  pay_date: string | null;
  /** What one unit pays. */
  price: number | null;
  units: number;
  type?: DividendType;
};

/** A year or a month: a bar of the chart and a section of the list below. */
export type DividendsChartGroup = {
  group: string;
  amount: number;
  divYield: number;
  growth: number | null;
  dividends: DividendsChartItem[];
  /** Whether something of it has been paid. */
  paid?: boolean;
};
