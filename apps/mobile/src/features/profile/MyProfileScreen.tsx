import { useMyBaseProfile, useMyProfileSync } from '@korvane/profile';
import { ProfileForm } from '../../components/profile-form/ProfileForm';
import { HeaderLeft, HeaderRight } from '../../navigation/headers';
import { makeScreen } from '../../navigation/make-screen';
import { ScreenFailed } from '../../navigation/ScreenFailed';
import { HeaderControls } from './header/HeaderControls';
import { Profile } from './Profile';
import { ProfileSkeleton } from './ProfileSkeleton';

/**
 * The settings are always reachable, because members also sign out there without a network. The
 * loaded profile sets the same component, so that a press in that moment isn't lost.
 */
const CONTROLS = <HeaderControls />;

/** The signed-in member's own profile as a tab. It has no back button. */
export const MyProfileScreen = makeScreen(
  function MyProfile() {
    const username = useMyBaseProfile()?.username;
    return (
      <>
        <HeaderLeft />
        <HeaderRight>{CONTROLS}</HeaderRight>
        {username ? <Profile username={username} /> : <Nameless />}
      </>
    );
  },
  { safeAreaProps: { skip: true } },
);

/** Shown while the username is missing or not loaded yet. */
const Nameless = () => {
  const { isMissing, loading, refetch } = useMyProfileSync();
  if (isMissing) return <ProfileForm />;
  return loading ? <ProfileSkeleton /> : <ScreenFailed onRetry={() => void refetch()} />;
};
