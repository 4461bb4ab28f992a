import { useAuthPermission } from '../../components/GuestSheet/use-auth-permission';
import { TabBarButton, type TabBarButtonProps } from './TabBarButton';

/** Opens the user's own profile. Guests see an invitation to sign up instead. */
export const ProfileTabBarButton = ({ onPress, ...props }: TabBarButtonProps) => {
  const openProfile = useAuthPermission(onPress);
  return <TabBarButton {...props} onPress={openProfile} />;
};
