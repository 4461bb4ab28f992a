import { useTranslation } from '@korvane/translations';
import { partition } from 'es-toolkit/array';
import { useMemo } from 'react';
import { DACH } from '../country';
import { countryCode, ISO2 } from './country-names';

type Option = { value: string };

/** Moves the countries with these codes to the front. Otherwise the order stays. */
export const getPrioritizedCoutries = <Country extends Option>(
  codes: readonly string[],
  options: readonly Country[],
) => partition(options, ({ value }) => codes.includes(value)).flat();

export const COUNTRY_OPTIONS = Object.entries(ISO2).map(([value, iso3]) => ({
  ...countryCode(value),
  value,
  text: `countries:${iso3}` as const,
}));

export const ORDERED_COUNTRY_OPTIONS = getPrioritizedCoutries(DACH, COUNTRY_OPTIONS);

/** The options of a country picker. */
export const useCountriesOptions = () => {
  const { t } = useTranslation();
  // Memoised because pickers compare the list by identity.
  return useMemo(
    () =>
      ORDERED_COUNTRY_OPTIONS.map(({ emoji, text, value }) => ({
        text: `${emoji} ${t(text)}`,
        value,
      })),
    [t],
  );
};

export const usePrioritizedCountries = (codes: readonly string[]) => {
  const options = useCountriesOptions();
  return useMemo(() => getPrioritizedCoutries(codes, options), [codes, options]);
};
