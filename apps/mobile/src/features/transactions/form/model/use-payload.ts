import type { TransactionCreateInput, TransactionUpdateInput } from '@korvane/gql';
import { DestinationType } from '@korvane/portfolio';
import { type Nullish, readDecimal } from '@korvane/utils';
import { pickBy } from 'es-toolkit/object';
import { isEqual } from 'es-toolkit/predicate';
import { type Detail, isAsked, type TransactionFields } from './field-visibility';
import { getSecurity } from './security';
import type { TransactionFormOptions, TransactionFormValues } from './types';
import { useDashboardId } from './use-dashboard-id';

type Options = Pick<
  TransactionFormOptions,
  'broker' | 'defaultCategory' | 'name' | 'portfolioUUID' | 'transaction'
>;

const toNumber = (text: string | Nullish) => readDecimal(text)?.toNumber() ?? 0;

/** Returns a function that converts the form's values into the payload of a request. */
export const usePrepareDataForBackend = (options: Options) => {
  const getDashboardId = useDashboardId(options);
  return async (
    values: TransactionFormValues,
    { isAddingNewCustom, kept, visibility }: TransactionFields,
  ): Promise<TransactionCreateInput> => {
    const { defaultCategory, transaction } = options;
    const isNamed = visibility.name;
    // An edited transaction keeps its instrument if the form doesn't ask for one.
    const instrument =
      values.instrument ?? (visibility.instrument ? null : (transaction?.instrument ?? null));
    const { isin, name } = getSecurity(
      { instrument, name: values.name },
      { defaultCategory, isAddingNewCustom, isNamed },
    );
    const { currencies } = values;
    const isMeant = (field: Detail) => isAsked(field, visibility) || kept.includes(field);
    const read = (field: Exclude<Detail, 'destinationAddress'>) =>
      isMeant(field) ? toNumber(values[field]) : 0;
    const payload = {
      isin,
      // Custom assets have one unit.
      units: read('units') || 1,
      costs: read('costs'),
      taxes: read('taxes'),
      price: toNumber(values.price),
      current_price: read('currentPrice'),
      costs_currency: currencies.costs,
      price_currency: currencies.price,
      taxes_currency: currencies.taxes,
      current_price_currency: currencies.currentPrice,
      destination: {
        address: isMeant('destinationAddress') ? values.destinationAddress : '',
        type: DestinationType.BLOCKCHAIN,
      },
      description: values.description,
      transaction_type: values.type,
      security_name: name,
      timestamp: new Date(values.timestamp).toISOString(),
      is_timestamp_estimated: false,
      is_price_estimated: false,
    };
    return { ...payload, dashboard: await getDashboardId(values, payload) };
  };
};

/**
 * Returns only the values that differ from the stored ones, because another window may have changed
 * the rest. The portfolio of a transaction can't be changed.
 */
export const toChange = (
  { dashboard: _, ...payload }: TransactionCreateInput,
  known: Partial<TransactionCreateInput> = {},
): TransactionUpdateInput => {
  const changed = Object.entries(payload)
    .filter(([field, value]) => !isEqual(value, known[field as keyof typeof payload]))
    .map(([field]) => getSubject(field));
  // The meaning of a unit depends on the instrument.
  if (changed.includes('isin')) changed.push('units', 'transaction_type');
  return pickBy(payload, (_, field) => changed.includes(getSubject(field)));
};

/**
 * The field that a detail belongs to: "price_currency" and "is_price_estimated" are sent with
 * "price".
 */
const getSubject = (field: string) => field.replace(/^is_|_currency$|_estimated$/g, '');
