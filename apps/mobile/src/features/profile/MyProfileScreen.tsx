import { useMyBaseProfile } from '@korvane/profile';
import { ErrorFallback } from '../../navigation/ErrorFallback';
import { HeaderLeft } from '../../navigation/headers';
import { makeScreen } from '../../navigation/make-screen';
import { Profile } from './Profile';

/** One's own profile as a tab of its own; there is no way back from it. */
export const MyProfileScreen = makeScreen(
  function MyProfile() {
    const username = useMyBaseProfile()?.username;
    if (!username) return <ErrorFallback />;
    return (
      <>
        <HeaderLeft />
        <Profile username={username} />
      </>
    );
  },
  { safeAreaProps: { skip: true } },
);
