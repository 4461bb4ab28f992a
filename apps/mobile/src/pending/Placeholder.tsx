import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';

type Props = {
  /** Names what will stand here. */
  titleKey: string;
  /** The way out, where the bars around the screen don't offer one. */
  action?: { labelKey: string; onPress: () => void; loading?: boolean; testID?: string };
};

/** Stands where a screen isn't built yet. */
export const Placeholder = ({ titleKey, action }: Props) => {
  const { t } = useTranslation();
  return (
    <View style={styles.page}>
      <View style={styles.words}>
        <Typography.Headline role="heading" align="center">
          {t(titleKey)}
        </Typography.Headline>
        <Typography color="secondary" align="center">
          {t('shared:coming_soon')}
        </Typography>
      </View>
      {action && (
        <Button
          block
          loading={action.loading}
          onPress={action.onPress}
          size="hero"
          testID={action.testID}
        >
          {t(action.labelKey)}
        </Button>
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  page: { flex: 1, padding: 24 },
  words: { flex: 1, justifyContent: 'center', gap: 8 },
});
