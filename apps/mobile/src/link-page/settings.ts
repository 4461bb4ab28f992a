import { getSupportedAppLocale, getSupportedFeedLanguages } from '@korvane/translations';

/** The stored settings that requests depend on. */
export interface Settings {
  currency: string;
  feedLanguages: string[];
  locale: string;
  token: string | null;
}

/** Reads the same settings as the application, which also starts with the browser's language. */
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
