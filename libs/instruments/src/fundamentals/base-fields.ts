import type { TextName, Translate } from '@korvane/translations';
import { formatPercent, type Nullish, validate } from '@korvane/utils';
import { formatPrice, type PriceFormat } from '../vocabulary/format-price';
import {
  type Fundamentals,
  fundamentalsIs,
  getInstrumentOriginalCurrency,
} from '../vocabulary/fundamentals';
import { type InstrumentField, type Texts, translateField } from './field';
import { FORMATS, type FormatContext } from './formats';

interface Row extends Texts {
  id: string;
  /** The field of the fundamentals that holds the value. */
  source: string;
  isKnown: (value: unknown) => boolean;
  format: (value: never, context: FormatContext) => InstrumentField['value'];
}

const figure = (
  [id, source]: readonly [id: TextName<'instrument'>, source: string],
  format: Row['format'],
  texts: Partial<Texts> = {},
): Row => ({ id, source, format, title: id, isKnown: validate, ...texts });

const fact = (id: TextName<'instrument'>, format: Row['format'] = FORMATS.plain): Row => ({
  id,
  source: id,
  title: id,
  isKnown: Boolean,
  format,
});

const STOCK_ROWS: readonly Row[] = [
  figure(['market_cap', 'market_capitalization'], FORMATS.reported),
  figure(['beta', 'beta'], FORMATS.number, {
    title: '5y_beta',
    description: '5j_beta_explanation',
  }),
  figure(['eps', 'earnings_per_share'], FORMATS.amount, { description: 'eps_explanation' }),
  figure(['free_float', 'free_float'], FORMATS.count, { description: 'free_float_explanation' }),
  figure(['p_e_ratio', 'price_earnings_ratio'], FORMATS.number, {
    description: 'pe_ratio_explanation',
  }),
  figure(['revenue', 'revenue'], FORMATS.reported),
  figure(['ebitda', 'ebitda'], FORMATS.reported, { description: 'ebitda_explanation' }),
  figure(['free_cashflow', 'free_cashflow'], FORMATS.reported, {
    description: 'free_cash_explanation',
  }),
];

const BOND_ROWS: readonly Row[] = [
  {
    ...fact('coupon_rate', (rate: number, { locale }) =>
      formatPercent(rate / 100, { locale, maximumFractionDigits: 3 }),
    ),
    // A rate of 0 is shown, because some bonds pay no interest.
    isKnown: Number.isFinite,
  },
  fact('maturity', FORMATS.date),
  fact('issue_date', FORMATS.date),
  fact('base_currency'),
  fact('issuer'),
  fact('duration'),
];

const getRows = (fundamentals: object | Nullish) => {
  if (fundamentalsIs.stock(fundamentals)) return STOCK_ROWS;
  return fundamentalsIs.bond(fundamentals) ? BOND_ROWS : [];
};

interface Valued {
  value?: number | null;
}

interface Options {
  /** The close of the previous day. */
  eod: Valued | Nullish;
  formatterPayload: PriceFormat;
  fundamentals: Fundamentals | Nullish;
  t: Translate;
  /** The prices of the last trading day, whose first point is the opening price. */
  timeseries: readonly Valued[];
}

/** The opening and closing prices, then the key figures of a stock or the terms of a bond. */
export const composeBaseFields = ({
  eod,
  formatterPayload,
  fundamentals,
  t,
  timeseries,
}: Options): InstrumentField[] => {
  const open = timeseries[0]?.value;
  const context: FormatContext = {
    locale: formatterPayload.locale,
    currency: formatterPayload.currency,
    ownCurrency: getInstrumentOriginalCurrency(fundamentals),
  };
  const prices = [
    { id: 'open' as const, price: open },
    { id: 'close' as const, price: validate(open) ? eod?.value : undefined },
  ].map(({ id, price }) => ({
    id,
    ...translateField(t, { title: id }),
    value: formatPrice(price ?? 0, formatterPayload),
    valid: validate(price),
  }));
  const others = getRows(fundamentals).map(({ id, source, isKnown, format, ...texts }) => {
    const value = (fundamentals as Record<string, unknown> | Nullish)?.[source];
    const valid = isKnown(value);
    return {
      id,
      ...translateField(t, texts),
      value: valid ? format(value as never, context) : undefined,
      valid,
    };
  });
  return [...prices, ...others].filter(({ valid }) => valid);
};
