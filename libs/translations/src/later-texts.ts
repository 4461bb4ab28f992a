import i18next from 'i18next';
import { addTexts } from './add-texts';
import type { Table } from './resources';
import { DEFAULT_LANGUAGE } from './supported-languages';

/** Fetches English texts once; after a failure they can be asked for again. */
const provideOnce = (load: () => Promise<Table>) => {
  let provided: Promise<void> | undefined;
  const provide = async () => {
    addTexts(i18next, DEFAULT_LANGUAGE, await load());
  };
  return (): Promise<void> => {
    provided ??= provide().catch((error) => {
      provided = undefined;
      throw error;
    });
    return provided;
  };
};

/** For the screens that links lead to, which somebody waits for. */
export const provideLinkedTexts = provideOnce(
  async () => (await import('./en/linked')).linkedTexts,
);

/**
 * Brings the English texts that the first screens do without; every other language falls back to
 * them. What is fetched when it is first opened waits for them too.
 */
export const provideLaterTexts = provideOnce(async () => (await import('./en')).enResources);
