import { useResendEmail } from '@korvane/auth';
import { EmailType } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { VerificationEmail } from '../../../components/account/VerificationEmail';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.AUTH.INSTRUCTION]: { email?: string };
  }
}

/** Shown after the user has asked for a new password. */
const Instruction = ({ email }: { email?: string }) => {
  const { t } = useTranslation();
  const resend = useResendEmail({ email, emailType: EmailType.RESET_PASSWORD });
  return (
    <VerificationEmail
      {...resend}
      description={t('auth:check_email_instruction')}
      writeUsMessage={t('auth:need_more_help')}
    />
  );
};

export const InstructionScreen = makeScreen(Instruction);
