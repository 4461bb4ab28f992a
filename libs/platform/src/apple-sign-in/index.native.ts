import {
  AppleAuthenticationCredentialState as CredentialState,
  getCredentialStateAsync,
  AppleAuthenticationScope as Scope,
  signInAsync,
} from 'expo-apple-authentication';
import { createSignIn, type SignIn } from '../provider-sign-in';

const signInWithStandIn = createSignIn({});

/** Uses the system's own dialog. Apple sends the user's names only at the first sign-in. */
export const signInWithApple: SignIn = async (options) => {
  if (options.standIn) return signInWithStandIn(options);
  const credential = await signInAsync({
    requestedScopes: [Scope.EMAIL, Scope.FULL_NAME],
  }).catch(ignoreCancelling);
  if (!credential?.identityToken) return undefined;
  const { fullName, identityToken, user } = credential;
  if ((await getCredentialStateAsync(user)) !== CredentialState.AUTHORIZED) return undefined;
  return {
    access_token: identityToken,
    id_token: identityToken,
    first_name: fullName?.givenName || undefined,
    last_name: fullName?.familyName || undefined,
  };
};

const ignoreCancelling = (error: { code?: string }) => {
  if (error.code !== 'ERR_REQUEST_CANCELED') throw error;
};
