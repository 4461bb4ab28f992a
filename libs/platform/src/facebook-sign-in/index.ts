import { createSignIn } from '../provider-sign-in';

export const signInWithFacebook = createSignIn({
  page: 'https://www.facebook.com/dialog/oauth',
  scope: 'public_profile,email',
});
