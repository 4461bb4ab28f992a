/*
 * Picks the user's country from cached data and makes sure that it is a supported code of two
 * letters. The static selector and the hook share `select`, so both apply the same order of
 * preference.
 */
import { createStaticSelector, useCacheSelector } from '@korvane/query';
import { DEFAULT_COUNTRY_LOCATION } from '../country';
import { GET_USER_LOCATION } from '../documents/location';
import { ISO2 } from './country-names';

export const isLocationSupported = (code: string) => Object.hasOwn(ISO2, code);

export const validateLocation = (code: string) =>
  isLocationSupported(code) ? code : DEFAULT_COUNTRY_LOCATION;

type Answer = {
  location?: { country?: string | null } | null;
  me?: { country?: { code?: string } | null } | null;
} | null;

/**
 * `||` also skips empty strings. The check comes after the choice, so an unsupported chosen code
 * gives the default country and not the one of the connection.
 */
const select = (data: Answer) =>
  validateLocation(data?.me?.country?.code || data?.location?.country || '');

/**
 * The user's chosen country from the cache, or else the country of the connection. Sends no
 * request.
 */
export const userLocationSelector = createStaticSelector(GET_USER_LOCATION, select);
export const useUserLocationSelector = () => select(useCacheSelector(GET_USER_LOCATION));
