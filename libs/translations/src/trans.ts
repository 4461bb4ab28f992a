import { separateTexts } from '@korvane/platform';
import { createElement, type ReactElement, type ReactNode } from 'react';
// Not from the package's index, so that the parser for markup isn't part of the first bundle.
import { Trans as BoundTrans } from 'react-i18next/TransWithoutContext';
import type { TextKey } from './text-key';
import type { Translate } from './use-translation';

type Props = {
  i18nKey: TextKey;
  /** The elements that replace the tags of the text, by their names. */
  components?: Record<string, ReactElement>;
  count?: number;
  /** From `useTranslation`, so that the component renders again when the language changes. */
  t: Translate;
  values?: Record<string, unknown>;
};

const Parts = ({ children }: { children?: ReactNode }) => separateTexts(children);

const PartedTrans = BoundTrans as unknown as (
  props: Props & { parent: typeof Parts },
) => ReactElement;

/** Renders a text with markup. */
export const Trans = (props: Props) => createElement(PartedTrans, { ...props, parent: Parts });
