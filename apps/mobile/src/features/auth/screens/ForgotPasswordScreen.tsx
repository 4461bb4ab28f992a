import { ForgotPasswordView } from '../../../components/account/ForgotPasswordView';
import { makeScreen } from '../../../navigation/make-screen';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';

const { AUTH } = ROUTE;

const ForgotPassword = () => {
  const { ifStillHere, navigate } = useNavigation();
  return (
    <ForgotPasswordView
      onCompleted={ifStillHere((email) =>
        navigate(AUTH.stack, { screen: AUTH.INSTRUCTION, params: { email } }),
      )}
    />
  );
};

export const ForgotPasswordScreen = makeScreen(ForgotPassword);
