import type { i18n } from 'i18next';
import { useTranslation as useBoundTranslation } from 'react-i18next';
import type { TextKey } from './text-key';

export type Translate = (key: TextKey, values?: Record<string, unknown>) => string;

/**
 * The texts for a component, which renders again when the language changes. Has simpler types than
 * react-i18next, which would make the compiler compare the key of each call with all texts.
 */
export const useTranslation = () =>
  useBoundTranslation(undefined, OPTIONS) as unknown as { t: Translate; i18n: i18n };

/** A constant, because react-i18next prepares everything anew for a new object. */
const OPTIONS = {};
