import type { Translate } from '@korvane/translations';
import {
  formatPercent,
  formatToCompactCurrency,
  formatToFixed,
  interpolate,
  isNullish,
  type Nullish,
  validate,
} from '@korvane/utils';
import { type Fundamentals, fundamentalsIs } from '../vocabulary/fundamentals';
import { type InstrumentField, translateField } from './field';

interface FieldsOptions {
  fundamentals: Fundamentals | Nullish;
  locale: string;
  t: Translate;
}

/** The rank and the size of a cryptocurrency compared with the others. */
export const composeCryptoFields = ({
  fundamentals,
  locale,
  t,
}: FieldsOptions): InstrumentField[] => {
  if (!fundamentalsIs.crypto(fundamentals)) return [];
  const { dominance, market_cap, market_cap_currency: currency, rank } = fundamentals;
  return [
    { id: 'rank' as const, value: `#${rank}`, valid: Boolean(rank) },
    {
      id: 'market_cap' as const,
      value: formatToCompactCurrency(market_cap, { currency, locale }),
      valid: validate(market_cap),
    },
    {
      id: 'dominance' as const,
      value: formatPercent((dominance ?? 0) / 100, { locale }),
      valid: validate(dominance),
    },
  ]
    .filter(({ valid }) => valid)
    .map((field) => ({ ...field, ...translateField(t, { title: field.id }) }));
};

interface Supply {
  /** The number from the API. */
  original: number;
  title: string;
  value: string;
}

export interface SupplyFigures {
  circulating: Supply;
  /** Missing if the supply is unlimited. */
  max?: Supply & {
    /** The circulating share of the maximum, in percent. `relative` is the same as text. */
    interpolated: number;
    relative: string;
  };
}

interface SuppliesOptions {
  fundamentals: Fundamentals | Nullish;
  language: string;
  t: Translate;
}

/** How much of a cryptocurrency exists, and how much there can be. */
export const composeSupplies = ({
  fundamentals,
  language: locale,
  t,
}: SuppliesOptions): SupplyFigures | undefined => {
  if (!fundamentalsIs.crypto(fundamentals)) return undefined;
  const { circulating_supply: circulating, max_supply: most } = fundamentals;
  if (!circulating) return undefined;

  const describe = (name: 'current' | 'max', original: number): Supply => ({
    original,
    title: t(`instrument:supply_${name}`),
    value: formatToFixed({ value: original, locale }),
  });
  const figures = { circulating: describe('current', circulating) };
  if (isNullish(most) || most === 0) return figures;
  const interpolated = interpolate(circulating, [0, most], [0, 100]);
  return {
    ...figures,
    max: {
      ...describe('max', most),
      interpolated,
      relative: formatPercent(interpolated / 100, { locale }),
    },
  };
};
