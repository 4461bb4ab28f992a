/*
 * Combines a number input with a currency selector at its end. The amount takes the usual path
 * through the number input, while a chosen currency is reported separately, along with the field's
 * name. Both values belong to the caller, as nothing is stored here.
 */
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { ChevronDownOutlined } from '@korvane/ui-kit/icons/ChevronDownOutlined';
import { View } from 'react-native';
import { CurrencySelector } from '../../../../components/CurrencySelector';
import { SvgContainer } from '../../../../controls/SvgContainer';
import { NumberInput, type NumberInputProps } from './NumberInput';

type PriceInputProps = NumberInputProps & {
  currency: string;
  /**
   * `name` is the name of the amount's field, or an empty string if it has none, so one handler
   * can serve several price fields.
   */
  onCurrencyChange: (currency: string, name: string) => void;
};

/** An input for an amount and its currency. */
export const PriceInput = ({
  currency,
  onCurrencyChange,
  name = '',
  ...props
}: PriceInputProps) => (
  <NumberInput {...props} name={name}>
    <CurrencySelector
      disabled={props.disabled}
      onChange={(code) => onCurrencyChange(code, name)}
      preview={
        <View style={styles.currency}>
          <Typography.Headline size="small">{currency}</Typography.Headline>
          <SvgContainer size={20}>
            <ChevronDownOutlined />
          </SvgContainer>
        </View>
      }
      value={currency}
    />
  </NumberInput>
);

const styles = RStyleSheet.create({
  currency: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 45,
    paddingHorizontal: 12,
  },
});
