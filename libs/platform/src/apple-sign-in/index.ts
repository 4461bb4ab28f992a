import { createSignIn } from '../provider-sign-in';

/**
 * In a browser, signing in with Apple needs a server of our own, so only the stand-in works here.
 */
export const signInWithApple = createSignIn({});
