/*
 * Draws the flag and prefix of the chosen country and lays a transparent native select over them,
 * which receives the presses. Both the visible text and the options come from the countries array.
 * A choice goes out through setCountry and comes back as the country prop, while focus and blur
 * are reported to the surrounding field, if there is one.
 */
import type { PhoneInputViewProps } from '@korvane/connections/web-form';
import { ISO2 } from '@korvane/settings/countries';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { ChevronDownOutlined } from '@korvane/ui-kit/icons/ChevronDownOutlined';
import { View } from 'react-native';
import { useField } from '../../controls/field-context';
import { SvgContainer } from '../../controls/SvgContainer';

type Props = Pick<PhoneInputViewProps, 'countries' | 'country' | 'disabled' | 'setCountry'>;

/** Shows the flag and the prefix. The list of countries is the browser's own. */
export const CountrySelect = ({ countries, country, disabled, setCountry }: Props) => {
  const { t } = useTranslation();
  const field = useField();
  const { flag, numberPrefix } = countries.find(({ isoCode }) => isoCode === country) ?? {};
  const shown = `${flag} ${numberPrefix}`;
  // An option also carries the translated name of its country, whose key is looked up through
  // ISO2. The closed control shows just the flag and the prefix.
  const options = countries.map((option) => ({
    value: option.isoCode,
    text: `${option.flag} ${t(`countries:${ISO2[option.isoCode]}`)} ${option.numberPrefix}`,
  }));
  // The drawn text is hidden from screen readers because the select already has a label and a
  // value.
  return (
    <View style={styles.country}>
      <Typography aria-hidden>{shown}</Typography>
      <SvgContainer size={16}>
        <ChevronDownOutlined />
      </SvgContainer>
      <select
        aria-label={t('users_deprecated:country')}
        disabled={disabled}
        onBlur={() => field?.setFocused(false)}
        onChange={({ target }) => setCountry(target.value)}
        onFocus={() => field?.setFocused(true)}
        style={LIST}
        value={country}
      >
        {options.map(({ value, text }) => (
          <option key={value} value={value}>
            {text}
          </option>
        ))}
      </select>
    </View>
  );
};

/** Covers the flag and the prefix. It is invisible until the list opens. */
const LIST = { position: 'absolute', inset: 0, opacity: 0, cursor: 'pointer' } as const;

/**
 * The select is positioned absolutely within this row, so the size of the row is also the area
 * that opens the list.
 */
const styles = RStyleSheet.create({
  country: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 48, paddingLeft: 16 },
});
