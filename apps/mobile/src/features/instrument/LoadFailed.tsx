import { useTranslation } from '@korvane/translations';
import { useIsOnline } from '../../hooks/use-is-online';
import { ErrorFallback } from '../../navigation/ErrorFallback';
import { useRetryWhenOnline } from './use-retry-when-online';

/** Stands in the page's place when nothing is known of the instrument. */
export const LoadFailed = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation();
  const isOnline = useIsOnline();
  useRetryWhenOnline(onRetry);
  return <ErrorFallback onReload={onRetry} text={isOnline ? undefined : t('errors:offline')} />;
};
