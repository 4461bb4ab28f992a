/** What stands for a thousand, a million, a billion and a trillion, with a blank that doesn't break. */
const WORDS: Record<string, readonly string[]> = {
  en: ['K', 'M', 'B', 'T'],
  de: ['', '\u00a0Mio.', '\u00a0Mrd.', '\u00a0Bio.'],
  fr: ['\u00a0k', '\u00a0M', '\u00a0Md', '\u00a0Bn'],
  it: ['K', '\u00a0Mln', '\u00a0Mld', '\u00a0Bln'],
};

/** A large number as a small one and the word that belongs behind it. */
export const shorten = (size: number, locale: string) => {
  const words = WORDS[locale] ?? [];
  // 999.5 thousand would be rounded to a thousand thousand.
  const power = words.findLastIndex((word, index) => word && size >= 999.5 * 1000 ** index);
  return { size: size / 1000 ** (power + 1), word: words[power] ?? '' };
};
