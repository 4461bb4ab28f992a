import { type CountryCode, getExampleNumber } from 'libphonenumber-js/max';
import examples from 'libphonenumber-js/mobile/examples';
import type { ComponentType } from 'react';
import { COUNTRIES, type PhoneCountry } from './countries';
import { type PhoneInputOptions, usePhoneInputState } from './use-phone-input-state';

/** What the component that draws the field receives. */
export type PhoneInputViewProps = {
  value: string;
  onChange(text: string): void;
  /** Those to choose from. */
  countries: PhoneCountry[];
  country: string;
  setCountry(isoCode: string): void;
  disabled?: boolean;
  /** A number of the chosen country. */
  placeholder?: string;
};

type PhoneInputProps = PhoneInputOptions & {
  disabled?: boolean;
  /** Two letters each; all of them, if nothing is given. */
  allowedCountries?: readonly string[];
};

/** A field for phone numbers that looks like the given component; other properties go to that. */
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
