const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];

/** Portfolios contain no older transactions. */
const FIRST_YEAR = '1900';

/**
 * The order of days and months between slashes or hyphens. Between full stops, the day comes first.
 */
export type DayOrder = 'day first' | 'month first';

/** Reads the date of a text, without converting its time zone. */
export function readStatementDay(text: string, order: DayOrder | undefined): string | undefined {
  const date = text.trim();
  const [, year, month, day] =
    /^(\d{4})[-/.]?(\d\d)[-/.]?(\d\d)(?!\d)/.exec(date) ?? readNamedMonth(date) ?? [];
  if (year && month && day) {
    return toDay(year, month, day);
  }
  // In 24-03-15, the year can be at either end.
  const [, first = '', sign, second = '', end = ''] =
    /^(\d{1,2})([-/.])(\d{1,2})\2(\d{4}|(?<!-)\d\d)(?!\d)/.exec(date) ?? [];
  if (sign !== '.' && !order && first !== second) {
    return undefined;
  }
  return sign !== '.' && order === 'month first'
    ? toDay(end, first, second)
    : toDay(end, second, first);
}

/** Finds the order of days and months from the unambiguous dates of a statement. */
export function findDayOrder(texts: readonly string[]): DayOrder | undefined {
  const dates = texts.flatMap((text) => {
    const [, first, , second] = /^\s*(\d{1,2})([-/])(\d{1,2})\2\d/.exec(text) ?? [];
    return first && second ? [[Number(first), Number(second)] as const] : [];
  });
  const isDayFirst = dates.some(([first]) => first > 12);
  const isMonthFirst = dates.some(([, second]) => second > 12);
  if (isDayFirst === isMonthFirst) {
    return undefined;
  }
  return isDayFirst ? 'day first' : 'month first';
}

function readNamedMonth(date: string): string[] | undefined {
  const [, day = '', name = '', year = ''] =
    /^(\d{1,2})[-. ]+([a-z]{3})[a-z]*[-., ]+(\d{4})/i.exec(date) ?? [];
  const month = MONTHS.indexOf(name.toLowerCase()) + 1;
  return month > 0 ? ['', year, String(month), day] : undefined;
}

/** Gives the day if it exists and is possible for a transaction. */
function toDay(year: string, month: string, day: string): string | undefined {
  const date = [
    year.length === 2 ? `${year > '69' ? 19 : 20}${year}` : year,
    month.padStart(2, '0'),
    day.padStart(2, '0'),
  ].join('-');
  const moment = new Date(`${date}T00:00Z`);
  const exists = !Number.isNaN(moment.getTime()) && moment.toISOString().startsWith(date);
  return exists && date >= FIRST_YEAR ? date : undefined;
}
