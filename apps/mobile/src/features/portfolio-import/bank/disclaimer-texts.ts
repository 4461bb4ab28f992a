import type { ImportOverview } from '@korvane/connections';
import { OverviewPeriod } from '@korvane/gql';

type Overview = Partial<ImportOverview>;
/** A key among the texts of the import, with what its text names. */
type DisclaimerText = { locale: string; values?: { count: number | null } };

const NO_DATA = 'NO_DATA';

const PERIODS: Record<OverviewPeriod, string> = {
  [OverviewPeriod.ALL]: 'ALL',
  [OverviewPeriod.MONTH]: 'MONTH',
  [OverviewPeriod.DAY]: 'DAY',
};

/** How far back the source tells, and whether it tells the balance. */
export const getAccessibleInformationLocale = ({ access }: Overview): DisclaimerText => {
  const { period, count } = access?.transactions ?? {};
  const isOne = count === 1 && period !== OverviewPeriod.ALL;
  const history = period ? `${isOne ? 'ONE_' : ''}${PERIODS[period]}` : NO_DATA;
  const balance = access?.balance ? 'WITH' : 'WITHOUT';
  return {
    locale: `safety_disclaimer_${balance}_balance_access_and_${history}_transactions_history`,
    values: { count: count || null },
  };
};

/** How often the source tells news. */
export const getFutureUpdatesLocale = ({ updates }: Overview): DisclaimerText => ({
  locale: `safety_disclaimer_${updates?.period ? PERIODS[updates.period] : NO_DATA}_updates_period`,
  values: { count: updates?.count || null },
});
