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
 * An API on this machine plays the providers that the application isn't registered with. No other
 * API would believe that page, so with any other these providers are off.
 */
const standIns = IS_API_LOCAL ? `${new URL(GRAPHQL_URL).origin}/providers/` : '';
/** Apple knows applications by their own name, and asks on its own devices alone. */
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

/** How each provider tells us who somebody is; null where there is none, or it is off. */
export const PROVIDERS: Record<Socials, ProviderSignIn | null> = {
  facebook: connect('facebook', signInWithFacebook, FACEBOOK_APP_ID),
  google: connect('google', signInWithGoogle, GOOGLE_CLIENT_ID),
  apple: connect('apple', signInWithApple, appleId),
  email: null,
};

/** Whether this device, and this application, know this way in. */
export const isOffered = (type: Socials) =>
  (type !== 'apple' || IS_IOS || IS_MAC) && Boolean(SOCIAL_BUTTONS[type].screen || PROVIDERS[type]);
