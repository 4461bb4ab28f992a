import { mayBeDone, useQueryClient } from '@korvane/query';
import { useTaxSettings } from '@korvane/settings';
import { fractionToPercent, percentToFraction, Toast } from '@korvane/utils';
import { getDashboards } from '../list/dashboards';
import { useRefreshPortfolios } from '../list/use-dashboard-refetch';
import { useEntry } from './use-entry';

const SAVE_DELAY_MS = { rate: 600, enabled: 300 };

/** The tax rate on dividends. It's the same for all portfolios, so a change reloads all of them. */
export const useDashboardTaxRate = (uuid: string) => {
  const queryClient = useQueryClient();
  const tax = useTaxSettings();
  const refreshPortfolios = useRefreshPortfolios();

  const refresh = () => {
    const others = getDashboards(queryClient).map((dashboard) => dashboard.uuid);
    // Components show the failure of the part that they need.
    refreshPortfolios([uuid, ...others]).catch(() => {});
  };
  const refuse = (takeBack: () => void) => (error: unknown) => {
    takeBack();
    Toast.error();
    // The server may have saved the change nevertheless. Then the dividends have changed, too.
    if (mayBeDone(error)) refresh();
  };
  const [taxRate, enterRate] = useEntry(String(fractionToPercent(tax.taxRate)), {
    delay: SAVE_DELAY_MS.rate,
    save: (text, takeBack) =>
      tax.updateTaxRate(toRate(text), { onSuccess: refresh, onError: refuse(takeBack) }),
  });
  const [taxesEnabled, onTaxesEnabledChange] = useEntry(tax.taxesEnabled, {
    delay: SAVE_DELAY_MS.enabled,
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
      // Unfinished text, such as a single point, is kept so that the user can go on typing.
      if (Number.isNaN(rate) || tax.isValidTaxRate(rate)) enterRate(text);
    },
  };
};

const toRate = (percent: string) => percentToFraction(Number(percent));
