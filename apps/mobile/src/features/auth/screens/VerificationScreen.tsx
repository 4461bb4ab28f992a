import { useResendEmail, useVerifyUser } from '@korvane/auth';
import { EmailType } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { makeScreen } from '../../../navigation/make-screen';
import { ROUTE } from '../../../navigation/route';
import { reset } from '../../../navigation/service';
import { useNavigation } from '../../../navigation/use-navigation';
import { updateFirebaseToken } from '../../../pending/push';
import { clearReferralCookie, getReferralCode } from '../../../pending/referral';
import { VerificationEmail } from '../parts/VerificationEmail';
import { useFetchUser } from '../use-fetch-user';

type Props = {
  /** That of the new account. */
  email?: string;
  /** What the link in the mail carries; each may be missing. */
  user_id?: string | null;
  timestamp?: string | null;
  signature?: string | null;
};

const Verification = ({ email, user_id, timestamp, signature }: Props) => {
  const { t } = useTranslation();
  const { setParams } = useNavigation();
  const [loading, setLoading] = useState(false);
  const resend = useResendEmail({ email, emailType: EmailType.VERIFICATION });
  const isMember = useRef(false);
  const fetchUser = useFetchUser();
  const verifyUser = useVerifyUser({
    async onBeforeCompleted(token) {
      const { me } = await fetchUser({ token });
      await updateFirebaseToken();
      return me;
    },
    onCompleted() {
      isMember.current = true;
    },
    onError: () => Toast.error({ text: t('users_deprecated:verify_user_head') }),
    getReferralCode,
  });

  const verify = useEffectEvent(async (payload: Parameters<typeof verifyUser>[0]['payload']) => {
    setLoading(true);
    await verifyUser({ payload });
    clearReferralCookie();
    // The link has served.
    setParams({ email, user_id: null, timestamp: null, signature: null });
    setLoading(false);
    if (isMember.current) reset(ONBOARDING);
  });
  useEffect(() => {
    if (!user_id || !timestamp || !signature) return;
    verify({ user_id, timestamp: Number(timestamp), signature });
  }, [user_id, timestamp, signature]);

  return (
    <VerificationEmail
      {...resend}
      // Its sentence ends with the address, which a link need not carry.
      description={t(email ? 'auth:check_email_verification' : 'users_deprecated:verify_email_sub')}
      email={email}
      loading={loading}
      writeUsMessage={t('auth:help')}
    />
  );
};

/** The only way is on: a member has no need of the sign-in. */
const ONBOARDING = {
  index: 0,
  routes: [{ name: ROUTE.ONBOARDING.stack, params: { screen: ROUTE.ONBOARDING.INTERESTS } }],
};

export const VerificationScreen = makeScreen(Verification);
