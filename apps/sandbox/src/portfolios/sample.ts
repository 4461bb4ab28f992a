import type { Account } from '../accounts/account.ts';
import type { Services } from '../services.ts';
import { numberFrom } from './entries.ts';
import { invest, type SeededTrade } from './investing.ts';
import { createPortfolio, type Portfolio } from './portfolio.ts';
import { stableUuid } from './stable-uuid.ts';

/** The trades of the sample portfolio. */
const SAMPLE_DEEDS: SeededTrade[] = [
  [24, 'saves monthly since', 'IE00B4L5Y983', 200],
  [22, 'buys', 'US0378331005', 900],
  [18, 'buys', 'DE0008404005', 800],
  [15, 'buys', 'DE0007236101', 700],
  [12, 'saves monthly since', 'BTC', 25],
];

/** Larger than the ids of all stored portfolios and transactions. */
const FIRST_ID = 10 ** 9;

/** Samples aren't stored. They are computed for the current day. */
const samples = new WeakMap<Account, { day: string; portfolio: Portfolio }>();

export function samplePortfolio(account: Account, { clock, market }: Services): Portfolio {
  const now = clock.now();
  const day = now.toISOString().slice(0, 10);
  const known = samples.get(account);
  if (known?.day === day) {
    return known.portfolio;
  }
  const portfolio = createPortfolio({
    id: FIRST_ID,
    uuid: stableUuid('sample', account.id),
    created: account.created,
    is_sample: true,
    name: 'Sample portfolio',
    owner: account.id,
    transactions: numberFrom(invest(SAMPLE_DEEDS, now, market), FIRST_ID),
    use_for_aggregation: false,
  });
  samples.set(account, { day, portfolio });
  return portfolio;
}
