import type { EmailType } from '@korvane/gql';
import { useMutation } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { useEffect, useState } from 'react';
import { RESEND_EMAIL } from './documents/credentials';

const RESEND_DELAY_MS = 30_000;

/** Sends an account mail again, at most every 30 seconds. */
export const useResendEmail = ({ email, emailType }: { email?: string; emailType: EmailType }) => {
  const { t } = useTranslation();
  const [isLocked, setIsLocked] = useState(false);
  const [resend, { loading }] = useMutation(RESEND_EMAIL, {
    onCompleted: () => Toast.success({ text: t('auth:email_resent') }),
    onError: () => Toast.error(),
  });

  useEffect(() => {
    if (!isLocked) return;
    const timer = setTimeout(() => setIsLocked(false), RESEND_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isLocked]);

  const handleResendEmail = () => {
    if (!email) return;
    setIsLocked(true);
    resend({ variables: { payload: { email, email_type: emailType } } });
  };

  return { isResendDisabled: isLocked || !email || loading, handleResendEmail };
};
