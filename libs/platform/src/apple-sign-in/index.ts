import { createSignIn } from '../provider-sign-in';

/** Apple tells a page without a server nothing about people, so only its stand-in can be asked. */
export const signInWithApple = createSignIn({});
