/*
 * Shows a card about disabled push messages, with a button that leads to the settings and another
 * that hides the card. `usePushNotificationsReminder` supplies both the state and the actions, so
 * the card itself remembers nothing. It disappears as soon as the hook reports that messages are
 * enabled or the card is hidden.
 */
import { useTranslation } from '@korvane/translations';
import { Button, createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { BellOutlined } from '@korvane/ui-kit/icons/BellOutlined';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import { View } from 'react-native';
import { SvgContainer } from '../../controls/SvgContainer';
import { usePushNotificationsReminder } from './use-phone-push-settings';

/** Warns that push messages are disabled on this phone. The member can enable them or hide this. */
export const ActivatedWarning = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { enabled, hidden, hide, openSettings } = usePushNotificationsReminder();
  // Stands after all hooks, so their order is the same whether or not the card is shown.
  if (enabled || hidden) return null;
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Typography style={styles.title} weight="bold">
          {t('notifications:push_warning_title')}
        </Typography>
        <Touchable
          accessibilityLabel={t('shared:close')}
          accessibilityRole="button"
          activeOpacity={1}
          hitSlop={12}
          onPress={hide}
        >
          <SvgContainer>
            <XOutlined />
          </SvgContainer>
        </Touchable>
      </View>
      <Typography size="medium">{t('notifications:push_warning_description')}</Typography>
      <Button
        block
        iconStart={<BellOutlined />}
        onPress={openSettings}
        size="large"
        style={styles.button}
      >
        {t('notifications:push_warning_button')}
      </Button>
    </View>
  );
};

/**
 * The title may shrink, so a long translation wraps instead of pushing the close button out of the
 * card. Margin and padding add up to 32 on each side, which leaves 296 for the text on a screen
 * 360 wide.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  card: {
    marginBottom: 32,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: palette.notificationsActivatedWarning,
  },
  heading: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 12 },
  title: { flexShrink: 1 },
  button: { marginTop: 16 },
}));
