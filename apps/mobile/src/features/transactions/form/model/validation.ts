import type { InstrumentCategoryEnum } from '@korvane/gql';
import { is } from '@korvane/instruments';
import type { TextKey } from '@korvane/translations';
import {
  includes,
  isDecimalNumber,
  isNotNullish,
  readDecimal,
  VALIDATE_NUMBER_LIMIT,
} from '@korvane/utils';
import { pickBy } from 'es-toolkit/object';
import { getIsCryptoType } from '../../../../components/transactions/transaction-types';
import type { TransactionFields } from './field-visibility';
import type { TransactionFormField, TransactionFormValues } from './types';

const REQUIRED_KEY = 'validations:required';
const POSITIVE_KEY = 'validations:positive_number';
const DECIMAL_KEY = 'validations:decimal_number';
const DIGITS_KEY = 'validations:digits';
const LENGTH_KEY = 'validations:max_255';
const CRYPTO_KEY = 'validations:only_crypto';

const LONGEST_TEXT = 255;

const findNumberFault = (text: string | null, isZeroAllowed = false) => {
  if (text === '') return;
  const number = readDecimal(text);
  if (!number || (number.eq(0) && !isZeroAllowed)) return POSITIVE_KEY;
  const [whole = ''] = (text ?? '').split(/[.,]/);
  if (whole.length > VALIDATE_NUMBER_LIMIT) return DIGITS_KEY;
  return isDecimalNumber(text ?? '', VALIDATE_NUMBER_LIMIT) ? undefined : DECIMAL_KEY;
};

const findLengthFault = (text: string) => (text.length > LONGEST_TEXT ? LENGTH_KEY : undefined);

/**
 * Returns the translation keys of the errors, by field. Hidden fields are neither validated nor
 * sent.
 */
export const findFaults = (
  values: TransactionFormValues,
  {
    isPortfolioGone,
    kept,
    visibility,
  }: Pick<TransactionFields, 'isPortfolioGone' | 'kept' | 'visibility'>,
  category: InstrumentCategoryEnum,
) => {
  const { dashboard, instrument, type } = values;
  const required = (field: TransactionFormField) => (values[field] ? undefined : REQUIRED_KEY);
  const isCoinMissing =
    getIsCryptoType(type) && instrument && is.crypto(category) && !is.crypto(instrument.category);

  const faults: { [Field in TransactionFormField]?: TextKey } = {
    dashboard: Number(dashboard) > 0 && !isPortfolioGone ? undefined : REQUIRED_KEY,
    instrument: required('instrument') ?? (isCoinMissing ? CRYPTO_KEY : undefined),
    name: findLengthFault(values.name) ?? required('name'),
    units: findNumberFault(values.units) ?? required('units'),
    price: findNumberFault(values.price) ?? required('price'),
    costs: findNumberFault(values.costs, true),
    taxes: findNumberFault(values.taxes, true),
    currentPrice: findNumberFault(values.currentPrice) ?? required('currentPrice'),
    destinationAddress: findLengthFault(values.destinationAddress),
    nominalUnits: findNumberFault(values.nominalUnits) ?? required('nominalUnits'),
    relativePrice: findNumberFault(values.relativePrice) ?? required('relativePrice'),
  };
  const isStored = (field: TransactionFormField) => visibility[field] && !includes(kept, field);
  return pickBy(faults, (fault, field) => isNotNullish(fault) && isStored(field)) as Record<
    string,
    TextKey
  >;
};
