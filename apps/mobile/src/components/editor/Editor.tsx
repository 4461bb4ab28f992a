import type { Delta } from '@korvane/delta';
import { RStyleSheet } from '@korvane/ui-kit';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable } from 'react-native';
import { tellEditorFocus } from '../../hooks/use-keyboard';
import { TEST_IDS } from '../../test-ids';
import { KEEP_FOCUS } from '../../ui-kit/keep-focus';
import { Mentions } from '../mentions/Mentions';
import { getFirstMentionSuggestion, type MentionRecord } from '../mentions/mention-record';
import { SensitiveInfo } from '../SensitiveInfo';
import { useEditorContext } from './editor-context';
import type { EditorEvents } from './protocol';
import { RichTextEditor } from './RichTextEditor';
import { useEarlyKeys } from './use-early-keys';

type Props = {
  /** What the text begins with; what comes later isn't taken over. */
  value?: Delta;
  placeholder?: string;
  /** Gets the whole text after each change. */
  onChange?: (text: Delta) => void;
  disableMention?: boolean;
  /** Between the list of suggestions and the keyboard. */
  mentionOffset?: number;
  /** Told when the list of suggestions comes and goes. */
  onSuggestions?: (areShown: boolean) => void;
  /** Below the text. */
  children?: ReactNode;
};

/** Where a text with formats is written. The screen around it is made by `withEditor`. */
export const Editor = ({
  value,
  placeholder = '',
  onChange,
  disableMention,
  mentionOffset,
  onSuggestions,
  children,
}: Props) => {
  const editor = useEditorContext();
  const mentionRef = useRef<MentionRecord>({ results: [] });
  const [typed, setTyped] = useState<EditorEvents['mention-change']>();
  const [isFocused, setFocused] = useState(false);

  useEarlyKeys(editor);
  const change = useEffectEvent((text: Delta) => onChange?.(text));
  useEffect(() => {
    const focus = (next: boolean) => {
      setFocused(next);
      tellEditorFocus(next);
    };
    const takeSuggestion = () => {
      const suggestion = getFirstMentionSuggestion(mentionRef);
      if (suggestion) editor.send('selectMentionAfterEnter', suggestion.id);
    };
    const stops = [
      editor.on('text-change', ({ contents }) => change(contents)),
      editor.on('mention-change', setTyped),
      editor.on('press-enter', takeSuggestion),
      editor.on('suggestion-key', (key) =>
        mentionRef.current.moveChoice?.(key === 'ArrowDown' ? 1 : -1),
      ),
      editor.on('focus', () => focus(true)),
      editor.on('blur', () => focus(false)),
    ];
    return () => {
      for (const stop of stops) stop();
      tellEditorFocus(false);
    };
  }, [editor]);

  const tellSuggestions = (row?: string) => {
    editor.send('showSuggestions', row !== undefined);
    onSuggestions?.(row !== undefined);
  };
  const writeOn = () => {
    editor.focus();
    editor.send('focusEnd');
  };
  return (
    <>
      <SensitiveInfo>
        <RichTextEditor
          disableMention={disableMention}
          editor={editor}
          placeholder={placeholder}
          value={value}
        />
      </SensitiveInfo>
      {children}
      <Pressable
        {...KEEP_FOCUS}
        accessible={false}
        onPress={writeOn}
        style={styles.rest}
        // The text itself is what keys reach.
        tabIndex={-1}
        testID={TEST_IDS.POST_CREATION.SELECT_EDITOR_BUTTON}
      />
      <Mentions
        bottomOffset={mentionOffset}
        isFocus={isFocused}
        keyword={typed?.keyword}
        mentionRef={mentionRef}
        onActiveRow={tellSuggestions}
        onSuggestionPress={({ id }) => editor.send('selectMention', id, typed?.keyword ?? '')}
        type={typed?.type}
      />
    </>
  );
};

const styles = RStyleSheet.create({ rest: { flexGrow: 1, minHeight: 24 } });
