import { getUserSelector } from '@korvane/auth';
import { useSelector } from 'react-redux';
import { ForgotPasswordView } from '../../../components/account/ForgotPasswordView';
import { makeScreen } from '../../../navigation/make-screen';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { useLogOut } from '../use-log-out';

/** Signs the member out, because they will sign in again with the new password. */
const ForgotPassword = () => {
  const email = useSelector(getUserSelector)?.email ?? '';
  const { ifStillHere } = useNavigation();
  const { stack, LOGIN, INSTRUCTION } = ROUTE.AUTH;
  const logOut = useLogOut({
    index: 1,
    routes: [
      { name: stack, params: { screen: LOGIN } },
      { name: stack, params: { screen: INSTRUCTION, params: { email } } },
    ],
  });
  return <ForgotPasswordView disabled email={email} onCompleted={ifStillHere(logOut)} />;
};

export const ForgotPasswordScreen = makeScreen(ForgotPassword);
