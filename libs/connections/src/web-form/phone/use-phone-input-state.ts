import { DEFAULT_COUNTRY_LOCATION } from '@korvane/settings';
import { useEffect, useState } from 'react';
import { formatPhoneNumber, isPhoneValid } from './numbers';

export type PhoneInputOptions = {
  /** The number as it was typed. An empty value doesn't change the field. */
  value?: string;
  defaultValue?: string;
  /** The code of two letters. */
  country?: string;
  defaultCountry?: string;
  onChangeCountry?: (isoCode: string) => void;
  onTextChange?: (text: string) => void;
  /** Called with the calling code and the number. */
  onChangeFormattedText?: (text: string) => void;
};

/** The state of a phone field: the text and the country. */
export const usePhoneInputState = ({
  value,
  defaultValue,
  country,
  defaultCountry,
  onChangeCountry,
  onChangeFormattedText,
  onTextChange,
}: PhoneInputOptions) => {
  const [isoCode, setIsoCode] = useState(defaultCountry ?? country ?? DEFAULT_COUNTRY_LOCATION);
  const [numberText, setNumberText] = useState(defaultValue ?? value ?? '');

  useEffect(() => {
    if (value) setNumberText(value);
  }, [value]);
  useEffect(() => {
    if (country) setIsoCode(country);
  }, [country]);

  return {
    isoCode,
    numberText,
    valid: isPhoneValid(numberText, isoCode),
    handleCountryChange(code: string) {
      setIsoCode(code);
      onChangeCountry?.(code);
      onChangeFormattedText?.(formatPhoneNumber({ isoCode: code, numberText }));
    },
    handleTextValueChange(text: string) {
      setNumberText(text);
      onTextChange?.(text);
      onChangeFormattedText?.(formatPhoneNumber({ isoCode, numberText: text }));
    },
  };
};
