export { I18nextProvider } from 'react-i18next';
export { BINANCE_HOST } from './addresses';
export { resources } from './all-texts';
export { createFirstTexts } from './create-first-texts';
export { SUPPORTED_FEED_LANGUAGES } from './feed-languages';
export { firstTexts } from './first-texts';
export { initI18n, translate } from './i18n';
export { Language } from './language';
export { provideLaterTexts, provideLinkedTexts } from './later-texts';
export {
  getSupportedAppLocale,
  getSupportedFeedLanguages,
  getSystemLanguage,
  getSystemLocale,
  setDateLibraryLocale,
} from './locale';
export {
  DEFAULT_LANGUAGE,
  getSupportedLang,
  SUPPORTED_LANGUAGES,
  SUPPORTED_LANGUAGES_MAP,
  type SupportedLanguage,
} from './supported-languages';
export { type TextKey, type TextName, toUncheckedKey } from './text-key';
export { Trans } from './trans';
export { useInterfaceLanguage } from './use-interface-language';
export { type Translate, useTranslation } from './use-translation';
