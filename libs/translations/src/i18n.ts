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
  /** The language to begin with. */
  lng: string;
  /** The tables that are at hand, by language. */
  resources: Record<string, Table>;
  /** Where newer texts come from; nowhere without a project. */
  remoteBackendConfig?: TranslationService;
  lastUsedConfig?: LastUsedConfig;
};

/**
 * Sets up the application's one translation runtime. A text is named by its namespace, a colon and
 * its key.
 */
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
  // The tables know two forms, "day" and "day_plural"; the runtime would look for more.
  i18next.services.pluralResolver.getSuffix = getPluralSuffix;
  return i18next;
};

/** For messages that no view gives; views follow the language through `useTranslation`. */
export const translate: Translate = (key, values = {}) => i18next.t(key, values);

function getPluralSuffix(language: string, count: number): string {
  const isSingular = language === 'fr' ? Math.abs(count) < 2 : count === 1;
  return isSingular ? '' : '_plural';
}

/**
 * A placeholder without a value becomes empty. `Trans` looks for placeholders once more when the
 * values are already in place, and gives no options then: what it finds are a person's own words.
 */
function fillMissing(_text: string, [placeholder]: string[], options?: object) {
  return options ? '' : placeholder;
}

/** The runtime writes newer texts into its tables. */
function copyTables(resources: Record<string, Table>): Record<string, Table> {
  return Object.fromEntries(
    Object.entries(resources).map(([language, table]) => [language, { ...table }]),
  );
}
