export { Auth, ClientAuth, type TokenStrategy } from './auth';
export { AuthProvider, useAuth, useIsLoggedIn } from './auth-context';
export { AUTH_REDUCER_KEY, authReducer, logoutActionCreator, setToken } from './auth-slice';
export { useLogOut } from './use-log-out';
export { type Credentials, useLogin } from './use-login';
