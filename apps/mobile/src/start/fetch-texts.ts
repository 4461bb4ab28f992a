import { getSupportedLang, type SupportedLanguage } from '@korvane/translations';
import { dateLocales } from '@korvane/translations/src/locale';
import { lazyResources } from '@korvane/translations/src/resources';

// The first screen needs the texts of its language. So their request starts before the browser runs
// the rest of the application. A script in the page has set the language.
const language = getSupportedLang(document.documentElement.lang) as SupportedLanguage;
for (const { [language]: load } of [lazyResources, dateLocales]) {
  // The first screen requests them again, and reports a failure.
  load?.().catch(() => {});
}
