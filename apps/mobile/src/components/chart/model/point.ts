/** Points may have more properties, which are kept. */
export interface ChartPoint {
  timestamp: string;
  value: number;
  /** Set for the live price, which continues the series. */
  live?: true;
}

export type Series = readonly ChartPoint[];

/** Reads a date without a time as local midnight; `Date.parse` alone would take it as UTC. */
export const toTime = (timestamp: string) =>
  Date.parse(timestamp.length === 10 ? `${timestamp}T00:00` : timestamp);
