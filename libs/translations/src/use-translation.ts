import type { i18n } from 'i18next';
import { useTranslation as useBoundTranslation } from 'react-i18next';
import type { TextKey } from './text-key';

export type Translate = (key: TextKey, values?: Record<string, unknown>) => string;

// The binding's own types would compare each key with every table, at each of a thousand calls.

/** The texts for a view, which is drawn anew when the language changes. */
export const useTranslation = useBoundTranslation as unknown as () => {
  t: Translate;
  i18n: i18n;
};
