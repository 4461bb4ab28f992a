import { dayText } from '../calendar.ts';
import type { Book } from './book.ts';
import { toNumber } from './decimal.ts';
import type { Income } from './income.ts';

interface PortfolioDividend {
  /** Gross. */
  amount: number;
  dividend_type: 'forecasted' | 'regular';
  ex_date: string;
  /** The difference to a year earlier. */
  growth: number;
  isin: string;
  pay_date: string;
  /** The dividend of one unit after taxes. */
  price: number;
  taxes: number;
  units: number;
  /** Gross, as a fraction of the price. */
  yield_amount: number;
}

/** The oldest first, without coupons, which count as interest. */
export function readDividends({ incomes }: Book): PortfolioDividend[] {
  return incomes.filter(({ isCoupon }) => !isCoupon).map((income) => toDividend(income, 'due'));
}

/**
 * With coupons, and only with recorded taxes, because the instrument's page computes the others.
 */
export function readInstrumentDividends({ incomes }: Book, isin: string): PortfolioDividend[] {
  return incomes
    .filter(({ symbol }) => symbol === isin)
    .map((income) => toDividend(income, 'recorded'));
}

function toDividend(income: Income, kind: 'due' | 'recorded'): PortfolioDividend {
  const { amount, price, units } = income;
  const taxes = toNumber(income.taxes[kind]);
  return {
    amount,
    dividend_type: income.isForecast ? 'forecasted' : 'regular',
    ex_date: dayText(income.exDay),
    growth: income.growth,
    isin: income.symbol,
    pay_date: dayText(income.payDay),
    price: units && (amount - taxes) / units,
    taxes,
    units,
    yield_amount: units && price && amount / units / price,
  };
}
