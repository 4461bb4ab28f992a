import type { SignedIn, Subject } from '../api/subject.ts';
import { findOwn, listCounted } from '../portfolios/own-portfolios.ts';
import { readHoldings } from './holdings.ts';
import { type Report, writeReport } from './report.ts';

/** Only the newest analysis of a portfolio is kept. */
export interface Analysis {
  created: string;
  /** Until then it counts as being worked on. In the time of the machine, which nobody stops. */
  done: number;
  owner: string;
  /** Null for all portfolios as one. */
  portfolio: string | null;
  report: Report;
}

declare module '../state/state.ts' {
  interface State {
    analyses: Analysis[];
  }
}

const WORK_MS = 2000;
const ALL = 'aggregated';

export const analysis: Subject = {
  signedIn: {
    createAnalysis({ payload }: { payload?: { dashboard_uuid?: string | null } | null }, context) {
      const { account, clock, store } = context;
      const portfolio = findSubject(payload?.dashboard_uuid, context);
      const portfolios = portfolio ? [portfolio] : listCounted(account, context);
      const created: Analysis = {
        created: clock.now().toISOString(),
        done: Date.now() + WORK_MS,
        owner: account.id,
        portfolio: portfolio?.uuid ?? null,
        report: writeReport(readHoldings(account, portfolios, context), account.currency),
      };
      store.change((state) => {
        state.analyses = [...state.analyses.filter((other) => !isSame(other, created)), created];
      });
      return describe(created);
    },
    getLastAnalysis({ dashboard_uuid }: { dashboard_uuid?: string | null }, context) {
      const wanted = {
        owner: context.account.id,
        portfolio: findSubject(dashboard_uuid, context)?.uuid ?? null,
      };
      const found = context.store.state.analyses.find((other) => isSame(other, wanted));
      return found ? describe(found) : null;
    },
  },
};

function findSubject(uuid: string | null | undefined, context: SignedIn) {
  return uuid && uuid !== ALL
    ? findOwn((portfolio) => portfolio.uuid === uuid, context.account, context)
    : undefined;
}

type Subjects = Pick<Analysis, 'owner' | 'portfolio'>;

function isSame(one: Subjects, other: Subjects): boolean {
  return one.owner === other.owner && one.portfolio === other.portfolio;
}

function describe({ created, done, report }: Analysis) {
  const isDone = Date.now() >= done;
  return {
    analysis: isDone ? report : null,
    created_at: created,
    status: isDone ? 'COMPLETED' : 'IN_PROGRESS',
  };
}
