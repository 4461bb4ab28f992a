import { getCountrySelector } from '@korvane/auth';
import { Currency } from '@korvane/gql';
import { createStaticSelector } from '@korvane/query';
import { useSelector } from 'react-redux';
import { GET_USER_LOCATION } from './documents/location';
import { useFetchLocation } from './use-fetch-location';

export const GERMANY_ISO2 = 'DE';
export const AUSTRIA_ISO2 = 'AT';
export const SWITZERLAND_ISO2 = 'CH';
/** Where German is spoken. */
export const DACH = [GERMANY_ISO2, SWITZERLAND_ISO2, AUSTRIA_ISO2];
/** Assumed until the server says where the person is. */
export const DEFAULT_COUNTRY_LOCATION = GERMANY_ISO2;

/** Where the person's connection is, which is asked once. */
export const useLocation = () => {
  const location = useFetchLocation().data?.location;
  return {
    country: location?.country || DEFAULT_COUNTRY_LOCATION,
    currency: location?.currency || Currency.EUR,
  };
};

/** The country that the person has chosen, or else where they are. */
export const useCountry = () => {
  const { country } = useLocation();
  return useSelector(getCountrySelector)?.code || country;
};

export const useLowercaseCountry = () => useCountry().toLowerCase();
export const useIsGermanUser = () => useCountry().toUpperCase() === GERMANY_ISO2;
export const useIsDachUser = () => DACH.includes(useCountry().toUpperCase());

/** For code outside components: what the last answers left in the cache. */
export const isGermanUser = createStaticSelector(GET_USER_LOCATION, (data) => {
  const country = data?.me?.country?.code || data?.location?.country || DEFAULT_COUNTRY_LOCATION;
  return country.toUpperCase() === GERMANY_ISO2;
});
