import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable } from '@korvane/ui-kit';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullScreenModal } from '../../controls/FullScreenModal';
import { SvgContainer } from '../../controls/SvgContainer';
import { TEST_IDS } from '../../test-ids';
import { PushReminderView } from './PushReminderView';
import { getPushReminderPreset } from './presets';
import type { PushReminderConfig } from './push-reminder';

type Props = { config: PushReminderConfig; onClose: () => void };

/** The invitation to allow push messages, as a full-screen dialog. */
export const PushReminderScreen = ({ config, onClose }: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { top, bottom } = useSafeAreaInsets();
  const { animationType = 'slide', source } = config;
  return (
    <FullScreenModal
      animationType={animationType}
      label={t(getPushReminderPreset(source).title)}
      onBack={onClose}
    >
      <View style={[styles.screen, { paddingBottom: bottom }]}>
        <PushReminderView
          header={
            <Touchable
              accessibilityRole="button"
              aria-label={t('shared:close')}
              hitSlop={12}
              onPress={onClose}
              style={styles.close}
              testID={TEST_IDS.PUSH_NOTIFICATIONS_SCREEN.CLOSE_CTA}
            >
              <SvgContainer size={24}>
                <XOutlined />
              </SvgContainer>
            </Touchable>
          }
          onCompleted={onClose}
          onSkip={onClose}
          source={source}
          style={{ paddingTop: top }}
        />
      </View>
    </FullScreenModal>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  screen: { position: 'absolute', inset: 0, backgroundColor: palette.backgroundBody },
  close: { alignSelf: 'flex-end', margin: 16 },
}));
