import { useNewDay } from '@korvane/instruments';
import { useReloadDashboard } from '@korvane/portfolio';
import { useIsFocused } from '@react-navigation/native';
import { useIsOnline } from '../../hooks/use-is-online';
import { useRefetchFromBackgroundWhenConnected } from '../../hooks/use-refetch-from-background';

/** Renews it after a long absence and when a new day has begun; gives what does so at once. */
export const useRenewedSharedPortfolio = (code: string) => {
  const reloadDashboard = useReloadDashboard(code);
  const isFocused = useIsFocused();
  const isOnline = useIsOnline();
  const reload = () => void reloadDashboard();

  useRefetchFromBackgroundWhenConnected(reload);
  useNewDay(reload, { isPossible: isFocused && isOnline });
  return reload;
};
