import { Logger } from '@korvane/utils';
import type { i18n } from 'i18next';
import { useEffect, useState } from 'react';
import { setDateLibraryLocale } from './locale';
import { lazyResources } from './resources';

/** On a bad connection, English is better than nothing. */
const PATIENCE = 5000;

/**
 * Makes texts and dates follow the chosen language. False until the texts of the first one are here,
 * so that nobody sees the interface in English first.
 */
export const useInterfaceLanguage = (runtime: i18n, locale: string): boolean => {
  const [isReady, setIsReady] = useState(() => !getLoader(locale));
  useEffect(() => {
    let isWanted = true;
    provideTexts(runtime, locale).then(() => {
      // Another one may have been chosen meanwhile.
      if (!isWanted) return;
      setDateLibraryLocale(locale);
      if (runtime.resolvedLanguage !== locale) runtime.changeLanguage(locale);
      setIsReady(true);
    });
    return () => {
      isWanted = false;
    };
  }, [runtime, locale]);
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isReady;
};

function getLoader(locale: string) {
  return Object.entries(lazyResources).find(([language]) => language === locale)?.[1];
}

async function provideTexts(runtime: i18n, locale: string): Promise<void> {
  try {
    const table = await getLoader(locale)?.();
    for (const [namespace, texts] of Object.entries(table ?? {})) {
      // Texts that the translation service has sent are newer.
      runtime.addResourceBundle(locale, namespace, texts, true, false);
    }
  } catch (error) {
    // English takes their place until the language is chosen again.
    Logger.error(error);
  }
}
