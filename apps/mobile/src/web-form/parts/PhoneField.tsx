/*
 * Builds the phone number field with createPhoneInput, which gives the view its value, countries
 * and handlers, while the form passes the error and onNext. The view shows the choice of country
 * and the number side by side in one wrapper, so that they share a label and an error.
 */
import { createPhoneInput, type PhoneInputViewProps } from '@korvane/connections/web-form';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { Input } from '../../controls/Input';
import { InputWrapper } from '../../controls/InputWrapper';
import { CountrySelect } from './CountrySelect';

type OwnProps = { error?: string; onNext(): void };

/**
 * The rest object holds what CountrySelect needs, including disabled, which also locks the text
 * input.
 */
const PhoneFieldView = ({
  value,
  onChange,
  placeholder,
  error,
  onNext,
  ...country
}: OwnProps & PhoneInputViewProps) => {
  const { t } = useTranslation();
  return (
    <InputWrapper
      classes={{ container: error ? styles.failed : undefined }}
      error={error}
      errorProps={{ adjustsFontSizeToFit: false, numberOfLines: 2 }}
      label={t('portfolio_import:import_via_api_phone_field')}
      required
    >
      <CountrySelect {...country} />
      <Input
        autoComplete="off"
        disabled={country.disabled}
        enterKeyHint="next"
        onChange={onChange}
        onSubmitEditing={onNext}
        placeholder={placeholder}
        submitBehavior="submit"
        type="phone-pad"
        value={value}
      />
    </InputWrapper>
  );
};

export const PhoneField = createPhoneInput<OwnProps>(PhoneFieldView);

const styles = RStyleSheet.create({
  // Room for an error message of two lines.
  failed: { marginBottom: 24 },
});
