import { useTranslation } from '@korvane/translations';
import { Button } from '@korvane/ui-kit';
import { useRetryWhenOnline } from '../../hooks/use-retry-when-online';
import { SearchFailed } from '../search/NoSearchResults';

type Props = { onRetry: () => void };

/** Stands where there would be posts. */
export const PostsFailed = ({ onRetry }: Props) => {
  useRetryWhenOnline(onRetry);
  return <SearchFailed onRetry={onRetry} />;
};

/** Stands where the list would go on. */
export const NextPageFailed = ({ onRetry }: Props) => {
  const { t } = useTranslation();
  useRetryWhenOnline(onRetry);
  return (
    <Button color="link" onPress={() => onRetry()} size="large" type="plaintext">
      {t('shared:try_again')}
    </Button>
  );
};
