import { getSupportedAppLocale, getSupportedFeedLanguages } from '@korvane/translations';

/** The stored settings that requests depend on. */
export interface Settings {
  currency: string;
  feedLanguages: string[];
  locale: string;
  token: string | null;
}

/** Reads the same settings as the application, which also starts with the browser's language. */
export const readSettings = (): Settings => ({
  currency: 'EUR',
  feedLanguages: getSupportedFeedLanguages([navigator.language]),
  locale: getSupportedAppLocale(navigator.language),
  ...readStored(),
  token: localStorage.getItem('korvane.token'),
});

/** Leaves out a damaged entry, as the application does. */
const readStored = (): Partial<Settings> => {
  try {
    return JSON.parse(JSON.parse(localStorage['persist:root']).settings);
  } catch {
    return {};
  }
};
