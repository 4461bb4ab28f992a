import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { useRetryWhenOnline } from '../hooks/use-retry-when-online';
import { SearchFailed } from './search/NoSearchResults';

/*
 * Shown in place of something that could not be loaded. Both components offer to try again, and do
 * so by themselves when the network is back.
 */

type Props = { onRetry: () => void };

/** For a list or another part of a screen. */
export const LoadFailed = ({ onRetry }: Props) => {
  useRetryWhenOnline(onRetry);
  return <SearchFailed onRetry={onRetry} />;
};

/** For the next page of a list. */
export const NextPageFailed = ({ onRetry }: Props) => {
  const { t } = useTranslation();
  useRetryWhenOnline(onRetry);
  return (
    <Button
      color="link"
      onPress={() => onRetry()}
      size="large"
      style={styles.next}
      type="plaintext"
    >
      {t('shared:try_again')}
    </Button>
  );
};

const styles = RStyleSheet.create({ next: { padding: 12 } });
