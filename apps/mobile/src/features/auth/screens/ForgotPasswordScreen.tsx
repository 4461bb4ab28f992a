import { makeScreen } from '../../../navigation/make-screen';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { ForgotPasswordView } from '../parts/ForgotPasswordView';

const { AUTH } = ROUTE;

const ForgotPassword = () => {
  const { isFocused, navigate } = useNavigation();
  return (
    <ForgotPasswordView
      onCompleted={(email) => {
        // Whoever has left may be typing something else.
        if (isFocused()) navigate(AUTH.stack, { screen: AUTH.INSTRUCTION, params: { email } });
      }}
    />
  );
};

export const ForgotPasswordScreen = makeScreen(ForgotPassword);
