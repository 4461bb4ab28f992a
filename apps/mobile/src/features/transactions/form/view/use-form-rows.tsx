import type { InstrumentCategoryEnum } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { px2dp } from '@korvane/ui-kit';
import { dayjs } from '@korvane/utils';
import type { ComponentProps, ReactNode } from 'react';
import { TEST_IDS } from '../../../../test-ids';
import { changeDay, changeTime, isDayMoment } from '../model/day-moment';
import type {
  CurrencyField,
  TransactionFormActions,
  TransactionFormField,
  TransactionFormFields,
  TransactionFormState,
} from '../model/types';
import { PortfolioSelector } from '../selectors/PortfolioSelector';
import {
  DatePickerField,
  NumberField,
  PriceField,
  SecuritySelectorField,
  TextField,
  TimeField,
  TransactionTypeField,
} from './fields';
import { OptionalButton } from './OptionalButton';
import { OptionalLabel } from './OptionalLabel';
import type { EnterOrder } from './use-enter-order';

const IDS = TEST_IDS.TRANSACTIONS_FORM;

export type FormRow = { key: string; content: ReactNode };

type FormRowsOptions = Pick<
  TransactionFormState,
  | 'isAddingNewCustom'
  | 'isPositionsBased'
  | 'isSelectingCustomAllowed'
  | 'transactionTypes'
  | 'values'
> &
  Pick<TransactionFormActions, 'onCurrencyChange' | 'setIsAddingNewCustom'> &
  TransactionFormFields & {
    category: InstrumentCategoryEnum;
    /** The section of fields that most entries don't need. */
    isOptionalOpen: boolean;
    toggleOptional: () => void;
    /** Something was typed by hand. */
    onTyped: () => void;
    getEnterProps: EnterOrder['getEnterProps'];
    securityRef: ComponentProps<typeof SecuritySelectorField>['buttonRef'];
  };

const OPTIONAL: TransactionFormField[] = ['costs', 'description', 'destinationAddress', 'taxes'];

/** The rows of the form that are shown, in their order. */
export const useFormRows = ({
  category,
  values,
  transactionTypes,
  isPositionsBased,
  isAddingNewCustom,
  setIsAddingNewCustom,
  isSelectingCustomAllowed,
  isOptionalOpen,
  toggleOptional,
  getFieldProps,
  getFieldVisibility,
  onCurrencyChange,
  onTyped,
  getEnterProps,
  securityRef,
}: FormRowsOptions): FormRow[] => {
  const { t } = useTranslation();
  const maxDate = Date.now();
  const switcher = { isAddingNewCustom, setIsAddingNewCustom, isSelectingCustomAllowed };

  const typed = <Field extends TransactionFormField>(field: Field) => {
    const props = getFieldProps(field);
    return {
      ...props,
      ...getEnterProps(field),
      optional: OPTIONAL.includes(field),
      onChange(text: string, name: string) {
        onTyped();
        props.onChange(text, name);
      },
    };
  };
  const amount = (field: Exclude<CurrencyField, 'amount'>, testID: string) => (
    <PriceField
      {...typed(field)}
      currency={values.currencies[field]}
      onCurrencyChange={onCurrencyChange}
      sensitive
      testID={testID}
    />
  );
  const time = getFieldProps('timestamp');
  const row = (field: TransactionFormField, content: ReactNode, key: string = field) =>
    getFieldVisibility(field) ? [{ key, content }] : [];

  return [
    ...row('dashboard', <PortfolioSelector {...getFieldProps('dashboard')} />),
    ...row(
      'type',
      <TransactionTypeField {...getFieldProps('type')} transactionTypes={transactionTypes} />,
      'transaction_type',
    ),
    ...row('name', <TextField {...typed('name')} {...switcher} />),
    ...row(
      'instrument',
      <SecuritySelectorField
        {...getFieldProps('instrument')}
        {...switcher}
        buttonRef={securityRef}
        category={category}
        dashboard={values.dashboard}
        isPositionsBased={isPositionsBased}
        securityName={values.name}
      />,
    ),
    ...row(
      'destinationAddress',
      <TextField
        {...typed('destinationAddress')}
        autoCapitalize="none"
        autoCorrect={false}
        label={<OptionalLabel text={t('transactions:to')} />}
      />,
      'destination',
    ),
    ...row('nominalUnits', amount('nominalUnits', IDS.NOMINAL_UNITS_FIELD)),
    ...row('units', <NumberField {...typed('units')} sensitive testID={IDS.UNITS_FIELD} />),
    ...row(
      'timestamp',
      <DatePickerField
        {...time}
        maxDate={maxDate}
        onChange={(day, name) => time.onChange(changeDay(time.value, day), name)}
      />,
      'timestamp_date',
    ),
    ...row(
      'relativePrice',
      <NumberField {...typed('relativePrice')} sensitive testID={IDS.RELATIVE_PRICE_FIELD} />,
    ),
    ...row('price', amount('price', IDS.PURCHASE_PRICE_FIELD)),
    ...row('currentPrice', amount('currentPrice', IDS.CURRENT_PRICE_FIELD)),
    {
      key: OPTIONAL_KEY,
      content: <OptionalButton chevronUp={isOptionalOpen} onClick={toggleOptional} />,
    },
    ...(isOptionalOpen
      ? [
          ...row(
            'timestamp',
            <TimeField
              {...time}
              label={t('transactions:time')}
              locked={false}
              maxDate={dayjs(time.value).isSame(maxDate, 'day') ? maxDate : undefined}
              onChange={(chosen, name) => time.onChange(changeTime(time.value, chosen), name)}
              value={isDayMoment(time.value) ? null : time.value}
            />,
            'timestamp_time',
          ),
          ...row('costs', amount('costs', IDS.TRADING_COSTS_FIELD)),
          ...row('taxes', amount('taxes', IDS.TAXES_FIELD)),
          ...row(
            'description',
            <TextField
              {...typed('description')}
              autoCorrect={false}
              multiline
              returnKeyType="default"
              scrollEnabled={false}
              style={{ height: px2dp(160) }}
              submitBehavior="newline"
              testID={IDS.DESCRIPTION_FIELD}
            />,
          ),
        ]
      : []),
  ];
};

export const OPTIONAL_KEY = 'optional';
