import { useTranslation } from '@korvane/translations';
import type { Nullish } from '@korvane/utils';
import { getCountryISO3byName, getFlag, toIso2, toIso3 } from './country-names';

/** Returns a function that translates the English name of a country. */
export const useLocalizeCountryByName = () => {
  const { t } = useTranslation();
  return (name: string | Nullish) => {
    const iso3 = getCountryISO3byName(name);
    return t(iso3 ? `countries:${iso3}` : 'tools:other');
  };
};

type Country = { code?: string | null; name?: string | null };

/** The flag and translated name of a country. Its code may have two or three letters. */
export const useLocalizeCountryWithFlag = (country: Country | Nullish): string => {
  const { t } = useTranslation();
  if (!country?.code) return country?.name ?? '';
  return `${getFlag(toIso2(country.code))} ${t(`countries:${toIso3(country.code)}`)}`;
};
