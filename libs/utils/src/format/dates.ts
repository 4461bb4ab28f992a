import { upperFirst } from 'es-toolkit/string';
import { type ConfigType, dayjs } from '../dayjs';

const ENGLISH = {
  /** Such as "16. May". */
  day: 'DD. MMM',
  date: 'DD. MMM YYYY',
  longDate: 'MMMM DD, YYYY',
  spokenDate: 'dddd, D MMMM YYYY',
  dayInNumbers: 'DD.MM',
  dateInNumbers: 'DD.MM.YYYY',
  monthInNumbers: 'MM.YYYY',
  /** For titles of sections. */
  month: 'MMMM YYYY',
};
export type DateStyle = keyof typeof ENGLISH;

const ROMANCE: typeof ENGLISH = {
  day: 'D MMM',
  date: 'D MMM YYYY',
  longDate: 'D MMMM YYYY',
  spokenDate: 'dddd D MMMM YYYY',
  dayInNumbers: 'DD/MM',
  dateInNumbers: 'DD/MM/YYYY',
  monthInNumbers: 'MM/YYYY',
  month: 'MMMM YYYY',
};

const PATTERNS: Record<string, typeof ENGLISH> = {
  de: {
    ...ENGLISH,
    day: 'D. MMM',
    date: 'D. MMM YYYY',
    longDate: 'D. MMMM YYYY',
    spokenDate: 'dddd, D. MMMM YYYY',
    dayInNumbers: 'DD.MM.',
  },
  fr: ROMANCE,
  it: ROMANCE,
};

/**
 * Formats a date for a language. Components that stay mounted while the language changes pass it,
 * so that they render the date again.
 */
export const formatDate = (date: ConfigType, style: DateStyle, language = dayjs.locale()) => {
  const patterns = PATTERNS[language.slice(0, 2)] ?? ENGLISH;
  const text = dayjs(date).locale(language).format(patterns[style]);
  return style === 'month' ? upperFirst(text) : text;
};
