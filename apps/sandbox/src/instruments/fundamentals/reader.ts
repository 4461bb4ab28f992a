import type { Facts, Instrument } from '../../market/instrument.ts';
import type { Services } from '../../services.ts';

export interface FundamentalsArgs {
  currency?: string | null;
  /** Portfolio breakdowns know regions and asset classes by other names than instrument pages. */
  is_v2_analytics_enabled?: boolean | null;
}

/** Makes what a page tells about an instrument from its row in the tables. */
export type Reader = (
  facts: Facts,
  instrument: Instrument,
  args: FundamentalsArgs,
  services: Services,
) => object;
