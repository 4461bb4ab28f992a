import { getSupportedAppLocale, getSupportedFeedLanguages } from '@korvane/translations';

/** What the device remembers, as far as a question depends on it. */
export interface Settings {
  currency: string;
  feedLanguages: string[];
  locale: string;
  token: string | null;
}

/** The same as the application will find, which begins with the browser's language. */
export const readSettings = (): Settings => {
  const { settings = '{}' } = JSON.parse(localStorage['persist:root'] ?? '{}');
  return {
    currency: 'EUR',
    feedLanguages: getSupportedFeedLanguages([navigator.language]),
    locale: getSupportedAppLocale(navigator.language),
    ...JSON.parse(settings),
    token: localStorage.getItem('korvane.token'),
  };
};
