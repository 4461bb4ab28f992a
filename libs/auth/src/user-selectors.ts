/*
 * Reads the signed-in user from the `auth` part of the Redux state.
 */
import { useSelector } from 'react-redux';
import type { BaseAuthState } from './auth-slice';
import type { User } from './user';

export interface RootAuthState {
  auth: BaseAuthState;
}

/** @public */
export const getRootAuthStateSelector = ({ auth }: RootAuthState) => auth;
export const getUserSelector = ({ auth }: RootAuthState) => auth.user;
export const getCountrySelector = ({ auth }: RootAuthState) => auth.user?.country;

/**
 * Without `equality`, `useSelector` compares by reference, so a new object with equal fields
 * renders again.
 */
export const useUser = (equality?: (a: User | null, b: User | null) => boolean) =>
  useSelector(getUserSelector, equality);
