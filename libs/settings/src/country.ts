import { getCountrySelector } from '@korvane/auth';
import { Currency } from '@korvane/gql';
import { createStaticSelector } from '@korvane/query';
import { useSelector } from 'react-redux';
import { GET_USER_LOCATION } from './documents/location';
import { useFetchLocation } from './use-fetch-location';

export const GERMANY_ISO2 = 'DE';
export const AUSTRIA_ISO2 = 'AT';
export const SWITZERLAND_ISO2 = 'CH';
/** The German-speaking countries. */
export const DACH = [GERMANY_ISO2, SWITZERLAND_ISO2, AUSTRIA_ISO2];
/** Used until the server has answered with the user's location. */
export const DEFAULT_COUNTRY_LOCATION = GERMANY_ISO2;

/** The country and currency of the user's internet connection. They are loaded once. */
export const useLocation = () => {
  const location = useFetchLocation().data?.location;
  return {
    country: location?.country || DEFAULT_COUNTRY_LOCATION,
    currency: location?.currency || Currency.EUR,
  };
};

/** The user's chosen country, or else the country of the connection. */
export const useCountry = () => {
  const { country } = useLocation();
  return useSelector(getCountrySelector)?.code || country;
};

export const useLowercaseCountry = () => useCountry().toLowerCase();
export const useIsGermanUser = () => useCountry().toUpperCase() === GERMANY_ISO2;
export const useIsDachUser = () => DACH.includes(useCountry().toUpperCase());

/** Reads the cache, for code outside components. */
export const isGermanUser = createStaticSelector(GET_USER_LOCATION, (data) => {
  const country = data?.me?.country?.code || data?.location?.country || DEFAULT_COUNTRY_LOCATION;
  return country.toUpperCase() === GERMANY_ISO2;
});
