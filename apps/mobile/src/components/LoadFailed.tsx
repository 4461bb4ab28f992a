import { useTranslation } from '@korvane/translations';
import { Button } from '@korvane/ui-kit';
import { useRetryWhenOnline } from '../hooks/use-retry-when-online';
import { SearchFailed } from './search/NoSearchResults';

/*
 * What stands in the place of something that could not be loaded. Each form offers to try again, and
 * does so by itself when the network is back.
 */

type Props = { onRetry: () => void };

/** In the place of a list, or of another part of a screen. */
export const LoadFailed = ({ onRetry }: Props) => {
  useRetryWhenOnline(onRetry);
  return <SearchFailed onRetry={onRetry} />;
};

/** Where a list would go on. */
export const NextPageFailed = ({ onRetry }: Props) => {
  const { t } = useTranslation();
  useRetryWhenOnline(onRetry);
  return (
    <Button color="link" onPress={() => onRetry()} size="large" type="plaintext">
      {t('shared:try_again')}
    </Button>
  );
};
