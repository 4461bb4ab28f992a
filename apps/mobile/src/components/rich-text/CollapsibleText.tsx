import { type ReactNode, useEffect, useRef, useState } from 'react';
import { runInlineCollapseLinearAnimation } from './collapse';
import type { TextLimit } from './text-info-options';
import {
  hasTranslation,
  type ShownText,
  type TranslatableText,
  useShownText,
} from './use-shown-text';

/** A text with its expanded or translated state, and the functions that change it. */
export interface CollapsedText extends ShownText {
  truncated: boolean;
  toggleCollapse: () => void;
  onTranslate: () => void;
}

interface Props extends TextLimit {
  text: TranslatableText;
  /** False shows the full text always. */
  withTruncate?: boolean;
  /** Called when the text is expanded or collapsed. */
  onCollapse?: () => void;
  children: (text: CollapsedText) => ReactNode;
}

interface OwnProps extends Props {
  /** Collapses an expanded text while it is true. */
  isReCollapseNeed?: boolean;
}

/** The state of a text, for lists that keep it while the text isn't rendered. */
export interface CollapseState {
  truncated?: boolean;
  canBeTruncated?: boolean;
  isTranslated?: boolean;
  code?: string;
  id?: number;
}

/** A change of this state. With an `id` it belongs to a comment, otherwise to the post. */
interface CollapseChange {
  code: string;
  id?: number;
  state: CollapseState;
}

export interface KeptCollapse {
  collapseState?: CollapseState;
  onCollapseChange: (change: CollapseChange) => void;
}

type ExternalProps = Props & KeptCollapse & Pick<CollapseChange, 'code' | 'id'>;

/**
 * A text that can be expanded, and switched between translation and original. With
 * `onCollapseChange`, the list keeps this state while the text isn't rendered.
 */
export const CollapsibleText = ({
  onCollapseChange,
  isReCollapseNeed,
  ...props
}: OwnProps & Omit<ExternalProps, 'onCollapseChange'> & Partial<KeptCollapse>) =>
  onCollapseChange ? (
    <ExternalCollapse {...props} onCollapseChange={onCollapseChange} />
  ) : (
    <OwnCollapse {...props} isReCollapseNeed={isReCollapseNeed} />
  );

const OwnCollapse = ({ children, isReCollapseNeed = false, ...props }: OwnProps) => {
  const [isOpen, setOpen] = useState(false);
  const [isOriginalWanted, setOriginalWanted] = useState(false);
  if (isOpen && isReCollapseNeed) setOpen(false);
  const isTranslated = hasTranslation(props.text) && !isOriginalWanted;
  const text = useCollapsedText({ ...props, isOpen, isTranslated, setOpen });
  return children({ ...text, onTranslate: () => setOriginalWanted(isTranslated) });
};

const ExternalCollapse = ({
  children,
  code,
  collapseState = {},
  id,
  onCollapseChange,
  ...props
}: ExternalProps) => {
  const hasTranslated = hasTranslation(props.text);
  const isTranslated = hasTranslated && (collapseState.isTranslated ?? true);
  const change = (state: CollapseState) => onCollapseChange({ code, id, state });
  const text = useCollapsedText({
    ...props,
    isOpen: collapseState.truncated === false,
    isTranslated,
    setOpen: (isOpen) => change({ truncated: !isOpen }),
  });

  const isMeasured = Boolean(text.textData.textInfo);
  const isKnown = useRef(collapseState.truncated !== undefined);
  useEffect(() => {
    if (!isMeasured || isKnown.current) return;
    isKnown.current = true;
    const { truncated } = text;
    // Without a translation, `isTranslated` stays undefined, so that one that is loaded later is
    // shown.
    const state = { code, id, isTranslated: hasTranslated || undefined };
    change({ ...state, truncated, canBeTruncated: truncated });
  });
  return children({ ...text, onTranslate: () => change({ isTranslated: !isTranslated }) });
};

interface Options extends Omit<Props, 'children'> {
  isOpen: boolean;
  isTranslated: boolean;
  setOpen: (isOpen: boolean) => void;
}

const useCollapsedText = ({
  isOpen,
  onCollapse,
  setOpen,
  withTruncate = true,
  ...options
}: Options) => {
  // The full text doesn't have to be measured.
  const text = useShownText({ ...options, isMeasured: withTruncate && !isOpen });
  const { lineCount = 0 } = text.textData.textInfo ?? {};
  return {
    ...text,
    truncated: lineCount > options.numberOfLines,
    toggleCollapse: () => {
      runInlineCollapseLinearAnimation(lineCount);
      setOpen(!isOpen);
      onCollapse?.();
    },
  };
};
