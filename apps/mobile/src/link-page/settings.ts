import {
  getSupportedAppLocale,
  getSupportedFeedLanguages,
  type Translate,
} from '@korvane/translations';
import TEXTS from './texts';

/** What the device remembers, as far as a question or a page depends on it. */
export interface Settings {
  currency: string;
  feedLanguages: string[];
  isDark: boolean;
  locale: string;
  /** Fails where this page has no such text. */
  t: Translate;
  token: string | null;
}

/** The same as the application will find, which begins with the browser's language. */
export const readSettings = (): Settings => {
  const { settings = '{}' } = JSON.parse(localStorage['persist:root'] ?? '{}');
  const { colorScheme } = document.documentElement.style;
  const known = {
    currency: 'EUR',
    feedLanguages: getSupportedFeedLanguages([navigator.language]),
    locale: getSupportedAppLocale(navigator.language),
    ...JSON.parse(settings),
  };
  return {
    ...known,
    isDark: colorScheme
      ? colorScheme === 'dark'
      : matchMedia('(prefers-color-scheme: dark)').matches,
    t: ((key: string) => {
      const text = TEXTS[known.locale]?.[key];
      if (text === undefined) throw new Error(key);
      return text;
    }) as Translate,
    token: localStorage.getItem('korvane.token'),
  };
};
