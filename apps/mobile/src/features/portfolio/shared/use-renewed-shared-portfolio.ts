import { useReloadDashboard } from '@korvane/portfolio';
import { useRefetchFromBackgroundWhenConnected } from '../../../hooks/use-refetch-from-background';
import { useRefetchOnNewDay } from '../../../hooks/use-refetch-on-new-day';

/** Renews it after a long absence and when a new day has begun; gives what does so at once. */
export const useRenewedSharedPortfolio = (code: string) => {
  const reloadDashboard = useReloadDashboard(code);
  const reload = () => void reloadDashboard();

  useRefetchFromBackgroundWhenConnected(reload);
  useRefetchOnNewDay(reload);
  return reload;
};
