import type { VerifyRegistrationInput } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { Analytics, clearNullishFields, Logger } from '@korvane/utils';
import { AuthStrategy } from './auth-error';
import { VERIFY_REGISTRATION } from './documents/registration';

interface Options {
  /** Signs the new member in and resolves to the user. */
  onBeforeCompleted(token: string): Promise<{ email?: string | null }>;
  onCompleted(): void;
  onError(error: unknown): void;
  getReferralCode(): Promise<string>;
  getPartner?(): string | null | undefined;
  headers?: Record<string, string>;
}

/** Completes a registration with the parameters of the link in the mail. Never rejects. */
export const useVerifyUser = ({ onBeforeCompleted, onCompleted, onError, ...options }: Options) => {
  const queryClient = useQueryClient();

  const register = async (payload: VerifyRegistrationInput) => {
    const { data } = await queryClient.mutate(VERIFY_REGISTRATION, {
      variables: { payload },
      context: { headers: options.headers, outlivesSession: true },
    });
    const token = data?.verifyRegistration?.token;
    if (!token) throw new Error('The confirmation was answered without a token.');
    const { email } = await onBeforeCompleted(token);
    const traits = {
      method: AuthStrategy.LOCAL,
      email,
      partner: options.getPartner?.(),
      referral: await options.getReferralCode(),
    };
    Analytics.log(Analytics.EVENTS.SIGN_UP, clearNullishFields(traits));
    onCompleted();
  };

  return async ({ payload }: { payload: VerifyRegistrationInput }): Promise<void> => {
    try {
      await register(payload);
    } catch (error) {
      // The report must not contain the signature, because it gives access to the account.
      const { user_id, timestamp } = payload;
      Logger.error(error, { user_id, timestamp });
      onError(error);
    }
  };
};
