import { useTranslation } from '@korvane/translations';
import { formatNumber, getPrecision, type Nullish } from '@korvane/utils';
import type { InstrumentPositionFigures } from './position-figures';

/** A formatted value with its title. */
export interface DisplayFigure {
  title: string;
  /** Explains the value. */
  info?: string;
  value: string;
}

export interface ReturnFigure extends Omit<DisplayFigure, 'value'> {
  absolute: number;
  /** In percent. */
  relative: number;
}

interface Options {
  position: InstrumentPositionFigures | Nullish;
  spendings: { costs: number; taxes: number };
  locale: string;
  currency: string;
}

/** The translation keys of the returns. Gains and losses have different titles. */
const RETURNS = {
  price: {
    source: 'returns',
    gain: 'instrument:portfolio_price_gain',
    loss: 'instrument:portfolio_price_loss',
    info: 'instrument:portfolio_price_gain_loss_explanation',
  },
  realized: {
    source: 'realizedReturn',
    gain: 'instrument:portfolio_realized_return',
    loss: 'instrument:portfolio_realized_loss',
    info: 'instrument:portfolio_realized_return_loss_explanation',
  },
  total: {
    source: 'totalReturn',
    gain: 'instrument:portfolio_total_return',
    loss: 'instrument:portfolio_total_loss',
    info: 'instrument:portfolio_total_return_loss_explanation',
  },
} as const;

const UNIT_DIGITS = 3;

/** Rounds to three decimals, unless that would show a small number of units as zero. */
const formatUnits = (units: number, locale: string) =>
  formatNumber(units, {
    locale,
    minimumFractionDigits: 0,
    maximumFractionDigits: Math.abs(units) < 10 ** -UNIT_DIGITS ? getPrecision(units) : UNIT_DIGITS,
  });

/** Returns the formatted figures of a position. */
export const usePositionPerformance = ({ position, spendings, locale, currency }: Options) => {
  const { t } = useTranslation();
  const toAmount = (value: number) => formatNumber(value, { currency, locale });
  const toReturn = (kind: keyof typeof RETURNS): ReturnFigure | undefined => {
    const { source, gain, loss, info } = RETURNS[kind];
    const figure = position?.[source];
    if (!figure) return undefined;
    return { title: t(figure.absolute >= 0 ? gain : loss), info: t(info), ...figure };
  };
  return {
    allTimeReturn: toReturn('price'),
    realizedReturn: toReturn('realized'),
    totalReturn: toReturn('total'),
    ...(position && {
      currentPrice: {
        title: t('instrument:portfolio_current_price'),
        value: toAmount(position.total),
      },
      buyIn: {
        title: t('instrument:portfolio_invested'),
        info: t('instrument:portfolio_invested_explanation'),
        value: toAmount(position.buyIn),
      },
      averageBuyIn: {
        title: t('instrument:portfolio_average_buy_in'),
        value: toAmount(position.averageBuyIn),
      },
      splits: position.splits,
      units: {
        title: t('instrument:portfolio_units'),
        value: formatUnits(position.units, locale),
      },
    }),
    taxes: { title: t('instrument:portfolio_taxes'), value: toAmount(spendings.taxes) },
    costs: { title: t('instrument:portfolio_costs'), value: toAmount(spendings.costs) },
  };
};
