import { useAuth, useResendEmail, useVerifyUser } from '@korvane/auth';
import { EmailType } from '@korvane/gql';
import { getGraphQlNativeErrorStatusCode } from '@korvane/query';
import { clearReferralCookie, getReferralCode } from '@korvane/sharing';
import { useTranslation } from '@korvane/translations';
import { Toast, useConfirmation } from '@korvane/utils';
import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { VerificationEmail } from '../../../components/account/VerificationEmail';
import { updateFirebaseToken } from '../../../components/push/registration';
import { forgetLink } from '../../../navigation/browser';
import { makeScreen } from '../../../navigation/make-screen';
import { ROUTE } from '../../../navigation/route';
import { reset } from '../../../navigation/service';
import { useNavigation } from '../../../navigation/use-navigation';
import { isUnconfirmedHere } from '../../../store/selectors/tracking';
import { useUserId } from '../../../store/selectors/user';
import { useFetchUser } from '../use-fetch-user';
import { useOwnerQuestion } from '../use-owner-question';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.AUTH.VERIFICATION]: Props;
  }
}

type Props = {
  /** The address of the new account. */
  email?: string;
  /** The parameters of the link in the mail. Each may be missing. */
  user_id?: string | null;
  timestamp?: string | null;
  signature?: string | null;
};

const Verification = ({ email: address, user_id, timestamp, signature }: Props) => {
  const { t } = useTranslation();
  const auth = useAuth();
  const { dispatch, goBack, ifStillHere, isFocused, setParams } = useNavigation();
  const [loading, setLoading] = useState(false);
  // A link could contain any sentence instead of an address.
  const email = address && isUnconfirmedHere(address) ? address : undefined;
  const resend = useResendEmail({ email, emailType: EmailType.VERIFICATION });
  /** What follows the answer to the link. */
  const goOn = useRef(() => {});
  const fetchUser = useFetchUser();
  const memberId = useUserId();
  const { isOwner, question: ownerQuestion } = useOwnerQuestion();
  const leave = ifStillHere(() =>
    auth.isLoggedIn() ? goBack() : dispatch(StackActions.replace(ROUTE.AUTH.LOGIN)),
  );
  const verifyUser = useVerifyUser({
    async onBeforeCompleted(token) {
      // The address is confirmed now. If a later request fails, no further mail would be sent.
      goOn.current = leave;
      // A member who has gone back stays signed in. The new account is confirmed nevertheless.
      if (memberId && !isFocused()) return new Promise(() => {});
      if (!(await isOwner(token))) {
        leave();
        return new Promise(() => {});
      }
      const { me } = await fetchUser({ token });
      updateFirebaseToken();
      return me;
    },
    onCompleted() {
      goOn.current = () => reset(ONBOARDING);
    },
    onError(error) {
      // Without an answer, the link may still be valid, and can be opened again.
      const isRefused = getGraphQlNativeErrorStatusCode(error) === 400;
      Toast.error(isRefused ? { text: t('users_deprecated:verify_user_head') } : undefined);
      // Many open the link again to get to the application. Another mail wouldn't be sent to them.
      if (isRefused) goOn.current = leave;
    },
    getReferralCode,
  });

  const verify = async () => {
    if (!user_id || !timestamp || !signature) return;
    setLoading(true);
    // A reload must not open the link again, because it works only once.
    forgetLink();
    await verifyUser({ payload: { user_id, timestamp: Number(timestamp), signature } });
    clearReferralCookie();
    // The link works only once.
    setParams({ email: address, user_id: null, timestamp: null, signature: null });
    setLoading(false);
    goOn.current();
  };

  const [question, ask] = useConfirmation({
    accept: verify,
    acceptButtonText: t('shared:logout'),
    cancel: goBack,
    title: t('shared:logout'),
  });
  const followLink = useEffectEvent(() => {
    // The member has opened the link of their own account.
    if (memberId === Number(user_id)) return reset(ONBOARDING);
    // Anyone can send a link for an account of their own. A member who doesn't notice the change of
    // account would enter data that the sender can read, so they are asked first.
    if (memberId) ask();
    else verify();
  });
  useEffect(() => {
    if (user_id && timestamp && signature) followLink();
  }, [user_id, timestamp, signature]);

  return (
    <>
      <VerificationEmail
        {...resend}
        // The first text must be followed by the address.
        description={t(
          email ? 'auth:check_email_verification' : 'users_deprecated:verify_email_sub',
        )}
        email={email}
        loading={loading}
        writeUsMessage={t('auth:need_more_help')}
      />
      {question}
      {ownerQuestion}
    </>
  );
};

/** Without a way back, because a member doesn't need the sign-in screens. */
const ONBOARDING = { index: 0, routes: [{ name: ROUTE.ONBOARDING.stack }] };

export const VerificationScreen = makeScreen(Verification);
