import type { ProviderSignIn } from '@korvane/auth';
import {
  APPLICATION_ID,
  IS_IOS,
  IS_MAC,
  type SignIn,
  signInWithApple,
  signInWithFacebook,
  signInWithGoogle,
} from '@korvane/platform';
import {
  FACEBOOK_APP_ID,
  GOOGLE_CLIENT_ID,
  GRAPHQL_URL,
  IS_API_LOCAL,
  WEB_APP_URL,
} from '../../../utils/config';
import { SOCIAL_BUTTONS, type Socials } from './socials';

/**
 * With a local API, simulated pages replace the providers for which no client ID is set. Other APIs
 * would refuse their answers, so there these providers are disabled.
 */
const standIns = IS_API_LOCAL ? `${new URL(GRAPHQL_URL).origin}/providers/` : '';
/** Apple uses the application's ID as client ID, and only on iOS. */
const appleId = IS_IOS ? APPLICATION_ID : '';

const connect = (provider: Socials, signIn: SignIn, clientId = ''): ProviderSignIn | null => {
  if (!clientId && !standIns) return null;
  return async (send) => {
    const person = await signIn({
      clientId,
      standIn: standIns && standIns + provider,
      webApplication: WEB_APP_URL,
    });
    return person && send(provider, person);
  };
};

/** The sign-in with each provider; null if there is none or it is disabled. */
export const PROVIDERS: Record<Socials, ProviderSignIn | null> = {
  facebook: connect('facebook', signInWithFacebook, FACEBOOK_APP_ID),
  google: connect('google', signInWithGoogle, GOOGLE_CLIENT_ID),
  apple: connect('apple', signInWithApple, appleId),
  email: null,
};

/** Whether a provider is available on this device. */
export const isOffered = (type: Socials) =>
  (type !== 'apple' || IS_IOS || IS_MAC) && Boolean(SOCIAL_BUTTONS[type].screen || PROVIDERS[type]);
