import type { InitOptions } from 'i18next';
import { DEFAULT_LANGUAGE, SUPPORTED_LANGUAGES } from './supported-languages';

/** How every runtime finds its texts. */
export const BASICS: InitOptions = {
  fallbackLng: DEFAULT_LANGUAGE,
  supportedLngs: SUPPORTED_LANGUAGES,
  ns: [],
  defaultNS: 'shared',
  // Said aloud, it holds for keys with blanks and question marks too.
  nsSeparator: ':',
  keySeparator: false,
  react: { useSuspense: false },
};
