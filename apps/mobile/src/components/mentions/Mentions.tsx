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
  /** What is typed after the trigger; absent while nobody is being mentioned. */
  keyword?: string;
  onSuggestionPress: (suggestion: Suggestion) => void;
  /** The field or the editor has the focus. */
  isFocus: boolean;
  /** Between the list and the keyboard. */
  bottomOffset?: number;
  /** The list is as high as what it holds, up to its usual height. */
  autoSize?: boolean;
  /** Tells the field which row an assistive technology is to read; none while there is no list. */
  onActiveRow?: (id?: string) => void;
  /** For a field in a page of its own, which can't refer to the row: the row is announced instead. */
  isAnnounced?: boolean;
};

/** Whom or what somebody may mean who is typing a mention. */
export const Mentions = ({ type, mentionRef, keyword, isFocus, ...props }: MentionsProps) => {
  const { isOpen, height } = useKeyboard();
  useEffect(() => {
    mentionRef.current.type = type;
  }, [mentionRef, type]);
  if (!type || keyword === undefined || !isFocus || !isOpen) return null;
  return (
    <MentionSuggestions
      {...props}
      // Another kind begins anew.
      key={type}
      keyboardHeight={height}
      keyword={keyword}
      mentionRef={mentionRef}
      type={type}
    />
  );
};
