import type { TransactionCreateInput } from '@korvane/gql';
import { DestinationType } from '@korvane/portfolio';
import type { Nullish } from '@korvane/utils';
import { readDecimal } from './decimals';
import type { TransactionFields } from './field-visibility';
import { getSecurity } from './security';
import type { TransactionFormOptions, TransactionFormValues } from './types';
import { useDashboardId } from './use-dashboard-id';

type Options = Pick<
  TransactionFormOptions,
  'broker' | 'defaultCategory' | 'name' | 'portfolioUUID'
>;

const toNumber = (text: string | Nullish) => readDecimal(text)?.toNumber() ?? 0;

/** Gives a function that turns what was entered into what the server takes. */
export const usePrepareDataForBackend = (options: Options) => {
  const getDashboardId = useDashboardId(options);
  return async (
    values: TransactionFormValues,
    { isAddingNewCustom, visibility }: TransactionFields,
  ): Promise<TransactionCreateInput> => {
    const { defaultCategory } = options;
    const isNamed = visibility.name;
    const { isin, name } = getSecurity(values, { defaultCategory, isAddingNewCustom, isNamed });
    const { currencies } = values;
    return {
      isin,
      // Things that aren't counted are one thing.
      units: toNumber(values.units) || 1,
      costs: toNumber(values.costs),
      taxes: toNumber(values.taxes),
      price: toNumber(values.price),
      current_price: toNumber(values.currentPrice),
      costs_currency: currencies.costs,
      price_currency: currencies.price,
      taxes_currency: currencies.taxes,
      current_price_currency: currencies.currentPrice,
      destination: { address: values.destinationAddress, type: DestinationType.BLOCKCHAIN },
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
