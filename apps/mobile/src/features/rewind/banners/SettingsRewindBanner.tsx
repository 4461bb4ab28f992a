import { RStyleSheet } from '@korvane/ui-kit';
import type { StyleProp, ViewStyle } from 'react-native';
import { useReviewPeriod } from '../review-period';
import { RewindBanner } from './RewindBanner';
import { useRewindBannerVisibility } from './use-rewind-banner-visibility';

/** Opens the yearly review from the settings, as long as it is available. */
export const SettingsRewindBanner = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const [isVisible, setVisible] = useRewindBannerVisibility('settings-banner-session-key');
  return (
    <RewindBanner
      isVisible={isVisible}
      onHide={() => setVisible(false)}
      rewindRange={useReviewPeriod()}
      source="settings"
      style={[styles.banner, style]}
    />
  );
};

// The top of the page would cut off the focus outline of the banner.
const styles = RStyleSheet.create({ banner: { marginTop: 4 } });
