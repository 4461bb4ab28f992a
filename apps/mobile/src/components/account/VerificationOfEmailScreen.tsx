import { useIsLoggedIn, useResendEmail, useVerifyEmailChange } from '@korvane/auth';
import { EmailType } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { forgetLink } from '../../navigation/browser';
import { makeScreen } from '../../navigation/make-screen';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { VerificationEmail } from './VerificationEmail';

declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SETTINGS.EMAIL_VERIFICATION]: Props;
  }
}

/** The parameters of the link in the email. `email` is the new address. */
type Props = { email?: string; user_id?: string; timestamp?: string; signature?: string };

const VerificationOfEmail = ({ email, user_id, timestamp, signature }: Props) => {
  const { t } = useTranslation();
  const { dispatch, ifStillHere } = useNavigation();
  const next = useIsLoggedIn() ? ROUTE.SETTINGS.PERSONAL_INFORMATION : ROUTE.AUTH.LOGIN;
  const resend = useResendEmail({ email, emailType: EmailType.VERIFY_NEW_EMAIL });
  const { verifyEmailChange, loading } = useVerifyEmailChange({
    onCompleted: ifStillHere(() => dispatch(StackActions.replace(next))),
  });

  const verify = useEffectEvent(verifyEmailChange);
  useEffect(() => {
    if (!user_id || !timestamp || !signature || !email) return;
    // Prevents a second use of the link when the page is reloaded, which would fail.
    forgetLink();
    verify({ user_id: Number(user_id), timestamp: Number(timestamp), signature, email });
  }, [user_id, timestamp, signature, email]);

  return (
    <VerificationEmail
      {...resend}
      description={t('auth:check_email_verification')}
      email={email}
      loading={loading}
      writeUsMessage={t('auth:need_more_help')}
    />
  );
};

export const VerificationOfEmailScreen = makeScreen(VerificationOfEmail);
