/** The fields that every dividend has. */
export type Payment = {
  /** The amount before taxes. */
  amount: number;
  /** For example 2026-04-30. */
  pay_date: string;
  taxes?: number | null;
};

/** The format of pay dates. Dates in this format can be compared as texts. */
export const DATE_FORMAT = 'YYYY-MM-DD';

type PayDate = Pick<Payment, 'pay_date'>;

/** Whether the pay date is today or earlier. */
export const isPaidDividend = ({ pay_date }: PayDate) => pay_date <= getToday();
export const isPaidDividends = (dividends: readonly PayDate[]) => dividends.some(isPaidDividend);

export const getPayYear = ({ pay_date }: PayDate) => Number(pay_date.slice(0, 4));
/** From 0 to 11. */
export const getPayMonth = ({ pay_date }: PayDate) => Number(pay_date.slice(5, 7)) - 1;

/** Written without the date library, which is too slow for thousands of dividends. */
const getToday = () => {
  const now = new Date();
  const pad = (part: number) => `${part}`.padStart(2, '0');
  return `${now.getFullYear()}-${pad(now.getMonth() + 1)}-${pad(now.getDate())}`;
};

/** The amount after taxes. */
export const getNetAmount = ({ amount, taxes }: Payment) => amount - (taxes ?? 0);

/** Returns 0 instead of an infinite or undefined quotient. */
export const safeDivide = (a: number, b: number) => {
  const quotient = a / b;
  return Number.isFinite(quotient) ? quotient : 0;
};
