import type { ReactElement } from 'react';
// Through the package's index, what reads markup would come with the first script.
import { Trans as BoundTrans } from 'react-i18next/TransWithoutContext';
import type { TextKey } from './text-key';
import type { Translate } from './use-translation';

type Props = {
  i18nKey: TextKey;
  /** What stands for the markup of the text, by its tags. */
  components?: Record<string, ReactElement>;
  count?: number;
  /** Of the view around it, which is drawn anew when the language changes. */
  t: Translate;
  values?: Record<string, unknown>;
};

/** A text with markup in it. */
export const Trans = BoundTrans as unknown as (props: Props) => ReactElement;
