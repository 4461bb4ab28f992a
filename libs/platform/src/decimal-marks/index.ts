import { getDecimalMarks } from './marks-of-locale';

/** People all over the world use browsers in these, whichever way they write numbers. */
const USED_ANYWHERE = /^en(-US|-GB)?$/;

/** The signs that may stand for a decimal point, as far as the browser's language tells. */
export const readDecimalMarks = (): string =>
  USED_ANYWHERE.test(navigator.language) ? '' : getDecimalMarks(navigator.language);
