import { type Currency, type InstrumentCategoryEnum, TransactionType } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { formatToNonGroupingCurrency, useDashboards } from '@korvane/portfolio';
import { useUserCurrencySelector } from '@korvane/settings';
import { dayjs, readDecimal } from '@korvane/utils';
import Big from 'big.js';
import { round } from 'es-toolkit/math';
import { getDayMoment } from './day-moment';
import { toDecimalText } from './decimals';
import type { TransactionFormOptions, TransactionFormValues } from './types';
import { BOND_UNIT } from './use-bonds-effect';
import { useAccountCurrencies, useFindPosition } from './use-held-positions';

/** The values of an empty form. */
export const getEmptyValues = (
  currency: Currency,
  category: InstrumentCategoryEnum,
  type: TransactionType = TransactionType.BUYING,
): TransactionFormValues => ({
  instrument: null,
  name: '',
  type,
  // Custom assets and coupons have no units to enter.
  units: is.custom(category) || type === TransactionType.COUPON ? '1' : '',
  nominalUnits: '',
  price: '',
  relativePrice: '',
  costs: '',
  taxes: '',
  currentPrice: '',
  timestamp: getDayMoment(Date.now()),
  description: '',
  destinationAddress: '',
  currencies: {
    price: currency,
    taxes: currency,
    costs: currency,
    currentPrice: currency,
    amount: currency,
    nominalUnits: currency,
  },
});

type Options = Pick<
  TransactionFormOptions,
  'defaultCategory' | 'instrument' | 'portfolioUUID' | 'transaction'
>;

/**
 * Returns the initial values of the form: those of the edited transaction, or what is known of a
 * new one.
 */
export const useTransactionFormInitialValues = ({
  instrument = null,
  transaction,
  portfolioUUID,
  defaultCategory,
}: Options): TransactionFormValues => {
  const [dashboards] = useDashboards();
  const empty = getEmptyValues(useUserCurrencySelector(), defaultCategory);
  const held = useFindPosition(portfolioUUID)(transaction?.instrument?.symbol);
  const getAccountCurrencies = useAccountCurrencies(portfolioUUID);
  const isCustom = is.custom(defaultCategory);
  const isCash = is.cash(defaultCategory);
  const dashboard = dashboards.find(({ uuid }) => uuid === portfolioUUID)?.id;
  if (!transaction) {
    return {
      ...empty,
      currencies: { ...empty.currencies, ...getAccountCurrencies(instrument) },
      instrument,
      dashboard,
      type: isCash ? TransactionType.DEPOSIT : TransactionType.BUYING,
    };
  }
  const isCoupon = transaction.transaction_type === TransactionType.COUPON;
  // A coupon may be stored for each unit, but the form asks for its whole amount.
  const price = isCoupon
    ? new Big(transaction.price).times(transaction.units || 1).toFixed()
    : toDecimalText(transaction.price);
  const units = isCoupon ? '1' : toDecimalText(transaction.units || (isCustom ? 1 : 0));
  const priceCurrency = transaction.price_currency as Currency;
  return {
    instrument: transaction.instrument ?? instrument,
    name: transaction.security_name,
    type: transaction.transaction_type as TransactionType,
    units,
    nominalUnits: readDecimal(units)?.times(BOND_UNIT).toFixed() ?? '',
    price,
    relativePrice: price,
    costs: toDecimalText(transaction.costs),
    taxes: toDecimalText(transaction.taxes),
    // For cash, this would be the balance and not a price.
    currentPrice: isCustom && !isCash ? getCurrentPrice(held) : '',
    timestamp: readTime(transaction.timestamp),
    description: transaction.description ?? '',
    destinationAddress: transaction.destination?.address ?? '',
    dashboard: transaction.dashboard,
    currencies: {
      ...empty.currencies,
      price: priceCurrency,
      taxes: transaction.taxes_currency as Currency,
      costs: transaction.costs_currency as Currency,
      amount: priceCurrency,
      nominalUnits: priceCurrency,
    },
  };
};

const DATE_LENGTH = 'YYYY-MM-DD'.length;

/** Imported transactions often have a date without a time. */
const readTime = (text: string) =>
  text.length === DATE_LENGTH ? getDayMoment(text) : dayjs(text).valueOf();

/** The current price of one unit, rounded to cents if it is at least 1. */
const getCurrentPrice = (held: ReturnType<ReturnType<typeof useFindPosition>>) => {
  if (!held?.units) return '';
  const price = held.current_value / held.units;
  return formatToNonGroupingCurrency(price < 1 ? price : round(price, 2));
};
