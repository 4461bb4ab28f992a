import { getCountrySelector, getUserSelector } from '@korvane/auth';
import { useSelector } from 'react-redux';
import type { RootState } from '..';

export { useUser } from '@korvane/auth';

export const user = getUserSelector;
export const country = getCountrySelector;
export const getUserId = (state: RootState) => state.auth.user?.id;
export const token = ({ auth }: RootState) => auth.token;
export const firebaseToken = ({ auth }: RootState) => auth.firebaseToken;

export const useUserId = () => useSelector(getUserId);
export const useUserLanding = () => useSelector((state: RootState) => state.auth.user?.landing);
export const useToken = () => useSelector(token);
