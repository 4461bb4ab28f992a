import { isSupportedCountry, parsePhoneNumberFromString } from 'libphonenumber-js/max';
import { COUNTRIES_MAP } from './countries';

type PhoneNumber = { isoCode: string; numberText: string };

/** A number without a country's prefix belongs to the given country. */
const parse = (text: string, isoCode: string) =>
  parsePhoneNumberFromString(text, isSupportedCountry(isoCode) ? isoCode : undefined);

export const isPhoneValid = (text: string, isoCode: string): boolean =>
  parse(text, isoCode)?.isValid() ?? false;

/** What was typed behind the country's prefix, as it is. */
export const formatPhoneNumber = ({ isoCode, numberText }: PhoneNumber): string =>
  (COUNTRIES_MAP[isoCode]?.numberPrefix ?? '') + numberText;

/** The number as brokers take it: "+49151…", without blanks and the leading zero of its country. */
export const stringifyPhoneNumber = ({ isoCode, numberText }: PhoneNumber): string => {
  const number = parse(numberText, isoCode);
  return number?.isValid() ? number.number : formatPhoneNumber({ isoCode, numberText });
};
