import type { ComponentProps, ComponentType } from 'react';
import type { SharingBottomSheet } from './SharingBottomSheet';
import { useOnSecondDashboardSharing } from './use-on-second-dashboard-sharing';

/** Offers once to share all portfolios as one, after a further one has come. */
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

/** Its code runs when there is something to offer. */
const LazySheet = (props: ComponentProps<typeof SharingBottomSheet>) => {
  const Sheet: ComponentType<typeof props> = require('./SharingBottomSheet').SharingBottomSheet;
  return <Sheet {...props} />;
};
