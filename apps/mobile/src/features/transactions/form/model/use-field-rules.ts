import { TransactionType } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { useDashboardISINS } from '@korvane/portfolio';
import { useDynamicEffect } from '@korvane/utils';
import {
  type ChangeHandler,
  type FormInstrument,
  type SetValue,
  TransactionFormField,
  type TransactionFormOptions,
  type TransactionFormValues,
} from './types';
import { useBondsEffect } from './use-bonds-effect';
import { useAccountCurrencies } from './use-held-positions';
import { type PriceOptions, usePriceEffect } from './use-price-effect';

const { DIVIDEND, RECEIVE, SEND } = TransactionType;

/** Applies the rules between fields when one of them changes. */
export const useFieldRules = (
  values: TransactionFormValues,
  setValue: SetValue,
  options: TransactionFormOptions & PriceOptions,
  /** The ID of the form's current portfolio. */
  dashboard: number | undefined,
) => {
  const heldSymbols = useDashboardISINS(options.portfolioUUID ?? '');
  const getAccountCurrencies = useAccountCurrencies(options.portfolioUUID);

  // The portfolio was chosen on another tab, or created for the first transaction.
  useDynamicEffect(() => {
    if (dashboard) setValue(TransactionFormField.DASHBOARD, dashboard);
  }, [dashboard]);
  useDynamicEffect(() => setValue(TransactionFormField.INSTRUMENT, null), [values.type]);
  useDynamicEffect(() => {
    if (options.transaction) return;
    for (const [field, currency] of Object.entries(getAccountCurrencies(values.instrument))) {
      setValue(`currencies.${field}`, currency);
    }
  }, [values.instrument?.symbol]);
  useBondsEffect(values, setValue, options);
  const { keepPrice, ...price } = usePriceEffect(values, setValue, options);

  /** The handler for all user input. */
  const onChange: ChangeHandler = (value, field) => {
    if (field === TransactionFormField.PRICE) keepPrice();
    if (field === TransactionFormField.TYPE && !isFitting(value, values.instrument, heldSymbols)) {
      setValue(TransactionFormField.INSTRUMENT, null);
      setValue(TransactionFormField.PRICE, '');
    }
    setValue(field, value);
  };
  return { ...price, onChange };
};

/**
 * Whether an instrument can have a transaction of this type. Dividends need a held instrument, and
 * only coins can be sent or received.
 */
const isFitting = (
  type: unknown,
  instrument: FormInstrument | null,
  heldSymbols: readonly (string | undefined)[],
) => {
  if (!instrument) return true;
  if (type === DIVIDEND) return heldSymbols.includes(instrument.symbol);
  return is.crypto(instrument.category) || (type !== RECEIVE && type !== SEND);
};
