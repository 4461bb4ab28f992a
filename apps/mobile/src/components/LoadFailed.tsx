import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { useAnnounced } from '../controls/use-announced';
import { useIsOnline } from '../hooks/use-is-online';

/**
 * Shown in place of a list or another part of a screen that could not be loaded, with a button to
 * try again.
 */
export const LoadFailed = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation();
  const reason = t(useIsOnline() ? 'validations:standard_error' : 'errors:offline');
  useAnnounced(reason);
  return (
    <View style={styles.block}>
      <Typography color="secondary" style={styles.reason}>
        {reason}
      </Typography>
      <Button onPress={() => onRetry()} size="large">
        {t('shared:try_again')}
      </Button>
    </View>
  );
};

const styles = RStyleSheet.create({
  block: { alignItems: 'center', gap: 16, paddingTop: 30 },
  reason: { maxWidth: '100%', textAlign: 'center' },
});
