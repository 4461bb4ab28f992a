/** Whatever else a point carries stays with it. */
export interface ChartPoint {
  timestamp: string;
  value: number;
  /** Only the price of now, which continues the series. */
  live?: true;
}

export type Series = readonly ChartPoint[];

/** A bare date is that day wherever the person is; the language alone would read it as UTC's. */
export const toTime = (timestamp: string) =>
  Date.parse(timestamp.length === 10 ? `${timestamp}T00:00` : timestamp);
