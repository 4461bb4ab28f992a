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
import { usePriceEffect } from './use-price-effect';

const { DIVIDEND, RECEIVE, SEND } = TransactionType;

/** What a change of one field means for others. Answers with the handler for all that is entered. */
export const useFieldRules = (
  values: TransactionFormValues,
  setValue: SetValue,
  /** The portfolio for which the form is meant now. */
  dashboard: number | undefined,
  options: TransactionFormOptions,
): ChangeHandler => {
  const heldSymbols = useDashboardISINS(options.portfolioUUID ?? '');
  const getAccountCurrencies = useAccountCurrencies(options.portfolioUUID);

  // Another tab has chosen the portfolio, or the first entry has made it.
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
  const keepPrice = usePriceEffect(values, setValue, options);

  return (value, field) => {
    if (field === TransactionFormField.PRICE) keepPrice();
    if (field === TransactionFormField.TYPE && !isFitting(value, values.instrument, heldSymbols)) {
      setValue(TransactionFormField.INSTRUMENT, null);
      setValue(TransactionFormField.PRICE, '');
    }
    setValue(field, value);
  };
};

/** Dividends come from what is held, and only coins are sent. */
const isFitting = (
  type: unknown,
  instrument: FormInstrument | null,
  heldSymbols: readonly (string | undefined)[],
) => {
  if (!instrument) return true;
  if (type === DIVIDEND) return heldSymbols.includes(instrument.symbol);
  return is.crypto(instrument.category) || (type !== RECEIVE && type !== SEND);
};
