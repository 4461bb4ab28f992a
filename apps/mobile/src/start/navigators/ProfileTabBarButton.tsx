import { useAuthPermission } from '../../components/GuestSheet/use-auth-permission';
import { TabBarButton, type TabBarButtonProps } from './TabBarButton';

/** One's own profile: guests are offered to sign up instead. */
export const ProfileTabBarButton = ({ onPress, ...props }: TabBarButtonProps) => {
  const openProfile = useAuthPermission(onPress);
  return <TabBarButton {...props} onPress={openProfile} />;
};
