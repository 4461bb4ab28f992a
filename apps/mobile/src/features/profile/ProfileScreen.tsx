import { makeScreen } from '../../navigation/make-screen';
import { Profile } from './Profile';

/** Somebody's page. */
export const ProfileScreen = makeScreen(Profile, { safeAreaProps: { skip: true } });
