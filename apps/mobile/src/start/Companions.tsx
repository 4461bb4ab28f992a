import { IS_WEB } from '@korvane/platform';
import { useQueryClientCache } from '@korvane/query';
import { useFetchLocation } from '@korvane/settings';
import { adSession } from '../components/ads/ad-trackers';
import { AppReviewContainer } from '../components/app-review/AppReviewContainer';
import { ImageCropperContainer } from '../components/image-cropper/ImageCropperContainer';
import { PushReminderContainer } from '../components/push/PushReminderContainer';
import { usePushRegistration } from '../components/push/registration';
import { ShareSheetContainer } from '../components/share/ShareSheetContainer';
import { useSignInElsewhere } from '../features/auth/use-sign-in-elsewhere';
import { useSentPosts } from '../features/composer/use-sent-posts';
import { PlaidLinkContainer } from '../features/portfolio-import/plaid/PlaidLinkContainer';
import { useAppStateChange } from '../hooks/use-app-state-change';
import { EVERY_RETURN, useForegroundTransition } from '../hooks/use-foreground-transition';
import { useNetworkNotice } from '../hooks/use-network-notice';
import { useStorageNotice } from '../hooks/use-storage-notice';
import { setLocation, type UserLocation } from '../store/helpers-slice';
import { services } from '../store/services';
import { useTrackOpenApp } from './app-opens';
import { useScreenshotTracking } from './usage-events/view-tracking';
import { useGrownWindow } from './use-grown-window';

/** Services and dialogs that run beside all screens. */
export const Companions = () => {
  const cache = useQueryClientCache();
  useTrackOpenApp();
  useFetchLocation({
    onCompleted({ location }) {
      // The server doesn't know every location.
      if (!location?.country || !location.currency) return;
      services.store.dispatch(setLocation(location as UserLocation));
    },
  });
  useForegroundTransition(() => adSession.new(), EVERY_RETURN);
  // Frees memory, because phones close large applications in the background.
  useAppStateChange((state) => {
    if (state === 'background') cache.freeMemory();
  });
  useScreenshotTracking();
  useNetworkNotice();
  useStorageNotice();
  useSignInElsewhere();
  useSentPosts();
  usePushRegistration();
  useGrownWindow();

  return (
    <>
      <AppReviewContainer />
      <PushReminderContainer />
      <PlaidLinkContainer />
      <ImageCropperContainer />
      {IS_WEB && <ShareSheetContainer />}
    </>
  );
};
