import type { TextName, Translate } from '@korvane/translations';
import type { Nullish } from '@korvane/utils';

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

export interface Texts {
  title: TextName<'instrument'>;
  description?: TextName<'instrument'>;
}

/** The name of a field, and its explanation if it has one. */
export const translateField = (t: Translate, { title, description }: Texts) => ({
  title: t(`instrument:${title}`),
  ...(description && { description: t(`instrument:${description}`) }),
});
