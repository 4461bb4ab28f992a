import { DAY_MS, dayText, workdayFrom } from '../calendar.ts';
import type { Dividend, Facts } from './instrument.ts';
import { seedOf } from './walk.ts';

/** The year of the dividends in the tables. */
const TABLE_YEAR = 2024;
const DAYS_FROM_EX_TO_PAY = 7;
/** The days between the announcement of a dividend and its ex-day. */
const DAYS_OF_NOTICE = 21;
const DAYS_OF_FORECAST = 365;

/** Whether the dividend isn't announced yet, so that it is forecasted from the year before. */
export function isForecast(exDay: number, today: number): boolean {
  return exDay > today + DAYS_OF_NOTICE;
}

/**
 * The dividends of an instrument from a day on, including forecasts for the next year. `unitsOn`
 * gives the number of the table's units for one unit of a day.
 */
export function planDividends(
  facts: Facts,
  first: string,
  today: number,
  unitsOn: (day: number) => number,
): Dividend[] {
  const last = dayText(today + DAYS_OF_FORECAST);
  const { currency = '', dividend, paid = '', paid_since, symbol = '' } = facts;
  const months = paid.split(' ').filter(Boolean).map(Number);
  const seed = seedOf(symbol);
  const growth = 1.02 + (seed % 7) / 100;
  const years = Array.from(
    { length: Number(last.slice(0, 4)) - Number(first.slice(0, 4)) + 1 },
    (_, index) => Number(first.slice(0, 4)) + index,
  );
  return years
    .flatMap((year) =>
      months.map((month): Dividend => {
        const payDay = workdayFrom(Date.UTC(year, month - 1, 9 + (seed % 15)) / DAY_MS);
        const exDay = payDay - DAYS_FROM_EX_TO_PAY;
        const likeThatOf = isForecast(exDay, today) ? year - 1 : year;
        const yearly = Number(dividend) * growth ** (likeThatOf - TABLE_YEAR) * unitsOn(exDay);
        return {
          id: `${symbol}-${dayText(payDay)}`,
          amount: Number((yearly / months.length).toPrecision(3)),
          currency,
          ex_date: dayText(exDay),
          pay_date: dayText(payDay),
        };
      }),
    )
    .filter(
      ({ ex_date, pay_date }) =>
        ex_date >= first && pay_date <= last && pay_date >= (paid_since || first),
    );
}
