import { useTranslation } from '@korvane/translations';
import { useIsOnline } from '../hooks/use-is-online';
import { useRetryWhenOnline } from '../hooks/use-retry-when-online';
import { ErrorFallback } from './ErrorFallback';

/**
 * In the place of all that a screen shows, if it could not be loaded. It offers to try again, and does
 * so by itself when the network is back.
 */
export const ScreenFailed = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation();
  const isOnline = useIsOnline();
  useRetryWhenOnline(onRetry);
  return <ErrorFallback onReload={onRetry} text={isOnline ? undefined : t('errors:offline')} />;
};
