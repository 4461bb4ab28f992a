import { Currency } from '@korvane/gql';
import type { Translate } from '@korvane/translations';
import { getHoldingPeriod } from '@korvane/utils';

interface Gains {
  /** A fraction, as a number or as text. */
  relative?: number | string | null;
  /** The dates of the purchase and the sale. */
  created?: string | null;
  sold?: string | null;
}

/** The data of an automatic post about a trade. Each field may be missing. */
export interface TradeData {
  security_name?: string | null;
  price?: number | string | null;
  price_currency?: string | null;
  gains?: Gains | null;
}

/** A return in percent. */
export const convertRelative = (gains: Gains | null | undefined): number =>
  toNumber(gains?.relative) * 100;

/** The return of a sale, and the holding period as text. */
export const getRelativeData = (data: TradeData | null | undefined, t?: Translate) => {
  const gains = data?.gains;
  const { range, period } = getHoldingPeriod(gains?.created ?? undefined, gains?.sold ?? undefined);
  const isHeld = Boolean(t && gains?.created && gains.sold && range);
  return {
    relative: {
      value: convertRelative(gains),
      ...(isHeld && { invested: t?.(`community_deprecated:${period}`, { count: range }) }),
    },
  };
};

/** The price of one unit. */
export const getAbsoluteData = (data: TradeData | null | undefined) => {
  const price = toNumber(data?.price);
  const currency = data?.price_currency || Currency.NOT_AVAILABLE;
  return { absolute: { price, value: price, currency } };
};

const toNumber = (value: unknown) => Number(value) || 0;
