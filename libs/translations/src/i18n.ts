import i18next, { type i18n, type PostProcessorModule } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { BASICS } from './basics';
import { createLastUsedReporter, isComplete, type LastUsedConfig } from './remote/last-used';
import { installReporter, ReportNamespaces } from './remote/report-namespaces';
import { createBackend, type TranslationService } from './remote/translation-service';
import type { Table } from './resources';
import { SUPPORTED_LANGUAGES } from './supported-languages';
import type { Translate } from './use-translation';

type Options = {
  /** The first language. */
  lng: string;
  /** The texts that are loaded already, by language. */
  resources: Record<string, Table>;
  /** The service with newer texts. Without a project id, it isn't used. */
  remoteBackendConfig?: TranslationService;
  lastUsedConfig?: LastUsedConfig;
};

/** Sets up i18next for the application. The name of a text has the form "namespace:key". */
export const initI18n = ({
  lng,
  resources,
  remoteBackendConfig,
  lastUsedConfig,
}: Options): i18n => {
  const listeners: PostProcessorModule[] = [];
  if (remoteBackendConfig?.projectId) {
    const reporter = new ReportNamespaces(SUPPORTED_LANGUAGES, i18next);
    installReporter(i18next.use(createBackend(remoteBackendConfig)), reporter);
    listeners.push(reporter.lookups);
  }
  if (lastUsedConfig && isComplete(lastUsedConfig)) {
    listeners.push(createLastUsedReporter(lastUsedConfig));
  }
  for (const listener of listeners) i18next.use(listener);
  i18next.use(initReactI18next).init({
    ...BASICS,
    lng,
    resources: copyTables(resources),
    appendNamespaceToMissingKey: true,
    appendNamespaceToCIMode: true,
    interpolation: { escapeValue: false },
    missingInterpolationHandler: fillMissing,
    postProcess: listeners.map(({ name }) => name),
    postProcessPassResolved: true,
  });
  // The texts have two forms, "day" and "day_plural", but i18next would search for other suffixes.
  i18next.services.pluralResolver.getSuffix = getPluralSuffix;
  return i18next;
};

/** For code outside of components. Components use `useTranslation`, which follows the language. */
export const translate: Translate = (key, values = {}) => i18next.t(key, values);

function getPluralSuffix(language: string, count: number): string {
  const isSingular = language === 'fr' ? Math.abs(count) < 2 : count === 1;
  return isSingular ? '' : '_plural';
}

/**
 * Replaces a placeholder without a value by an empty text. `Trans` searches for placeholders again
 * after the values are inserted, then without options. Those are part of the values, so they stay.
 */
function fillMissing(_text: string, [placeholder]: string[], options?: object) {
  return options ? '' : placeholder;
}

/** i18next adds newer texts to its tables, which must not change the original ones. */
function copyTables(resources: Record<string, Table>): Record<string, Table> {
  return Object.fromEntries(
    Object.entries(resources).map(([language, table]) => [language, { ...table }]),
  );
}
