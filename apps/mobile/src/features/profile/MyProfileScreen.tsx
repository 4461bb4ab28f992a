import { useMyBaseProfile, useMyProfileSync } from '@korvane/profile';
import { ProfileForm } from '../../components/profile-form/ProfileForm';
import { ErrorFallback } from '../../navigation/ErrorFallback';
import { HeaderLeft, HeaderRight } from '../../navigation/headers';
import { makeScreen } from '../../navigation/make-screen';
import { SettingsButton } from './header/SettingsButton';
import { Profile } from './Profile';

/** One's own profile as a tab of its own; there is no way back from it. */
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

/** For whoever has never chosen a name, or hasn't been told of it yet. The settings are theirs, too. */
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
