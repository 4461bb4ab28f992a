import type { Account } from '../accounts/account.ts';
import { refuse } from '../api/input.ts';
import type { SignedIn, Subject } from '../api/subject.ts';
import { createCalendar, dayText } from '../calendar.ts';
import { findOwn, listCounted } from '../portfolios/own-portfolios.ts';
import { readHoldings } from './holdings.ts';
import { type Report, writeReport } from './report.ts';

/** Only the newest analysis of a portfolio is kept. */
interface Analysis {
  created: string;
  /**
   * When the analysis is finished. This is a time of the system's clock, because tests can stop
   * that of the sandbox.
   */
  done: number;
  owner: string;
  /** Null for all portfolios together. */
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
const MOST_A_MONTH = 100;

export const analysis: Subject = {
  signedIn: {
    createAnalysis({ payload }: { payload?: { dashboard_uuid?: string | null } | null }, context) {
      const { account, clock, store } = context;
      const portfolio = findSubject(payload?.dashboard_uuid, context);
      const { count, month } = countThisMonth(context);
      refuse({ payload: count >= MOST_A_MONTH && `At most ${MOST_A_MONTH} analyses a month.` });
      const portfolios = portfolio ? [portfolio] : listCounted(account, context);
      const report = writeReport(readHoldings(account, portfolios, context), account.currency);
      const created: Analysis = {
        created: clock.now().toISOString(),
        done: Date.now() + WORK_MS,
        owner: account.id,
        portfolio: portfolio?.uuid ?? null,
        report,
      };
      store.change((state) => {
        state.analyses = [...state.analyses.filter((other) => !isSame(other, created)), created];
        account.analysed = { count: count + 1, month };
      });
      return describe(created);
    },
    getAnalysisInfo: (_args: object, context) => ({
      analysis: countThisMonth(context).count,
      total: MOST_A_MONTH,
    }),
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

function countThisMonth({ account, clock }: SignedIn): Account['analysed'] {
  const today = createCalendar(account.time_zone).dayOf(clock.now().getTime());
  const month = dayText(today).slice(0, 7);
  return account.analysed.month === month ? account.analysed : { count: 0, month };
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
