import type { InstrumentCategoryEnum } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { randomInt } from 'es-toolkit/math';
import type { TransactionFormValues } from './types';

interface Options {
  defaultCategory: InstrumentCategoryEnum;
  isAddingNewCustom: boolean;
  /** Whether the form has a name field. Its value then also renames a known asset. */
  isNamed?: boolean;
}

const HIGHEST_NUMBER = 10_000_000;

/** Returns the symbol and name of a transaction's asset. New custom assets get a random symbol. */
export const getSecurity = (
  { instrument, name }: Pick<TransactionFormValues, 'instrument' | 'name'>,
  { defaultCategory, isAddingNewCustom, isNamed = isAddingNewCustom }: Options,
) => {
  const category = instrument?.category ?? defaultCategory;
  if (!is.custom(category)) {
    if (!instrument) throw new Error('Instrument is not exist');
    return { isin: instrument.symbol, name: instrument.short_name };
  }
  const known = isAddingNewCustom ? null : instrument;
  return {
    isin: known?.symbol ?? `_CUSTOM_${category}_${randomInt(1, HIGHEST_NUMBER + 1)}`,
    name: (isNamed && name) || known?.name || known?.short_name || name,
  };
};
