import type { ImportOverview } from '@korvane/connections';
import { OverviewPeriod } from '@korvane/gql';
import type { TextKey } from '@korvane/translations';
import type { Nullish } from '@korvane/utils';

type Overview = Partial<ImportOverview>;
/** A translation key with its values. */
export type DisclaimerText = { locale: TextKey; values?: { count: number | null } };

const NO_DATA = 'NO_DATA';

const PERIODS = {
  [OverviewPeriod.ALL]: 'ALL',
  [OverviewPeriod.MONTH]: 'MONTH',
  [OverviewPeriod.DAY]: 'DAY',
} as const satisfies Record<OverviewPeriod, string>;

/** Describes how far back the transactions go, and whether the balance is included. */
export const getAccessibleInformationLocale = ({ access }: Overview): DisclaimerText => {
  const { period, count } = access?.transactions ?? {};
  const history = period ? nameHistory(period, count) : NO_DATA;
  const balance = access?.balance ? 'WITH' : 'WITHOUT';
  return {
    locale: `portfolio_import:safety_disclaimer_${balance}_balance_access_and_${history}_transactions_history`,
    values: { count: count || null },
  };
};

const nameHistory = (period: OverviewPeriod, count: number | Nullish) =>
  period === OverviewPeriod.ALL || count !== 1
    ? PERIODS[period]
    : (`ONE_${PERIODS[period]}` as const);

/** Describes how often the source is updated. */
export const getFutureUpdatesLocale = ({ updates }: Overview): DisclaimerText => ({
  locale: `portfolio_import:safety_disclaimer_${updates?.period ? PERIODS[updates.period] : NO_DATA}_updates_period`,
  values: { count: updates?.count || null },
});
