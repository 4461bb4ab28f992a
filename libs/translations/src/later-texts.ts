import i18next from 'i18next';
import { DEFAULT_LANGUAGE } from './supported-languages';

let provided: Promise<void> | undefined;

/**
 * Brings the English texts that the first screens do without; every other language falls back to
 * them. What is fetched when it is first opened waits for them too.
 */
export const provideLaterTexts = (): Promise<void> => {
  provided ??= provide().catch((error) => {
    provided = undefined;
    throw error;
  });
  return provided;
};

async function provide(): Promise<void> {
  const { enResources } = await import('./en');
  for (const [namespace, texts] of Object.entries(enResources)) {
    // Texts that the translation service has sent are newer.
    i18next.addResourceBundle(DEFAULT_LANGUAGE, namespace, texts, true, false);
  }
}
