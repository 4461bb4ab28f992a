import { useCurrencyOptions } from '@korvane/settings/choices';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, px2dp, Touchable, Typography } from '@korvane/ui-kit';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useBottomSheetHeight } from '../controls/BottomSheet/use-bottom-sheet-height';
import { useField } from '../controls/field-context';
import { Search } from '../controls/Search/Search';
import { Select } from '../controls/Select/Select';
import type { SelectOptionProps } from '../controls/Select/SelectOption';
import type { SelectPreviewProps } from '../controls/Select/SelectPreview';
import { TEST_IDS } from '../test-ids';

type Props = {
  /** The element that opens the sheet when pressed. */
  preview: ReactNode;
  /** Code of the selected currency. */
  value: string;
  onChange?: (code: string) => void;
  disabled?: boolean;
};

type RowProps = SelectOptionProps & {
  code?: string;
  sign?: string;
  /** Flag of the currency. */
  country?: string;
  name?: string;
};

/** Opens a sheet with all currencies, which can be searched by name or code. */
export const CurrencySelector = ({ preview, value, onChange = () => {}, disabled }: Props) => {
  const { t } = useTranslation();
  const [search, setSearch] = useState('');
  const options = useCurrencyOptions({ search, fallback: value });
  return (
    <Select
      OptionComponent={CurrencyRow}
      PreviewComponent={Preview}
      disabled={disabled}
      header={
        <Search
          clearable
          name="currency"
          onChange={setSearch}
          placeholder={t('onboarding:search_currency')}
          testID={TEST_IDS.INVESTMENT_SCREEN.CURRENCY_SEARCH_INPUT}
          value={search}
        />
      }
      helper={t('shared:currency')}
      label={preview}
      listStyle={{
        height: px2dp(530),
        marginTop: px2dp(16),
        marginHorizontal: px2dp(-16),
        padding: 0,
      }}
      maxHeight={useBottomSheetHeight()}
      onChange={onChange}
      options={options}
      placeholder={value}
      value={value}
    />
  );
};

const Preview = ({ label, open, disabled, placeholder: code }: SelectPreviewProps) => {
  const { t } = useTranslation();
  const field = useField();
  return (
    <Touchable
      accessibilityHint={t('shared:currency')}
      // A form can have several of these buttons, so the label also says which field it belongs to.
      accessibilityLabel={field?.label && `${field.label}, ${code}`}
      accessibilityRole="button"
      disabled={disabled}
      onPress={open}
    >
      {label}
    </Touchable>
  );
};

const CurrencyRow = ({ code, sign, country, name, selected, onPress, testID }: RowProps) => {
  const styles = useStyles();
  return (
    <Touchable
      accessibilityRole="menuitem"
      accessibilityState={{ selected }}
      onPress={onPress}
      style={[styles.row, selected && styles.selected]}
      testID={testID}
    >
      <Typography size="hero">{country}</Typography>
      <View>
        <Typography weight={selected ? 'bold' : 'regular'}>{name}</Typography>
        <Typography color="secondary" size="medium">
          {[code, sign].join(' · ')}
        </Typography>
      </View>
    </Touchable>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 56,
    paddingHorizontal: 16,
    // The list would cut off an outline outside of the row.
    outlineOffset: -2,
  },
  selected: { backgroundColor: palette.dropdownSelectedOption },
}));
