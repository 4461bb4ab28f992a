import type { i18n } from 'i18next';
import type { ReactElement } from 'react';
import { Trans as BoundTrans, useTranslation as useBoundTranslation } from 'react-i18next';
import type { TextKey } from './text-key';

type Values = Record<string, unknown>;

export type Translate = (key: TextKey, values?: Values) => string;

type TransProps = {
  i18nKey: TextKey;
  /** What stands for the markup of the text, by its tags. */
  components?: Record<string, ReactElement>;
  count?: number;
  t?: Translate;
  values?: Values;
};

// The binding's own types would compare each key with every table, at each of a thousand calls.

/** The texts for a view, which is drawn anew when the language changes. */
export const useTranslation = useBoundTranslation as unknown as () => {
  t: Translate;
  i18n: i18n;
};

/** A text with markup in it. */
export const Trans = BoundTrans as unknown as (props: TransProps) => ReactElement;
