import { useTranslation } from '@korvane/translations';
import type { Nullish } from '@korvane/utils';
import { getCountryISO3byName, getFlag, toIso2, toIso3 } from './country-names';

/** Gives a function that translates the English name of a country. */
export const useLocalizeCountryByName = () => {
  const { t } = useTranslation();
  return (name: string | Nullish) => {
    const iso3 = getCountryISO3byName(name);
    return t(iso3 ? `countries:${iso3}` : 'tools:other');
  };
};

type Country = { code?: string | null; name?: string | null };

/** A country's flag and name; the code may have two letters or three. */
export const useLocalizeCountryWithFlag = (country: Country | Nullish): string => {
  const { t } = useTranslation();
  if (!country?.code) return country?.name ?? '';
  return `${getFlag(toIso2(country.code))} ${t(`countries:${toIso3(country.code)}`)}`;
};
