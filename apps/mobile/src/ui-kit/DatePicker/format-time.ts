import { getLocale } from '../../start/store/selectors/settings';

/** Browsers ask by a method, some engines still by a property. */
type HourCycles = { getHourCycles?(): string[]; hourCycles?: string[] };

/** Hours and minutes on the clock of the locale's region. */
export const getTimeFormat = (locale: Intl.Locale) => {
  const { getHourCycles, hourCycles } = locale as HourCycles;
  const [cycle] = getHourCycles?.call(locale) ?? hourCycles ?? [];
  return new Intl.DateTimeFormat(locale.baseName, {
    hour: 'numeric',
    minute: 'numeric',
    hourCycle: cycle === 'h11' || cycle === 'h12' ? 'h12' : 'h23',
  });
};

export const formatLocalizedTime = (time: Date | number, locale: Intl.Locale) =>
  getTimeFormat(locale).format(time);

const TIME: Intl.DateTimeFormatOptions = { hour: 'numeric', minute: 'numeric', hour12: true };

export const formatDate = (time: Date | number = 0, options = TIME, locale = getLocale()) =>
  new Intl.DateTimeFormat(locale, options).format(time);
