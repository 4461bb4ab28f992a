import { clearActivityTrackers } from '@korvane/activities';
import { useAuth } from '@korvane/auth';
import { useQueryClient } from '@korvane/query';
import { clearReferralCookie } from '@korvane/sharing';
import { Logger } from '@korvane/utils';
import { clearAdTrackers } from '../../components/ads/ad-trackers';
import { AppReview } from '../../components/app-review/app-review';
import { updateFirebaseToken } from '../../components/push/registration';
import { hideToast } from '../../controls/Toast/init-toast';
import { useFetchUser } from './use-fetch-user';
import { useNavigationAfterLogin } from './use-navigation-after-login';

/** Signs in with a new token, opens the next screen, and returns the user. */
export const useOnLogin = () => {
  const auth = useAuth();
  const fetchUser = useFetchUser();
  const queryClient = useQueryClient();
  const navigateAfterLogin = useNavigationAfterLogin();

  return async ({ token }: { token: string }) => {
    // Hides the error message of an earlier attempt.
    hideToast();
    clearReferralCookie();
    clearActivityTrackers();
    clearAdTrackers();
    // Some servers issue the same token for the next session. Signing out first prevents a waiting
    // sign-out from ending the new session.
    if (auth.getToken() === token) auth.logout();
    const { me, onboarding } = await fetchUser({ token });
    // Screens that were opened as a guest load again for this user, unless they already do.
    queryClient
      .refetchQueries('active', (query) => !query.getCurrentResult().loading)
      .catch(Logger.error);
    AppReview.instance().open();
    navigateAfterLogin({ ...me, onboarding });
    updateFirebaseToken();
    return me;
  };
};
