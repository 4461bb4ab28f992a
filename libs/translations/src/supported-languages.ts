import type { Language } from './language';

export type SelectableLanguage = {
  emoji: string;
  /** Its key among the translations. */
  name: `languages:${string}`;
  value: Language;
};

/** Stands in where nothing better is known, for a language as for a single text. */
export const DEFAULT_LANGUAGE = 'en' satisfies Language;

/** The languages in which the interface can be shown. */
export const SUPPORTED_LANGUAGES = ['en', 'de', 'fr', 'it'] as const satisfies readonly Language[];
export type SupportedLanguage = (typeof SUPPORTED_LANGUAGES)[number];

/** These languages as the settings offer them, and in their order. */
export const SUPPORTED_LANGUAGES_MAP: Record<SupportedLanguage, SelectableLanguage> = {
  de: { emoji: '🇩🇪', name: 'languages:DE', value: 'de' },
  en: { emoji: '🇬🇧', name: 'languages:EN', value: 'en' },
  fr: { emoji: '🇲🇫', name: 'languages:FR', value: 'fr' },
  it: { emoji: '🇮🇹', name: 'languages:IT', value: 'it' },
};

/**
 * The supported tag that comes closest to a locale: itself, or its language, or English. With
 * `keepsWholeTag` a locale stays whole if its language is supported.
 */
export const getSupportedLang = (
  locale: string,
  supported: readonly string[] = SUPPORTED_LANGUAGES,
  keepsWholeTag = false,
): string => {
  if (supported.includes(locale)) return locale;
  // Not its first two letters: Filipino, "fil", is not Finnish.
  const [language = ''] = locale.split(/[-_]/);
  if (!supported.includes(language)) return DEFAULT_LANGUAGE;
  return keepsWholeTag ? locale : language;
};
