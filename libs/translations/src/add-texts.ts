import type { i18n } from 'i18next';
import type { Table } from './resources';

/** Texts that the translation service has sent are newer, and stay. */
export const addTexts = (runtime: i18n, language: string, table: Table) => {
  for (const [namespace, texts] of Object.entries(table)) {
    // The runtime writes into tables of its own, so ours needn't be copied first.
    runtime.addResourceBundle(language, namespace, texts, true, false, { skipCopy: true });
  }
};
