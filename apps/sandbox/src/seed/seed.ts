import { createDiscussion } from '../activities/seed/community.ts';
import { DAY_MS } from '../calendar.ts';
import { createFlags } from '../flags/flag.ts';
import type { Market } from '../market/market.ts';
import { createMarks } from '../notifications/notices.ts';
import { numberFrom } from '../portfolios/entries.ts';
import { invest } from '../portfolios/investing.ts';
import { createPortfolio, type Portfolio } from '../portfolios/portfolio.ts';
import { stableUuid } from '../portfolios/stable-uuid.ts';
import type { State } from '../state/state.ts';
import { createSeedAccounts } from './accounts.ts';
import { createAcquaintances } from './acquaintances.ts';
import { communityPortfolios } from './community.ts';
import { STATE_VERSION } from './migrations.ts';
import { seedPortfolios } from './portfolios.ts';
import { possess } from './possessions.ts';

/** The range of transaction ids for each portfolio. */
const IDS_A_PORTFOLIO = 10_000;

/** The data of a new sandbox. */
export function createSeed(now: Date, market: Market): State {
  const accounts = createSeedAccounts(now);
  const yesterday = new Date(now.getTime() - DAY_MS).toISOString();
  const portfolios = [...seedPortfolios, ...communityPortfolios].map(
    ({ deeds, name, owner: email, possessions = [] }, index): Portfolio => {
      const owner = accounts.find((account) => account.email === email);
      const entries = [
        ...invest(deeds, now, market),
        ...possessions.flatMap((possession, number) => possess(possession, number + 1, now)),
      ];
      return createPortfolio({
        id: index + 1,
        uuid: stableUuid(email, name),
        created: owner?.created ?? '',
        name,
        owner: owner?.id ?? '',
        transactions: numberFrom(entries, (index + 1) * IDS_A_PORTFOLIO),
      });
    },
  );
  return {
    version: STATE_VERSION,
    accounts,
    analyses: [],
    connectionCounts: {},
    connections: [],
    decisions: [],
    flags: createFlags(),
    incomes: { until: now.toISOString() },
    links: [],
    mails: [],
    noticeMarks: accounts.map(({ id }) => createMarks(id, yesterday)),
    portfolios,
    reports: [],
    sessions: [],
    supportMessages: [],
    uploads: [],
    visits: [],
    views: { counts: {}, day: '' },
    ...createAcquaintances(accounts, now),
    ...createDiscussion(accounts, portfolios, now, market),
  };
}
