import { GET_USER_EMAIL, getUserSelector } from '@korvane/auth';
import { useQuery } from '@korvane/query';
import { useSelector } from 'react-redux';
import { ForgotPasswordView } from '../../../components/account/ForgotPasswordView';
import { makeScreen } from '../../../navigation/make-screen';
import { ROUTE } from '../../../navigation/route';
import { ScreenFailed } from '../../../navigation/ScreenFailed';
import { useNavigation } from '../../../navigation/use-navigation';
import { useLogOut } from '../use-log-out';

/**
 * Signs the member out, because they will sign in again with the new password. Asks for the address
 * before: another device may have changed it, and the API accepts an old one without sending a mail.
 */
const ForgotPassword = () => {
  const known = useSelector(getUserSelector)?.email;
  const { data, error, loading, refetch } = useQuery(GET_USER_EMAIL);
  const email = data?.me?.email ?? known ?? '';
  const { ifStillHere } = useNavigation();
  const { stack, LOGIN, INSTRUCTION } = ROUTE.AUTH;
  const logOut = useLogOut({
    index: 1,
    routes: [
      { name: stack, params: { screen: LOGIN } },
      { name: stack, params: { screen: INSTRUCTION, params: { email } } },
    ],
  });
  if (error) return <ScreenFailed onRetry={() => void refetch()} />;
  return (
    <ForgotPasswordView
      key={email}
      disabled
      email={email}
      isLoading={loading}
      onCompleted={ifStillHere(logOut)}
    />
  );
};

export const ForgotPasswordScreen = makeScreen(ForgotPassword);
