import { clearActivityTrackers } from '@korvane/activities';
import { useAuth } from '@korvane/auth';
import { useQueryClient } from '@korvane/query';
import { clearReferralCookie } from '@korvane/sharing';
import { Logger } from '@korvane/utils';
import { clearAdTrackers } from '../../components/ads/ad-trackers';
import { AppReview } from '../../components/app-review/app-review';
import { updateFirebaseToken } from '../../components/push/registration';
import { hideToast } from '../../ui-kit/Toast/init-toast';
import { useFetchUser } from './use-fetch-user';
import { useNavigationAfterLogin } from './use-navigation-after-login';

/** Everything between a new token and the first screen; answers with the user. */
export const useOnLogin = () => {
  const auth = useAuth();
  const fetchUser = useFetchUser();
  const queryClient = useQueryClient();
  const navigateAfterLogin = useNavigationAfterLogin();

  return async ({ token }: { token: string }) => {
    // A refused password is no news any more.
    hideToast();
    clearReferralCookie();
    clearActivityTrackers();
    clearAdTrackers();
    // Some servers give the next session the same token. A sign-out that still waits must not end it.
    if (auth.getToken() === token) auth.logout();
    const { me, onboarding } = await fetchUser({ token });
    // Pages that a guest has opened are there still, and know nothing of this person.
    queryClient.refetchQueries('active').catch(Logger.error);
    AppReview.instance().open();
    navigateAfterLogin({ ...me, onboarding });
    updateFirebaseToken();
    return me;
  };
};
