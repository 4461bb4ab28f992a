import { dayText } from '../calendar.ts';
import { type Decimal, decimal, portion, times } from './decimal.ts';
import type { Prices } from './prices.ts';

export interface TaxSettings {
  /** What of a year's dividends stays free of the rate, in `currency`; 0 for nothing. */
  allowance: number;
  currency: string;
  /** The share of a dividend that is paid as tax; 0 if taxes are switched off. */
  rate: number;
}

export interface Taxes {
  recorded: Decimal;
  /** With the rate on what the allowance leaves. */
  due: Decimal;
  /** With the rate and without an allowance. */
  full: Decimal;
}

export type IncomeTax = (amount: Decimal, recorded: Decimal, day: number) => Taxes;

/** Taxes dividends one after the other, since each uses up a part of its year's allowance. */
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
    // Nobody knows the rates to come.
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
