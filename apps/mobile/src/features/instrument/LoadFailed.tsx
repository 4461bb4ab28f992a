import { useTranslation } from '@korvane/translations';
import { SearchFailed } from '../../components/search/NoSearchResults';
import { useIsOnline } from '../../hooks/use-is-online';
import { useRetryWhenOnline } from '../../hooks/use-retry-when-online';
import { ErrorFallback } from '../../navigation/ErrorFallback';

type Props = {
  /** Name and price are there all the same. */
  isPart: boolean;
  onRetry: () => void;
};

/** Stands in the place of what could not be loaded. */
export const LoadFailed = ({ isPart, onRetry }: Props) => {
  const { t } = useTranslation();
  const isOnline = useIsOnline();
  useRetryWhenOnline(onRetry);
  if (isPart) return <SearchFailed onRetry={onRetry} />;
  return <ErrorFallback onReload={onRetry} text={isOnline ? undefined : t('errors:offline')} />;
};
