import { getSupportedLang, type SupportedLanguage } from '@korvane/translations';
import { dateLocales } from '@korvane/translations/src/locale';
import { lazyResources } from '@korvane/translations/src/resources';

// The first screen waits for the texts of its language, so they come while a browser still reads
// the rest of the application. The page knows the language.
const language = getSupportedLang(document.documentElement.lang) as SupportedLanguage;
for (const { [language]: load } of [lazyResources, dateLocales]) {
  // Whoever needs them asks again, and reports what fails.
  load?.().catch(() => {});
}
