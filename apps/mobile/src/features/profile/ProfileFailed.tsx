import { useTranslation } from '@korvane/translations';
import { useIsOnline } from '../../hooks/use-is-online';
import { useRetryWhenOnline } from '../../hooks/use-retry-when-online';
import { ErrorFallback } from '../../navigation/ErrorFallback';
import { Page } from '../../ui-kit/Page';

/** There may well be such a profile: nobody has answered. */
export const ProfileFailed = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation();
  const isOnline = useIsOnline();
  useRetryWhenOnline(onRetry);
  return (
    <Page>
      <ErrorFallback onReload={onRetry} text={isOnline ? undefined : t('errors:offline')} />
    </Page>
  );
};
