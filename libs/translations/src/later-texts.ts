import i18next from 'i18next';
import { addTexts } from './add-texts';
import type { Table } from './resources';
import { DEFAULT_LANGUAGE } from './supported-languages';

/** Loads English texts once, or again after a failure. */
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

/**
 * Loads the texts of screens that links can open first, so that these needn't wait for all texts.
 */
export const provideLinkedTexts = provideOnce(
  async () => (await import('./en/linked')).linkedTexts,
);

/**
 * Loads all English texts, which the first screens don't need. Other languages fall back to them.
 * Screens that are loaded later wait for them.
 */
export const provideLaterTexts = provideOnce(async () => (await import('./en')).enResources);
