import type { TransactionCreateInput, TransactionUpdateInput } from '@korvane/gql';
import { DestinationType } from '@korvane/portfolio';
import type { Nullish } from '@korvane/utils';
import { omit } from 'es-toolkit/object';
import { readDecimal } from './decimals';
import { isAsked, type TransactionFields } from './field-visibility';
import { getSecurity } from './security';
import type { TransactionFormField, TransactionFormOptions, TransactionFormValues } from './types';
import { useDashboardId } from './use-dashboard-id';

type Options = Pick<
  TransactionFormOptions,
  'broker' | 'defaultCategory' | 'name' | 'portfolioUUID' | 'transaction'
>;

const toNumber = (text: string | Nullish) => readDecimal(text)?.toNumber() ?? 0;

/** Gives a function that turns what was entered into what the server takes. */
export const usePrepareDataForBackend = (options: Options) => {
  const getDashboardId = useDashboardId(options);
  return async (
    values: TransactionFormValues,
    { isAddingNewCustom, visibility }: TransactionFields,
  ): Promise<TransactionCreateInput> => {
    const { defaultCategory, transaction } = options;
    const isNamed = visibility.name;
    // Where no instrument is asked for, an entry that is changed stays with its own.
    const instrument =
      values.instrument ?? (visibility.instrument ? null : (transaction?.instrument ?? null));
    const { isin, name } = getSecurity(
      { instrument, name: values.name },
      { defaultCategory, isAddingNewCustom, isNamed },
    );
    const { currencies } = values;
    const read = (field: 'units' | 'costs' | 'taxes' | 'currentPrice') =>
      isAsked(field, visibility) ? toNumber(values[field]) : 0;
    return {
      isin,
      // Things that aren't counted are one thing.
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
        address: visibility.destinationAddress ? values.destinationAddress : '',
        type: DestinationType.BLOCKCHAIN,
      },
      description: values.description,
      transaction_type: values.type,
      security_name: name,
      timestamp: new Date(values.timestamp).toISOString(),
      is_timestamp_estimated: false,
      is_price_estimated: false,
      dashboard: await getDashboardId(values),
    };
  };
};

/** What the request calls the fields that an entry may keep. */
const KEYS: Partial<Record<TransactionFormField, (keyof TransactionUpdateInput)[]>> = {
  units: ['units'],
  costs: ['costs', 'costs_currency'],
  taxes: ['taxes', 'taxes_currency'],
  currentPrice: ['current_price', 'current_price_currency'],
  destinationAddress: ['destination'],
};

/** The change of an entry: what isn't named stays as it was, and so does its portfolio. */
export const toChange = (
  { dashboard: _, ...payload }: TransactionCreateInput,
  kept: TransactionFields['kept'] = [],
): TransactionUpdateInput =>
  omit(
    payload as TransactionUpdateInput,
    kept.flatMap((field) => KEYS[field] ?? []),
  );
