import { useIsMe } from '@korvane/profile';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { useAuthPermission } from '../GuestSheet/use-auth-permission';

/** Returns a function that opens the tab with the user's own profile. */
export const useGoToMyProfile = () => {
  const { navigate } = useNavigation();
  const { stack, MY_PROFILE } = ROUTE.MAIN;
  return useAuthPermission(() => navigate(stack, { screen: MY_PROFILE.stack }));
};

/** Returns a function that opens a profile. The user's own profile opens in its tab. */
export const useGoToProfile = (username: string | null | undefined) => {
  const { push } = useNavigation();
  const isMe = useIsMe(username);
  const goToMyProfile = useGoToMyProfile();
  return () => {
    if (isMe) goToMyProfile();
    else if (username) push(ROUTE.SHARED_ROUTES.PROFILE.PROFILE, { username });
  };
};
