import { isAnswerMissing, useQueryClient } from '@korvane/query';
import { useTaxSettings } from '@korvane/settings';
import { fractionToPercent, percentToFraction, Toast } from '@korvane/utils';
import { getDashboards } from '../list/dashboards';
import { useDashboardHardRefresh } from '../list/use-dashboard-refetch';
import { useEntry } from './use-entry';

const REST = { rate: 600, enabled: 300 };

/**
 * The tax on dividends. It is the same for all portfolios, so all of them change; the one named here
 * shows that it is being worked out anew.
 */
export const useDashboardTaxRate = (uuid: string) => {
  const queryClient = useQueryClient();
  const tax = useTaxSettings();
  const { hardRefreshDashboard } = useDashboardHardRefresh();

  const refresh = () => {
    const others = getDashboards(queryClient).map((dashboard) => dashboard.uuid);
    hardRefreshDashboard(uuid, others);
  };
  const refuse = (takeBack: () => void) => (error: unknown) => {
    takeBack();
    Toast.error();
    // The server may have heard of it all the same, and then the dividends are others by now.
    if (isAnswerMissing(error)) refresh();
  };
  const [taxRate, enterRate] = useEntry(String(fractionToPercent(tax.taxRate)), {
    rest: REST.rate,
    save: (text, takeBack) =>
      tax.updateTaxRate(toRate(text), { onSuccess: refresh, onError: refuse(takeBack) }),
  });
  const [taxesEnabled, onTaxesEnabledChange] = useEntry(tax.taxesEnabled, {
    rest: REST.enabled,
    save: (enabled, takeBack) =>
      tax.updateTaxesEnabled(enabled, {
        onSuccess: tax.taxRate === 0 ? undefined : refresh,
        onError: refuse(takeBack),
      }),
  });

  return {
    taxRate,
    taxesEnabled,
    onTaxesEnabledChange,
    onTaxRateChange(text: string) {
      const rate = toRate(text);
      // Who has typed no more than a point yet may go on.
      if (Number.isNaN(rate) || tax.isValidTaxRate(rate)) enterRate(text);
    },
  };
};

const toRate = (percent: string) => percentToFraction(Number(percent));
