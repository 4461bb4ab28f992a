import { DEFAULT_COUNTRY_LOCATION } from '@korvane/settings';
import { useEffect, useState } from 'react';
import { formatPhoneNumber, isPhoneValid } from './numbers';

export type PhoneInputOptions = {
  /** The number as it is typed. An empty one leaves what was typed. */
  value?: string;
  defaultValue?: string;
  /** Two letters. */
  country?: string;
  defaultCountry?: string;
  onChangeCountry?: (isoCode: string) => void;
  onTextChange?: (text: string) => void;
  /** Receives the number behind its country's prefix. */
  onChangeFormattedText?: (text: string) => void;
};

/** What a field for phone numbers remembers: what is typed, and in which country it is read. */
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
