import { createSignIn } from '../provider-sign-in';

/** Apple tells a page without a server nothing about people, so a browser can ask its stand-in alone. */
export const signInWithApple = createSignIn({});
