import type { i18n } from 'i18next';
import type { Table } from './resources';

/** Adds texts to i18next, but keeps those from the translation service, which are newer. */
export const addTexts = (runtime: i18n, language: string, table: Table) => {
  for (const [namespace, texts] of Object.entries(table)) {
    // No copy is needed, because i18next doesn't change the added table.
    runtime.addResourceBundle(language, namespace, texts, true, false, { skipCopy: true });
  }
};
