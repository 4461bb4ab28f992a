export { Auth, ClientAuth } from './auth';
export { AuthProvider, useAuth, useIsLoggedIn } from './auth-context';
export { AuthStrategy, getAuthError, getRefusalReason } from './auth-error';
export {
  AUTH_REDUCER_KEY,
  type BaseAuthState,
  createAuthSlice,
  initialAuthState,
  loginActionCreator,
  logoutActionCreator,
  setMeActionCreator,
  updateUserActionCreator,
} from './auth-slice';
export {
  baseUserSelector,
  readUserQuery,
  useBaseUser,
  userIdSelector,
  useUserEmailSelector,
  useUserId,
} from './cached-user';
export { GET_USER_EMAIL, GET_USER_LANDING, UPDATE_USER } from './documents/account';
export { RESET_PASSWORD, SEND_RESET_PASSWORD_LINK } from './documents/credentials';
export { REGISTER_USER, VERIFY_REGISTRATION } from './documents/registration';
export { GET_TOKEN, GET_USER } from './documents/sign-in';
export { SOCIAL_LOGIN } from './documents/social-login';
export { prefetchSocialConnection, useSocialConnection } from './social-connections';
export {
  NotSignedIn,
  type ProviderSignIn,
  useSocialLoginFlow,
  useSocialLoginMutation,
} from './social-login';
export { createSimpleAuthStrategy, type TokenStrategy } from './token-strategies';
export { useBaseAuthPermission } from './use-base-auth-permission';
export { type FetchedUser, useGetUserQuery } from './use-get-user-query';
export { useEndServerSession, useLogOut } from './use-log-out';
export { LoginFormField, useLoginForm } from './use-login-form';
export { useLoginQuery } from './use-login-query';
export { useResendEmail } from './use-resend-email';
export { useVerifyEmailChange } from './use-verify-email-change';
export { useVerifyUser } from './use-verify-user';
export type { User } from './user';
export { userCacheResolvers } from './user-cache-resolvers';
export { getCountrySelector, getUserSelector, useUser } from './user-selectors';
