/** What every record of a dividend tells, whoever receives it. */
export type Payment = {
  /** Gross. */
  amount: number;
  /** Such as 2026-04-30. */
  pay_date: string;
  taxes?: number | null;
};

/** In which pay dates are written; so written, later days are greater texts. */
export const DATE_FORMAT = 'YYYY-MM-DD';

type PayDate = Pick<Payment, 'pay_date'>;

/** Whether the money is there: its day has begun. */
export const isPaidDividend = ({ pay_date }: PayDate) => pay_date <= getToday();
export const isPaidDividends = (dividends: readonly PayDate[]) => dividends.some(isPaidDividend);

export const getPayYear = ({ pay_date }: PayDate) => Number(pay_date.slice(0, 4));
/** From 0 to 11. */
export const getPayMonth = ({ pay_date }: PayDate) => Number(pay_date.slice(5, 7)) - 1;

/** Thousands of dividends ask for it in a row, and the date library takes its time. */
const getToday = () => {
  const now = new Date();
  const pad = (part: number) => `${part}`.padStart(2, '0');
  return `${now.getFullYear()}-${pad(now.getMonth() + 1)}-${pad(now.getDate())}`;
};

/** What is left of it after taxes. */
export const getNetAmount = ({ amount, taxes }: Payment) => amount - (taxes ?? 0);

/** 0 where there is nothing to divide by. */
export const safeDivide = (a: number, b: number) => {
  const quotient = a / b;
  return Number.isFinite(quotient) ? quotient : 0;
};
