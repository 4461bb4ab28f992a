import { type ReactNode, useEffect, useRef, useState } from 'react';
import { runInlineCollapseLinearAnimation } from './collapse';
import type { TextLimit } from './text-info-options';
import { hasTranslation, type ShownText, useShownText, type WrittenText } from './use-shown-text';

/** A text as it stands on the screen, and what its buttons do. */
export interface CollapsedText extends ShownText {
  truncated: boolean;
  toggleCollapse: () => void;
  onTranslate: () => void;
}

interface Props extends TextLimit {
  text: WrittenText;
  /** False for a text that is always shown whole. */
  withTruncate?: boolean;
  /** Hears whenever the text is opened. */
  onCollapse?: () => void;
  children: (text: CollapsedText) => ReactNode;
}

interface OwnProps extends Props {
  /** While it is set, a text that was opened closes. */
  isReCollapseNeed?: boolean;
}

/** How a text is shown, as a list keeps it while the text itself is out of sight. */
export interface CollapseState {
  truncated?: boolean;
  canBeTruncated?: boolean;
  isTranslated?: boolean;
  code?: string;
  id?: number;
}

/** What changes in the state that is kept for a text: that of a post, or with an id of a comment. */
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
 * A text that is cut until somebody wants more, and translated until somebody wants the original. With
 * `onCollapseChange` a list keeps both, so that the text is as it was when it comes back into sight.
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
    // A translation that comes later is shown first, too.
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
  // What is shown whole needn't be measured.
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
