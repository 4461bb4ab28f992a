import { useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { ZINDEX_TOAST_CONTAINER } from '../../../controls/z-index';

export const UploadVeil = () => {
  const { t } = useTranslation();
  return (
    <Animated.View
      aria-live="polite"
      entering={FadeIn}
      exiting={FadeOut}
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, styles.veil]}
    >
      <Typography.Headline size="medium" style={styles.text}>
        {t('camera_roll:uploading')}
      </Typography.Headline>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
    zIndex: ZINDEX_TOAST_CONTAINER - 1,
  },
  text: { color: 'white' },
});
