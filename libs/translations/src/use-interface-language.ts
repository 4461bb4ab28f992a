import { Logger, useAbortableEffect } from '@korvane/utils';
import type { i18n } from 'i18next';
import { useEffect, useEffectEvent, useState } from 'react';
import { addTexts } from './add-texts';
import { loadDateLibraryLocale, setDateLibraryLocale } from './locale';
import { lazyResources } from './resources';
import { DEFAULT_LANGUAGE, type SupportedLanguage } from './supported-languages';

/** On a bad connection, English is better than nothing. */
const PATIENCE = 5000;

/**
 * Makes texts and dates follow the chosen language. False until the texts of the first one are here,
 * so that nobody sees the interface in English first. `onMissing` is called where they can't be fetched.
 */
export const useInterfaceLanguage = (
  runtime: i18n,
  locale: string,
  onMissing: () => void = () => {},
): boolean => {
  const [isReady, setIsReady] = useState(locale === DEFAULT_LANGUAGE);
  const tellMissing = useEffectEvent(onMissing);
  useAbortableEffect(
    (signal) => {
      Promise.all([provideTexts(runtime, locale), loadDateLibraryLocale(locale)]).then(
        ([isHere]) => {
          // Another one may have been chosen meanwhile.
          if (signal.aborted) return;
          setDateLibraryLocale(locale);
          if (runtime.resolvedLanguage !== locale) runtime.changeLanguage(locale);
          setIsReady(true);
          if (!isHere) tellMissing();
        },
      );
    },
    [runtime, locale],
  );
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isReady;
};

async function provideTexts(runtime: i18n, locale: string): Promise<boolean> {
  try {
    const table = await lazyResources[locale as SupportedLanguage]?.();
    if (table) addTexts(runtime, locale, table);
    return true;
  } catch (error) {
    // English takes their place until the language is chosen again.
    Logger.error(error);
    return false;
  }
}
