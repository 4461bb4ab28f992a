import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';

type Props = { label: string; onPress: () => void; testID: string; children: ReactNode };

/** A profile picture with its title and an edit button. */
export const PictureRow = ({ label, onPress, testID, children }: Props) => {
  const { t } = useTranslation();
  return (
    <View>
      <View style={styles.header}>
        <Typography.Headline color="secondary" size="small">
          {label}
        </Typography.Headline>
        <Button
          aria-label={`${t('shared:edit')}: ${label}`}
          color="link"
          onPress={onPress}
          testID={testID}
          type="plaintext"
        >
          {t('shared:edit')}
        </Button>
      </View>
      <View style={styles.picture}>{children}</View>
    </View>
  );
};

const styles = RStyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  picture: { alignItems: 'center', marginTop: 8 },
});
