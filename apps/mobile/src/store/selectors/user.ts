import { getCountrySelector, getUserSelector } from '@korvane/auth';
import { useSelector } from 'react-redux';
import type { RootState } from '..';

export { useUser } from '@korvane/auth';

export const user = getUserSelector;
export const country = getCountrySelector;
export const getUserId = (state: RootState) => state.auth.user?.id;
/** The token of the session, and the address of this device for push messages. */
export const authSelectors = {
  token: ({ auth }: RootState) => auth.token,
  firebaseToken: ({ auth }: RootState) => auth.firebaseToken,
};

/** Undefined for guests. `@korvane/auth` has one that is -1 for them, which usage events expect. */
export const useUserId = () => useSelector(getUserId);
export const useUserLanding = () => useSelector((state: RootState) => state.auth.user?.landing);
export const useToken = () => useSelector(authSelectors.token);
