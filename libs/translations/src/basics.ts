import type { InitOptions } from 'i18next';
import { DEFAULT_LANGUAGE, SUPPORTED_LANGUAGES } from './supported-languages';

/** The options of every i18next instance. */
export const BASICS: InitOptions = {
  fallbackLng: DEFAULT_LANGUAGE,
  supportedLngs: SUPPORTED_LANGUAGES,
  ns: [],
  defaultNS: 'shared',
  // The default, but if it isn't set, i18next ignores it in keys with spaces or question marks.
  nsSeparator: ':',
  keySeparator: false,
  react: { useSuspense: false },
};
