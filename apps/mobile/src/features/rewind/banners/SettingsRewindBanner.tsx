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
      style={style}
    />
  );
};
