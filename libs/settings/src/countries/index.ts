export {
  AUSTRIA_ISO2,
  DACH,
  DEFAULT_COUNTRY_LOCATION,
  GERMANY_ISO2,
  isGermanUser,
  useCountry,
  useIsDachUser,
  useIsGermanUser,
  useLocation,
  useLowercaseCountry,
} from '../country';
export { GET_LOCATION } from '../documents/location';
export { useFetchLocation } from '../use-fetch-location';
export {
  countryCode,
  FALLBACK_COUNTRY_EMOJI,
  getCountryCode,
  getCountryEmojiByIso3,
  getCountryEmojiByName,
  getCountryISO3byName,
  ISO2,
  ISO3,
} from './country-names';
export {
  COUNTRY_OPTIONS,
  ORDERED_COUNTRY_OPTIONS,
  useCountriesOptions,
  usePrioritizedCountries,
} from './country-options';
export { useLocalizeCountryByName, useLocalizeCountryWithFlag } from './use-localized-country';
export {
  isLocationSupported,
  userLocationSelector,
  useUserLocationSelector,
  validateLocation,
} from './user-location';
