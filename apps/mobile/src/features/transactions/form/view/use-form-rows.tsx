import type { InstrumentCategoryEnum } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { px2dp } from '@korvane/ui-kit';
import { dayjs, isDayMoment, useNow } from '@korvane/utils';
import { type ReactNode, useReducer } from 'react';
import { getIsSaleType } from '../../../../components/transactions/transaction-types';
import { TEST_IDS } from '../../../../test-ids';
import { changeDay, changeTime } from '../model/day-moment';
import type { CurrencyField, TransactionFormField } from '../model/types';
import type { TransactionFormModel } from '../model/use-transaction-form';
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

type FormRowsOptions = {
  form: TransactionFormModel;
  category: InstrumentCategoryEnum;
  inputs: Pick<EnterOrder, 'getEnterProps' | 'getRef'>;
  /** Whether the section with the fields that most transactions don't need is open. */
  isOptionalOpen: boolean;
  toggleOptional: () => void;
  /** Called when the user types into a text field. */
  onTyped: () => void;
};

/** The text fields of the optional section in their order. */
export const OPTIONAL_FIELDS: TransactionFormField[] = ['costs', 'taxes', 'description'];

/** Returns the visible rows of the form in their order. */
export const useFormRows = ({
  form: { state, actions, fields },
  category,
  inputs,
  isOptionalOpen,
  toggleOptional,
  onTyped,
}: FormRowsOptions): FormRow[] => {
  const { isAddingNewCustom, isSelectingCustomAllowed, values } = state;
  const { setIsAddingNewCustom } = actions;
  const { getFieldProps, getFieldVisibility } = fields;
  const { t } = useTranslation();
  const maxDate = useNow();
  // Opening a picker draws the form again, because the time may have moved on since.
  const [, updateMaxDate] = useReducer((count: number) => count + 1, 0);
  const switcher = { isAddingNewCustom, setIsAddingNewCustom, isSelectingCustomAllowed };

  const typed = <Field extends TransactionFormField>(field: Field) => {
    const props = getFieldProps(field);
    return {
      ...props,
      ...inputs.getEnterProps(field),
      optional: OPTIONAL_FIELDS.includes(field) || field === 'destinationAddress',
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
      onCurrencyChange={actions.onCurrencyChange}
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
      <TransactionTypeField {...getFieldProps('type')} transactionTypes={state.transactionTypes} />,
      'transaction_type',
    ),
    ...row('name', <TextField {...typed('name')} {...switcher} />),
    ...row(
      'instrument',
      <SecuritySelectorField
        {...getFieldProps('instrument')}
        {...switcher}
        buttonRef={inputs.getRef('instrument')}
        category={category}
        dashboard={values.dashboard}
        isPositionsBased={state.isPositionsBased}
        // The edited sale may be the one with which everything was sold.
        isSale={!state.isEdit && getIsSaleType(values.type)}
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
        onOpen={updateMaxDate}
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
              onOpen={updateMaxDate}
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
