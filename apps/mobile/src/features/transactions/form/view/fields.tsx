import { getInstrumentName } from '@korvane/instruments';
import { TRANSACTIONS_DICTIONARY } from '@korvane/portfolio';
import { dayjs, writeAmount } from '@korvane/utils';
import { DatePicker, formatDay } from '../../../../controls/DatePicker/DatePicker';
import { TimePicker } from '../../../../controls/DatePicker/TimePicker';
import { TextInput } from '../../../../controls/TextInput';
import { NumberInput } from '../inputs/NumberInput';
import { PriceInput } from '../inputs/PriceInput';
import { withCustomSwitcher } from '../inputs/with-custom-switcher';
import { withLockedView } from '../inputs/with-locked-view';
import { SecuritySelector } from '../selectors/SecuritySelector';
import { TransactionTypeField as TypeSelect } from '../selectors/TransactionTypeField';

/* The form's inputs. A locked one shows its value as text. */

export const SecuritySelectorField = withLockedView(
  withCustomSwitcher(SecuritySelector),
  ({ value }) => getInstrumentName(value),
);
export const TransactionTypeField = withLockedView(TypeSelect, ({ value }, t) =>
  t(TRANSACTIONS_DICTIONARY[value].i18nKey),
);
export const NumberField = withLockedView(NumberInput, ({ value }, _, language) =>
  writeAmount(String(value ?? ''), language),
);
export const PriceField = withLockedView(PriceInput, ({ value, currency }, _, language) =>
  value ? `${writeAmount(String(value), language)} ${currency}` : '',
);
export const TextField = withLockedView(withCustomSwitcher(TextInput), ({ value }) => value ?? '');
export const DatePickerField = withLockedView(DatePicker, ({ value }) => formatDay(value));
export const TimeField = withLockedView(TimePicker, ({ value }) => dayjs(value).format('LT'));
