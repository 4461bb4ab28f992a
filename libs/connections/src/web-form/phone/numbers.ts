import { isSupportedCountry, parsePhoneNumberFromString } from 'libphonenumber-js/max';
import { COUNTRIES_MAP } from './countries';

type PhoneNumber = { isoCode: string; numberText: string };

/** Uses the given country for numbers without a calling code. */
const parse = (text: string, isoCode: string) =>
  parsePhoneNumberFromString(text, isSupportedCountry(isoCode) ? isoCode : undefined);

export const isPhoneValid = (text: string, isoCode: string): boolean =>
  parse(text, isoCode)?.isValid() ?? false;

/** The calling code followed by the text as it was typed. */
export const formatPhoneNumber = ({ isoCode, numberText }: PhoneNumber): string =>
  (COUNTRIES_MAP[isoCode]?.numberPrefix ?? '') + numberText;

/** The number in the international format that brokers accept, for instance "+4915123456789". */
export const stringifyPhoneNumber = ({ isoCode, numberText }: PhoneNumber): string => {
  const number = parse(numberText, isoCode);
  return number?.isValid() ? number.number : formatPhoneNumber({ isoCode, numberText });
};
