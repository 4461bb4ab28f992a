import { useIsMe } from '@korvane/profile';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { useAuthPermission } from '../GuestSheet/use-auth-permission';

/** Gives a function that leads to the tab with one's own profile. */
export const useGoToMyProfile = () => {
  const { navigate } = useNavigation();
  const { stack, MY_PROFILE } = ROUTE.MAIN;
  return useAuthPermission(() => navigate(stack, { screen: MY_PROFILE.stack }));
};

/** Gives a function that shows somebody above the present screen, and oneself in one's own tab. */
export const useGoToProfile = (username: string | null | undefined) => {
  const { push } = useNavigation();
  const isMe = useIsMe(username);
  const goToMyProfile = useGoToMyProfile();
  return () => {
    if (isMe) goToMyProfile();
    else if (username) push(ROUTE.SHARED_ROUTES.PROFILE.PROFILE, { username });
  };
};
