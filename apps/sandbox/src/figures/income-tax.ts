import { dayText } from '../calendar.ts';
import { type Decimal, decimal, portion, times } from './decimal.ts';
import type { Prices } from './prices.ts';

export interface TaxSettings {
  /** The tax allowance of a year in `currency`; 0 without one. */
  allowance: number;
  currency: string;
  /** The tax rate of dividends; 0 if taxes are switched off. */
  rate: number;
}

export interface Taxes {
  recorded: Decimal;
  /** The tax after the allowance. */
  due: Decimal;
  /** The tax without an allowance. */
  full: Decimal;
}

export type IncomeTax = (amount: Decimal, recorded: Decimal, day: number) => Taxes;

/**
 * Computes the taxes of dividends in their order, because each reduces the allowance of its year.
 */
export function createIncomeTax(
  settings: TaxSettings,
  { currency, exchange }: Prices,
  today: number,
): IncomeTax {
  const rate = decimal(settings.rate);
  const left = new Map<string, Decimal>();

  return (amount, recorded, day) => {
    const rest = amount - recorded;
    if (rate === 0n || rest <= 0n) {
      return { recorded, due: recorded, full: recorded };
    }
    const year = dayText(day).slice(0, 4);
    const allowance = left.get(year) ?? decimal(settings.allowance);
    // Future exchange rates are unknown.
    const rateDay = Math.min(day, today);
    const compared = exchange.convert(rest, currency, settings.currency, rateDay);
    const free = allowance - compared < 0n ? allowance : compared;
    left.set(year, allowance - free);
    const added = times(rest, rate);
    return {
      recorded,
      due: recorded + added - portion(added, free, compared),
      full: recorded + added,
    };
  };
}
