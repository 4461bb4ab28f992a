import type { Language } from './language';

export type SelectableLanguage = {
  emoji: string;
  /** The translation key of its name. */
  name: `languages:${string}`;
  value: Language;
};

/** Used for unsupported languages, and for texts that aren't translated. */
export const DEFAULT_LANGUAGE = 'en' satisfies Language;

/** The languages of the interface. */
export const SUPPORTED_LANGUAGES = ['en', 'de', 'fr', 'it'] as const satisfies readonly Language[];
export type SupportedLanguage = (typeof SUPPORTED_LANGUAGES)[number];

/** These languages in the order of the settings. */
export const SUPPORTED_LANGUAGES_MAP: Record<SupportedLanguage, SelectableLanguage> = {
  de: { emoji: '🇩🇪', name: 'languages:DE', value: 'de' },
  en: { emoji: '🇬🇧', name: 'languages:EN', value: 'en' },
  fr: { emoji: '🇲🇫', name: 'languages:FR', value: 'fr' },
  it: { emoji: '🇮🇹', name: 'languages:IT', value: 'it' },
};

/**
 * Returns the locale if it is supported, or else its language, or else English. With
 * `keepsWholeTag`, returns the whole locale if its language is supported.
 */
export const getSupportedLang = (
  locale: string,
  supported: readonly string[] = SUPPORTED_LANGUAGES,
  keepsWholeTag = false,
): string => {
  if (supported.includes(locale)) return locale;
  // Not the first two letters, because "fil" is Filipino and "fi" Finnish.
  const [language = ''] = locale.split(/[-_]/);
  if (!supported.includes(language)) return DEFAULT_LANGUAGE;
  return keepsWholeTag ? locale : language;
};
