import { useTranslation } from '@korvane/translations';
import { Button, browserStyle, createDynamicStyles, Typography, useTheme } from '@korvane/ui-kit';
import { type ReactNode, useEffect } from 'react';
import { Image, type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '../../test-ids';
import type { PushActivationSource } from './activation-source';
import { getPushReminderPreset } from './presets';
import { PushReminder } from './push-reminder';
import { register } from './registration';

type Props = {
  source?: PushActivationSource;
  /** Shown above the picture. */
  header?: ReactNode;
  /** Style of the area with the picture. */
  style?: StyleProp<ViewStyle>;
  /** Called when the user has answered the system's dialog, or if there is none. */
  onCompleted?: () => void;
  onSkip: () => void;
};

/** Explains the benefits of push messages before the system asks for permission. */
export const PushReminderView = ({ source, header, style, onCompleted, onSkip }: Props) => {
  const { t } = useTranslation();
  const { images } = useTheme();
  const styles = useStyles();
  const preset = getPushReminderPreset(source);
  useEffect(() => PushReminder.instance().disable(), []);

  return (
    <View style={styles.page} testID={TEST_IDS.PUSH_NOTIFICATIONS_SCREEN.SCREEN_NAME}>
      <View style={[styles.area, style]}>
        {header}
        <Image
          accessible={false}
          resizeMode="contain"
          source={images.notifications[preset.imageSource]}
          style={styles.picture}
        />
      </View>
      <View style={styles.words}>
        <View style={styles.text}>
          <Typography.Headline align="center" headingLevel={1} size="large" style={BALANCED}>
            {t(preset.title)}
          </Typography.Headline>
          <Typography align="center" style={BALANCED}>
            {t(preset.description)}
          </Typography>
        </View>
        <View style={styles.answers}>
          <Button
            block
            onPress={() => {
              if (source) register({ source, onCompleted });
            }}
            size="large"
            testID={TEST_IDS.PUSH_NOTIFICATIONS_SCREEN.ALLOW_BUTTON}
          >
            {t(preset.buttonText)}
          </Button>
          <Button
            block
            color="secondary"
            onPress={onSkip}
            size="large"
            testID={TEST_IDS.PUSH_NOTIFICATIONS_SCREEN.MAYBE_LATER_BUTTON}
            type="text"
          >
            {t('notifications:push_later')}
          </Button>
        </View>
      </View>
    </View>
  );
};

/** In browsers, prevents a last line with a single word. */
const BALANCED = browserStyle({ textWrap: 'balance' });

const useStyles = createDynamicStyles(({ palette }) => ({
  page: { flex: 1 },
  area: { flex: 1, backgroundColor: palette.notificationsPushReminder },
  picture: { flex: 1, width: '100%', height: 'auto' },
  // A minimum, because the user may have chosen a larger font.
  words: { minHeight: '30%', gap: 16, padding: 16, paddingTop: 24 },
  text: { flexGrow: 1, gap: 8 },
  answers: { gap: 4 },
}));
