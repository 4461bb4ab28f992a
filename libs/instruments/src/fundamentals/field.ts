import type { TextName, Translate } from '@korvane/translations';
import type { Nullish } from '@korvane/utils';

/** A titled value that is ready to be shown. */
export interface InstrumentField {
  id: string;
  title: string;
  value: string | number | Nullish;
  /** Explains the title. */
  description?: string;
  /** Fields with unknown values are left out. */
  valid?: boolean;
}

export interface Texts {
  title: TextName<'instrument'>;
  description?: TextName<'instrument'>;
}

/** The translated title of a field, and its description if it has one. */
export const translateField = (t: Translate, { title, description }: Texts) => ({
  title: t(`instrument:${title}`),
  ...(description && { description: t(`instrument:${description}`) }),
});
