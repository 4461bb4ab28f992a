import { useDashboardRefetch } from '../list/use-dashboard-refetch';
import { useDashboardOverviewField } from '../store/cached-overview';
import { useReportedUpdate } from './use-dashboard-update';
import { useEntry } from './use-entry';

const SAVE_DELAY_MS = 300;

/** The yearly amount of a portfolio's dividends that is free of tax, and whether it's used. */
export const useDashboardTaxAllowance = (uuid: string) => {
  const amount = useDashboardOverviewField(uuid, 'tax_allowance') ?? 0;
  const isEnabled = useDashboardOverviewField(uuid, 'tax_allowance_enabled') ?? false;
  const update = useReportedUpdate();
  const { refetchDashboard } = useDashboardRefetch();
  // Components show the failure of the part that they need.
  const refresh = () => void refetchDashboard(uuid).catch(() => {});

  const [enabled, onEnabledChange] = useEntry(isEnabled, {
    delay: SAVE_DELAY_MS,
    async save(tax_allowance_enabled, takeBack) {
      const isSaved = await update(uuid, { tax_allowance_enabled });
      if (!isSaved) takeBack();
      else if (amount !== 0) refresh();
    },
  });
  const [allowance, enterAllowance] = useEntry(String(amount), {
    delay: SAVE_DELAY_MS,
    async save(text, takeBack) {
      const isSaved = await update(uuid, { tax_allowance: Number(text) });
      if (isSaved) refresh();
      else takeBack();
    },
  });

  return {
    allowance,
    enabled,
    onEnabledChange,
    onAllowanceChange(text: string) {
      const typed = Number(text);
      if (typed >= 0 && typed < Number.MAX_SAFE_INTEGER) enterAllowance(text);
    },
  };
};
