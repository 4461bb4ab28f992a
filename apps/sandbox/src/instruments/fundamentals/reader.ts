import type { Facts, Instrument } from '../../market/instrument.ts';
import type { Services } from '../../services.ts';

export interface FundamentalsArgs {
  currency?: string | null;
  /**
   * Breakdowns of portfolios use other names for regions and asset classes than pages of
   * instruments.
   */
  is_v2_analytics_enabled?: boolean | null;
}

/** Creates the fundamentals of an instrument from its row in the tables. */
export type FundamentalsReader = (
  facts: Facts,
  instrument: Instrument,
  args: FundamentalsArgs,
  services: Services,
) => object;
