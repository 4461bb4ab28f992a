import type { SocialLoginInput } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { Analytics, clearNullishFields } from '@korvane/utils';
import { SOCIAL_LOGIN } from './documents/social-login';

type Headers = Record<string, string>;

interface SocialLogin {
  provider: string;
  payload: SocialLoginInput;
  referralcode: string;
  headers?: Headers;
}

type SocialSession = { key: string; isNewUser: boolean; strategy: string };

/** Exchanges the provider's data for a token of the API. */
export const useSocialLoginMutation = () => {
  const queryClient = useQueryClient();

  return async ({ provider, payload, referralcode, headers }: SocialLogin) => {
    const { data } = await queryClient.mutate(SOCIAL_LOGIN, {
      variables: { provider, payload },
      context: { headers: { ...headers, referralcode } },
    });
    if (!data?.socialLogin) throw new Error('The sign-in was answered without a token.');
    const { key, is_new_user: isNewUser } = data.socialLogin;
    return { key, isNewUser, strategy: provider } satisfies SocialSession;
  };
};

/**
 * Opens the provider's sign-in and sends its result. Resolves to undefined when the user cancels.
 */
export type ProviderSignIn = (
  send: (provider: string, payload: SocialLoginInput) => Promise<SocialSession>,
) => Promise<SocialSession | undefined>;

interface FlowOptions<Provider extends string> {
  providers: Record<Provider, ProviderSignIn | null>;
  /** Opens the session with the new token and resolves to its user. */
  onSuccess(session: {
    provider: Provider;
    isNewUser: boolean;
    token: string;
  }): Promise<{ email?: string | null }>;
  onError?(failure: unknown, provider: Provider): void;
  getReferralCode(): Promise<string>;
  headers?: Headers;
}

/** The user has cancelled the sign-in. */
export class NotSignedIn extends Error {
  override message = 'could not login';
}

/** The whole sign-in through a provider, starting when its button is pressed. */
export const useSocialLoginFlow = <Provider extends string>({
  providers,
  onSuccess,
  onError,
  getReferralCode,
  headers,
}: FlowOptions<Provider>) => {
  const queryClient = useQueryClient();
  const socialLogin = useSocialLoginMutation();

  const enter = async (provider: Provider, signIn: ProviderSignIn) => {
    const inSession = queryClient.bindToSession();
    const referral = await getReferralCode();
    const session = await signIn(async (name, payload) => {
      // The provider's page may stay open while another member signs in.
      await inSession(Promise.resolve());
      return socialLogin({ provider: name, payload, referralcode: referral, headers });
    });
    if (!session) throw new NotSignedIn();
    const { key: token, isNewUser } = session;
    const { email } = await onSuccess({ provider, isNewUser, token });
    const { SIGN_UP, LOGIN } = Analytics.EVENTS;
    Analytics.log(
      isNewUser ? SIGN_UP : LOGIN,
      clearNullishFields({ method: provider, email, referral }),
    );
  };

  return async (provider: Provider): Promise<void> => {
    const signIn = providers[provider];
    if (!signIn) return;
    try {
      await enter(provider, signIn);
    } catch (failure) {
      if (!onError) throw failure;
      onError(failure, provider);
    }
  };
};
