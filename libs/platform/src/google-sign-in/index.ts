import { createSignIn } from '../provider-sign-in';

export const signInWithGoogle = createSignIn({
  page: 'https://accounts.google.com/o/oauth2/v2/auth',
  scope: 'openid email profile',
});
