/** What the positions list can be sorted by; the values are names of fields. */
export const SortingFilters = {
  absoluteReturn: 'absolute',
  relativeReturn: 'relative',
  total: 'current_value',
  buy_in_total: 'unrealized_gain_purchase_price',
  ratio: 'ratio',
} as const;
export type SortingFilters = (typeof SortingFilters)[keyof typeof SortingFilters];

export const SortingOrder = { ASC: 'asc', DESC: 'desc' } as const;
export type SortingOrder = (typeof SortingOrder)[keyof typeof SortingOrder];
