import type { StyleProp, ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { useBottomSheetControllers } from '../../../controls/BottomSheet/use-bottom-sheet-controllers';
import { useGoToSettings } from '../../../navigation/use-go-to-settings';
import { useRewindBannerHideCount } from '../../../store/selectors/tracking';
import { incrementRewindBannerCloseCount } from '../../../store/tracking-slice';
import { useReviewPeriod } from '../review-period';
import { RewindBanner } from './RewindBanner';
import { RewindBottomSheet } from './RewindBottomSheet';
import { useRewindBannerVisibility } from './use-rewind-banner-visibility';

/** After it was closed this often, the banner isn't shown again. */
const LIMIT = 2;

/** Invites the user to the yearly review on a portfolio's page. */
export const DashboardRewindBanner = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const dispatch = useDispatch();
  const goToSettings = useGoToSettings();
  const rewindRange = useReviewPeriod();
  const hideCount = useRewindBannerHideCount();
  const [isVisible, setVisible] = useRewindBannerVisibility(
    'dashboard-banner-session-key',
    hideCount < LIMIT,
  );
  const [isSheetOpen, openSheet, closeSheet] = useBottomSheetControllers();
  if (!rewindRange) return null;

  const hide = () => {
    setVisible(false);
    if (hideCount >= LIMIT - 1) openSheet();
    dispatch(incrementRewindBannerCloseCount());
  };
  const showSettings = () => {
    goToSettings();
    closeSheet();
  };
  return (
    <>
      <RewindBanner
        isVisible={isVisible}
        onHide={hide}
        rewindRange={rewindRange}
        source="dashboard"
        style={style}
      />
      <RewindBottomSheet close={closeSheet} onActionPress={showSettings} opened={isSheetOpen} />
    </>
  );
};
