import { useTranslation } from '@korvane/translations';
import { useIsOnline } from '../../hooks/use-is-online';
import { useRetryWhenOnline } from '../../hooks/use-retry-when-online';
import { ErrorFallback } from '../../navigation/ErrorFallback';

/** Stands in the page's place when nothing is known of the instrument. */
export const LoadFailed = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation();
  const isOnline = useIsOnline();
  useRetryWhenOnline(onRetry);
  return <ErrorFallback onReload={onRetry} text={isOnline ? undefined : t('errors:offline')} />;
};
