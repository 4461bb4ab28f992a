import { LoginScreen } from '../features/auth/LoginScreen';
import { makeScreen } from '../navigation/make-screen';
import { makeStack } from '../navigation/make-stack';
import { NativeStack } from '../navigation/NativeStack';
import { ROUTE } from '../navigation/route';
import { placeholdersFor } from './PlaceholderScreen';

const { LOGIN, ...OTHERS } = ROUTE.AUTH;

const screens = [
  {
    name: LOGIN,
    component: makeScreen(LoginScreen, { safeAreaProps: { skip: true } }),
    options: { headerShown: false },
  },
  ...placeholdersFor(OTHERS, 'auth:create_account'),
];

/** It opens with the sign-in until there is a welcome. */
export const AuthStack = makeStack(function Auth() {
  return <NativeStack screens={screens} />;
});
