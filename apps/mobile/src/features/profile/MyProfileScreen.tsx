import { useMyBaseProfile, useMyProfileSync } from '@korvane/profile';
import { ProfileForm } from '../../components/profile-form/ProfileForm';
import { ErrorFallback } from '../../navigation/ErrorFallback';
import { HeaderLeft, HeaderRight } from '../../navigation/headers';
import { makeScreen } from '../../navigation/make-screen';
import { SettingsButton } from './header/SettingsButton';
import { Profile } from './Profile';

/** The signed-in member's own profile as a tab. It has no back button. */
export const MyProfileScreen = makeScreen(
  function MyProfile() {
    const username = useMyBaseProfile()?.username;
    return (
      <>
        <HeaderLeft />
        {username ? <Profile username={username} /> : <Nameless />}
      </>
    );
  },
  { safeAreaProps: { skip: true } },
);

/** Shown while the username is missing or not loaded yet. The settings stay reachable. */
const Nameless = () => {
  const { isMissing, refetch } = useMyProfileSync();
  return (
    <>
      <HeaderRight>
        <SettingsButton />
      </HeaderRight>
      {isMissing ? <ProfileForm /> : <ErrorFallback onReload={() => void refetch()} />}
    </>
  );
};
