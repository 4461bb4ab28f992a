import { useLookAgain, useReloadDashboard } from '@korvane/portfolio';
import { EVERY_RETURN } from '../../../hooks/use-foreground-transition';
import { useRefetchFromBackgroundWhenConnected } from '../../../hooks/use-refetch-from-background';
import { useRefetchOnNewDay } from '../../../hooks/use-refetch-on-new-day';

/**
 * Reloads a shared portfolio after a long absence and on a new day. Returns a function that reloads
 * it at once.
 */
export const useRenewedSharedPortfolio = (code: string) => {
  const reloadDashboard = useReloadDashboard(code);
  const reload = () => void reloadDashboard();

  useRefetchFromBackgroundWhenConnected(reload);
  // After a long absence, this does nothing, because everything is being reloaded already.
  useRefetchFromBackgroundWhenConnected(useLookAgain(code), EVERY_RETURN);
  useRefetchOnNewDay(reload);
  return reload;
};
