import { Currency, type GetInstrumentDetailsQuery } from '@korvane/gql';
import type { Nullish } from '@korvane/utils';

export type InstrumentDetails = NonNullable<GetInstrumentDetailsQuery['details']>;
/** What is known of an instrument beyond its price; each kind has fields of its own. */
export type Fundamentals = NonNullable<InstrumentDetails['fundamentals']>;

type With<Field extends string> = Extract<Fundamentals, { [Name in Field]: unknown }>;

const isNamed =
  <Kind extends object = object>(typeName: string) =>
  (fundamentals: object | Nullish): fundamentals is Kind =>
    (fundamentals as { __typename?: string } | Nullish)?.__typename === typeName;

/** Tells the kinds apart by the type that the API names, so also where a field is missing. */
export const fundamentalsIs = {
  crypto: isNamed<With<'circulating_supply'>>('Crypto'),
  stock: isNamed<With<'beta'>>('Stock'),
  bond: isNamed<With<'coupon_rate'>>('Bond'),
  etf: isNamed<With<'fund_size'>>('ETF'),
  mutualFund: isNamed<With<'sectors' | 'issuer'>>('MutualFund'),
  index: isNamed<With<'total_holdings'>>('Index'),
  other: isNamed('Other'),
  derivative: isNamed('Derivative'),
};

/** Whether instruments of its kind pay dividends, whatever this one has paid. */
export const paysDividends = (instrument: { fundamentals?: object | null } | Nullish) =>
  Boolean(instrument?.fundamentals && 'dividends' in instrument.fundamentals);

/** The currency in which an instrument's own figures are given. */
export const getInstrumentOriginalCurrency = (fundamentals: object | Nullish) =>
  fundamentals && 'currency' in fundamentals
    ? (fundamentals.currency as string | null)
    : Currency.NOT_AVAILABLE;
