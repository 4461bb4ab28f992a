import { makeLazyComponent } from '../../../navigation/make-lazy-component';
import { useOnSecondDashboardSharing } from './use-on-second-dashboard-sharing';

const LazySheet = makeLazyComponent(async () => {
  const { SharingBottomSheet } = await import('./SharingBottomSheet');
  return SharingBottomSheet;
});

/** Offers once to share the aggregated portfolio after another portfolio was added. */
export const SecondDashboardShareAggregated = () => {
  const { opened, close, handleShare, previews, shareProcessing } = useOnSecondDashboardSharing();
  return (
    previews.length > 0 && (
      <LazySheet
        handleShare={handleShare}
        onClose={close}
        opened={opened}
        previews={previews}
        processing={shareProcessing}
      />
    )
  );
};
