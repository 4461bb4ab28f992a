import { makeScreen } from '../../navigation/make-screen';
import { Profile } from './Profile';

export const ProfileScreen = makeScreen(Profile, { safeAreaProps: { skip: true } });
