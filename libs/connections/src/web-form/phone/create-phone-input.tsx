import { type CountryCode, getExampleNumber } from 'libphonenumber-js/max';
import examples from 'libphonenumber-js/mobile/examples';
import type { ComponentType } from 'react';
import { COUNTRIES, type PhoneCountry } from './countries';
import { type PhoneInputOptions, usePhoneInputState } from './use-phone-input-state';

/** The props of the component that renders the field. */
export type PhoneInputViewProps = {
  value: string;
  onChange(text: string): void;
  /** The countries that the user can choose. */
  countries: PhoneCountry[];
  country: string;
  setCountry(isoCode: string): void;
  disabled?: boolean;
  /** An example number of the selected country. */
  placeholder?: string;
};

type PhoneInputProps = PhoneInputOptions & {
  disabled?: boolean;
  /** Codes of two letters. By default, all countries. */
  allowedCountries?: readonly string[];
};

/**
 * Creates a field for phone numbers that is rendered by the given component. Other props are passed
 * to it.
 */
export const createPhoneInput = <Own extends object>(
  View: ComponentType<Own & PhoneInputViewProps>,
) => {
  const PhoneInput = ({ disabled, allowedCountries, ...props }: Own & PhoneInputProps) => {
    const {
      country,
      defaultCountry,
      defaultValue,
      value,
      onChangeCountry,
      onTextChange,
      onChangeFormattedText,
      ...own
    } = props;
    const state = usePhoneInputState(props);
    const example = getExampleNumber(state.isoCode as CountryCode, examples);
    const shown = {
      ...own,
      value: state.numberText,
      onChange: state.handleTextValueChange,
      countries: allowedCountries
        ? COUNTRIES.filter(({ isoCode }) => allowedCountries.includes(isoCode))
        : COUNTRIES,
      country: state.isoCode,
      setCountry: state.handleCountryChange,
      disabled,
      placeholder: example?.nationalNumber,
    };
    return <View {...(shown as unknown as Own & PhoneInputViewProps)} />;
  };
  return PhoneInput;
};
