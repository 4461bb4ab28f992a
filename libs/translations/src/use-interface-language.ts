import { Logger, useAbortableEffect } from '@korvane/utils';
import type { i18n } from 'i18next';
import { useEffect, useEffectEvent, useState } from 'react';
import { addTexts } from './add-texts';
import { loadDateLibraryLocale, setDateLibraryLocale } from './locale';
import { lazyResources } from './resources';
import { DEFAULT_LANGUAGE, type SupportedLanguage } from './supported-languages';

/** After this time, English is shown until the texts have loaded. */
const LOAD_TIMEOUT_MS = 5000;

/**
 * Loads and sets the chosen language for texts and dates. Returns false until the first language
 * has loaded, so that the interface isn't shown in English first. Calls `onMissing` if loading
 * fails.
 */
export const useInterfaceLanguage = (
  runtime: i18n,
  locale: string,
  onMissing: () => void = () => {},
): boolean => {
  const [isReady, setIsReady] = useState(locale === DEFAULT_LANGUAGE);
  const handleMissing = useEffectEvent(onMissing);
  useAbortableEffect(
    (signal) => {
      Promise.all([provideTexts(runtime, locale), loadDateLibraryLocale(locale)]).then(
        ([isLoaded]) => {
          // Another language was chosen meanwhile.
          if (signal.aborted) return;
          setDateLibraryLocale(locale);
          if (runtime.resolvedLanguage !== locale) runtime.changeLanguage(locale);
          setIsReady(true);
          if (!isLoaded) handleMissing();
        },
      );
    },
    [runtime, locale],
  );
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), LOAD_TIMEOUT_MS);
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
    // English is shown until the language is chosen again.
    Logger.error(error);
    return false;
  }
}
