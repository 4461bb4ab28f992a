/*
 * Shows a message about photo access beside a button that opens the permission settings.
 */
import { openPermissionSettings } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';

/** Links to the settings in which the user can allow access to more photos. */
export const AccessRequest = () => {
  const { t } = useTranslation();
  // `openPermissionSettings` may be undefined, and then only the message is shown. `void` discards
  // the result of the call, so nothing here waits for the settings or reacts to them.
  return (
    <View style={styles.row}>
      <Typography.Headline color="secondary" size="small" style={styles.text} weight="regular">
        {t('camera_roll:access_message')}
      </Typography.Headline>
      {openPermissionSettings && (
        <Button onPress={() => void openPermissionSettings?.()} type="outlined">
          {t('camera_roll:settings')}
        </Button>
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    marginBottom: 16,
  },
  text: { width: 200 },
});
