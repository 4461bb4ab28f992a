import { CodeScanner, openPermissionSettings } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { Button, px2dp, RStyleSheet, Typography } from '@korvane/ui-kit';
import { type ComponentProps, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { SmartlookSensitive } from '../../../controls/SmartlookSensitive';
import { AimingFrame } from './AimingFrame';

type Props = Omit<ComponentProps<typeof CodeScanner>, 'refused'> & {
  /** Called when the user opens the settings of the device. */
  onSettingsTap?: () => void;
};

const HEIGHT = 600;
/** The maximum part of the window's height, so that the header of the sheet stays visible. */
const MAX_HEIGHT_RATIO = 0.7;

/** Scans a QR code with the camera. Without permission, it explains how to allow the camera. */
export const QRCodeScanner = ({ onSettingsTap, ...props }: Props) => {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const [attempt, setAttempt] = useState(0);
  const goToSettings =
    openPermissionSettings &&
    (() => {
      onSettingsTap?.();
      openPermissionSettings?.();
    });
  return (
    <SmartlookSensitive style={styles.container}>
      <CodeScanner
        // A new key asks for the camera again.
        key={attempt}
        refused={
          <View style={styles.refused}>
            <Typography.Headline align="center" size="medium">
              {t('validations:camera_unavailable')}
            </Typography.Headline>
            {!goToSettings && (
              <Typography align="center" color="secondary" size="medium">
                {t('validations:camera_in_browser')}
              </Typography>
            )}
            <Button
              color="link"
              onPress={goToSettings ?? (() => setAttempt(attempt + 1))}
              size="hero"
              type="plaintext"
            >
              {t(goToSettings ? 'shared:go_to_settings' : 'shared:try_again')}
            </Button>
          </View>
        }
        {...props}
        style={[styles.camera, { height: Math.min(px2dp(HEIGHT), height * MAX_HEIGHT_RATIO) }]}
      >
        <AimingFrame />
      </CodeScanner>
    </SmartlookSensitive>
  );
};

const styles = RStyleSheet.create({
  container: { paddingTop: 8 },
  camera: { borderRadius: 12, overflow: 'hidden', backgroundColor: 'black' },
  refused: { height: 300, alignItems: 'center', justifyContent: 'center', gap: 16 },
});
