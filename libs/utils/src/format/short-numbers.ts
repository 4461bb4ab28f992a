/** The abbreviations of thousand, million, billion and trillion, with a non-breaking space. */
const WORDS: Record<string, readonly string[]> = {
  en: ['K', 'M', 'B', 'T'],
  de: ['', '\u00a0Mio.', '\u00a0Mrd.', '\u00a0Bio.'],
  fr: ['\u00a0k', '\u00a0M', '\u00a0Md', '\u00a0Bn'],
  it: ['K', '\u00a0Mln', '\u00a0Mld', '\u00a0Bln'],
};

/** Splits a large number into a small one and the abbreviation after it. */
export const shorten = (size: number, locale: string) => {
  const words = WORDS[locale] ?? [];
  // From 999.5 thousand on the number would be rounded to "1000K", so it becomes a million.
  const power = words.findLastIndex((word, index) => word && size >= 999.5 * 1000 ** index);
  return { size: size / 1000 ** (power + 1), word: words[power] ?? '' };
};
