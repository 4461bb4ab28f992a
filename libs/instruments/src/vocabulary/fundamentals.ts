import { Currency, type GetInstrumentDetailsQuery } from '@korvane/gql';
import type { Nullish } from '@korvane/utils';

export type InstrumentDetails = NonNullable<GetInstrumentDetailsQuery['details']>;
/** Details of an instrument besides its price. Each kind has its own fields. */
export type Fundamentals = NonNullable<InstrumentDetails['fundamentals']>;

type With<Field extends string> = Extract<Fundamentals, { [Name in Field]: unknown }>;

const isNamed =
  <Kind extends object = object>(typeName: string) =>
  (fundamentals: object | Nullish): fundamentals is Kind =>
    (fundamentals as { __typename?: string } | Nullish)?.__typename === typeName;

/** Checks the kind by the type name from the API, so it also works if fields are missing. */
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

/** Whether this kind of instrument can pay dividends. This one may have paid none. */
export const paysDividends = (instrument: { fundamentals?: object | null } | Nullish) =>
  Boolean(instrument?.fundamentals && 'dividends' in instrument.fundamentals);

/** The currency of the instrument's own figures. */
export const getInstrumentOriginalCurrency = (fundamentals: object | Nullish) =>
  fundamentals && 'currency' in fundamentals
    ? (fundamentals.currency as string | null)
    : Currency.NOT_AVAILABLE;
