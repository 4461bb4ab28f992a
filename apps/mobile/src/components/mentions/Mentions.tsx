import type { MentionType } from '@korvane/delta';
import { useEffect } from 'react';
import { useKeyboard } from '../../hooks/use-keyboard';
import { makeLazyComponent } from '../../navigation/make-lazy-component';
import type { MentionRef, Suggestion } from './mention-record';

const MentionSuggestions = makeLazyComponent(
  async () => (await import('./MentionSuggestions')).MentionSuggestions,
);

export type MentionsProps = {
  type?: MentionType;
  mentionRef: MentionRef;
  /** The text after the trigger character; undefined while no mention is being typed. */
  keyword?: string;
  onSuggestionPress: (suggestion: Suggestion) => void;
  /** Whether the field or the editor has the focus. */
  isFocus: boolean;
  /** The distance between the list and the keyboard. */
  bottomOffset?: number;
  /** Whether the list shrinks to its contents. */
  autoSize?: boolean;
  /** Tells the field the ID of the selected row for screen readers; undefined without a list. */
  onActiveRow?: (id?: string) => void;
  /**
   * Whether the selected row is announced to screen readers. Needed for the editor of posts, which
   * is a separate page and can't refer to the row.
   */
  isAnnounced?: boolean;
};

/** Suggestions for the mention that is being typed. */
export const Mentions = ({ type, mentionRef, keyword, isFocus, ...props }: MentionsProps) => {
  const { isOpen, height } = useKeyboard();
  useEffect(() => {
    mentionRef.current.type = type;
  }, [mentionRef, type]);
  if (!type || keyword === undefined || !isFocus || !isOpen) return null;
  return (
    <MentionSuggestions
      {...props}
      // A new type starts with a new list.
      key={type}
      keyboardHeight={height}
      keyword={keyword}
      mentionRef={mentionRef}
      type={type}
    />
  );
};
