import type { TransactionType } from '@korvane/gql';
import { TRANSACTIONS_DICTIONARY } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import type { StyleProp, ViewStyle } from 'react-native';
import { FramedPreview } from '../../../../controls/Select/FramedPreview';
import { Select } from '../../../../controls/Select/Select';
import { TEST_IDS } from '../../../../test-ids';
import type { ChangeHandler } from '../model/types';

type Props = {
  value: TransactionType;
  onChange: ChangeHandler;
  transactionTypes: readonly TransactionType[];
  label?: string;
  disabled?: boolean;
  classes?: { container?: StyleProp<ViewStyle> };
};

/** Selects the type of the transaction: bought, sold, received… */
export const TransactionTypeField = ({
  value,
  onChange,
  transactionTypes,
  label,
  disabled,
  classes,
}: Props) => {
  const { t } = useTranslation();
  const toOption = (transactionType: TransactionType) => {
    const { type, i18nKey } = TRANSACTIONS_DICTIONARY[transactionType];
    return { value: type, text: t(i18nKey) };
  };
  const options = transactionTypes.map(toOption);
  const current = toOption(value);
  // An imported transaction may have a type that can't be chosen here. It is shown as well.
  if (!options.some((option) => option.value === current.value)) options.push(current);
  return (
    <Select
      PreviewComponent={FramedPreview}
      disabled={disabled}
      label={label}
      name="type"
      onChange={onChange}
      options={options}
      previewCompTestID={TEST_IDS.TRANSACTIONS_FORM.TRANSACTION_TYPE_FILTER}
      style={classes?.container}
      value={current.value}
    />
  );
};
