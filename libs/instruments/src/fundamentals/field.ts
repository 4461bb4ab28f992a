import type { useTranslation } from '@korvane/translations';
import type { Nullish } from '@korvane/utils';

export type Translate = ReturnType<typeof useTranslation>['t'];

/** A figure or a fact with its name, ready to be shown. */
export interface InstrumentField {
  id: string;
  title: string;
  value: string | number | Nullish;
  /** Explains the title. */
  description?: string;
  /** What isn't known is left out. */
  valid?: boolean;
}

interface Texts {
  title: string;
  description?: string;
}

/** Its name, and its explanation if it has one, by their keys in "instrument". */
export const translateField = (t: Translate, { title, description }: Texts) => ({
  title: t(`instrument:${title}`),
  ...(description && { description: t(`instrument:${description}`) }),
});
