import { Currency } from '@korvane/gql';
import type { Translate } from '@korvane/translations';
import { getPeriod } from '@korvane/utils';

interface Gains {
  /** A fraction, as a number or as text. */
  relative?: number | string | null;
  /** When it was bought and sold. */
  created?: string | null;
  sold?: string | null;
}

/** What the news of a trade say of it; whoever wrote them may have left out anything. */
export interface TradeData {
  security_name?: string | null;
  price?: number | string | null;
  price_currency?: string | null;
  gains?: Gains | null;
}

/** A return in per cent. */
export const convertRelative = (gains: Gains | null | undefined): number =>
  toNumber(gains?.relative) * 100;

/** What a sale has brought and, in words, how long the instrument was held. */
export const getRelativeData = (data: TradeData | null | undefined, t?: Translate) => {
  const gains = data?.gains;
  const { range, period } = getPeriod(gains?.created ?? undefined, gains?.sold ?? undefined);
  const isHeld = Boolean(t && gains?.created && gains.sold && range);
  return {
    relative: {
      value: convertRelative(gains),
      ...(isHeld && { invested: t?.(`community_deprecated:${period}`, { count: range }) }),
    },
  };
};

/** What one unit has cost. */
export const getAbsoluteData = (data: TradeData | null | undefined) => {
  const price = toNumber(data?.price);
  const currency = data?.price_currency || Currency.NOT_AVAILABLE;
  return { absolute: { price, value: price, currency } };
};

const toNumber = (value: unknown) => Number(value) || 0;
