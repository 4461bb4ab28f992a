import { readSystemLocales } from '@korvane/platform';
import { dayjs, Logger } from '@korvane/utils';
import { SUPPORTED_FEED_LANGUAGES } from './feed-languages';
import { DEFAULT_LANGUAGE, getSupportedLang, type SupportedLanguage } from './supported-languages';

const FEED_LANGUAGES = SUPPORTED_FEED_LANGUAGES.map(({ value }) => value);

const listSystemLocales = () => {
  try {
    return readSystemLocales().filter(Boolean);
  } catch {
    return [];
  }
};

/** The device's locale, in the form "de_AT" or "de-AT". */
export const getSystemLocale = (): string => listSystemLocales()[0] ?? DEFAULT_LANGUAGE;

/** The language of the interface at the first start: the first of the user's that is supported. */
export const getSystemLanguage = (): SupportedLanguage => {
  const isSupported = (locale: string) => getSupportedLang(locale, undefined, true) === locale;
  return getSupportedAppLocale(listSystemLocales().find(isSupported) ?? DEFAULT_LANGUAGE);
};

/** The language of the interface for the locale of a device or an account. */
export const getSupportedAppLocale = (locale: unknown): SupportedLanguage => {
  if (typeof locale !== 'string') {
    Logger.error(`incorrect systemLocale - ${typeof locale}`);
    return DEFAULT_LANGUAGE;
  }
  return getSupportedLang(locale.replace('_', '-')) as SupportedLanguage;
};

/** "pt_BR" or, with settings of the region, "pt_BR@calendar=gregorian" on phones. */
const toTag = (locale: string) => locale.replace('_', '-').replace(/[@_].*/, '');

/** The languages of posts for these locales, one for each. */
export const getSupportedFeedLanguages = (
  locales: readonly string[] | null = [DEFAULT_LANGUAGE],
): string[] => {
  const isReadable = locales?.every((locale) => typeof locale === 'string');
  if (!locales || !isReadable) return [DEFAULT_LANGUAGE];
  return locales.map((locale) => getSupportedLang(toTag(locale), FEED_LANGUAGES));
};

/** Load the date formats of a language. dayjs itself contains only English. */
export const dateLocales: Partial<Record<string, () => Promise<unknown>>> = {
  de: () => import('dayjs/locale/de'),
  fr: () => import('dayjs/locale/fr'),
  it: () => import('dayjs/locale/it'),
} satisfies Record<Exclude<SupportedLanguage, typeof DEFAULT_LANGUAGE>, unknown>;

/** Adds the date formats of a language to dayjs. */
export const loadDateLibraryLocale = async (locale: string) => {
  await dateLocales[locale]?.().catch(Logger.error);
};

/** Sets the language of dates, if its formats are loaded. */
export const setDateLibraryLocale = (locale?: string | null) => {
  if (!locale) return;
  try {
    const exact = locale.toLowerCase();
    const known = [exact, exact.slice(0, 2)].find((name) => name in dayjs.Ls);
    if (known) dayjs.locale(known);
  } catch (error) {
    Logger.error(error);
  }
};
