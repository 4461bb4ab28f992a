import type { InstrumentCategoryEnum } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { randomInt } from 'es-toolkit/math';
import type { TransactionFormValues } from './types';

interface Options {
  defaultCategory: InstrumentCategoryEnum;
  isAddingNewCustom: boolean;
  /** The form asks for the name, so that it counts for what is known already, too. */
  isNamed?: boolean;
}

const HIGHEST_NUMBER = 10_000_000;

/** What an entry is about. Things without a market get a symbol of their own. */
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
