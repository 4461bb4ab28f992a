import {
  createDelta,
  type Delta,
  getMentionBlotNodeText,
  OPERATIONS_WHITE_LIST,
} from '@korvane/delta';
import { Pressable, RStyleSheet, useTheme } from '@korvane/ui-kit';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { announce } from '../../controls/announce';
import { KEEP_FOCUS } from '../../controls/keep-focus';
import { SmartlookSensitive } from '../../controls/SmartlookSensitive';
import { tellEditorFocus } from '../../hooks/use-keyboard';
import { TEST_IDS } from '../../test-ids';
import { Mentions } from '../mentions/Mentions';
import { getFirstMentionSuggestion, type MentionRecord } from '../mentions/mention-record';
import { useEditorContext } from './editor-context';
import type { EditorEvents, SelectOptions } from './payloads';
import { EditorEvent } from './protocol';
import { RichTextEditor } from './RichTextEditor';
import { useEarlyKeys } from './use-early-keys';

type Props = {
  /** Initial text. Later values are ignored. */
  value?: Delta;
  placeholder?: string;
  /** Called with the whole text after each change. */
  onChange?: (text: Delta) => void;
  disableMention?: boolean;
  /** Space between the list of suggestions and the keyboard. */
  mentionOffset?: number;
  /** Called when the list of suggestions opens or closes. */
  onSuggestions?: (areShown: boolean) => void;
  /** Shown below the text. */
  children?: ReactNode;
};

/** Field for formatted text. The screen around it must be wrapped in `withEditor`. */
export const Editor = ({
  value,
  placeholder = '',
  onChange,
  disableMention,
  mentionOffset,
  onSuggestions,
  children,
}: Props) => {
  const { isDark, palette } = useTheme();
  const editor = useEditorContext();
  const mentionRef = useRef<MentionRecord>({ results: [] });
  const [typed, setTyped] = useState<EditorEvents['mention-change']>();
  const [isFocused, setFocused] = useState(false);

  useEarlyKeys(editor);
  const change = useEffectEvent((text: Delta) => onChange?.(text));
  useEffect(() => {
    const stops = [
      editor.on(EditorEvent.CONTENTS_CHANGE, ({ contents }) => change(contents)),
      editor.on(EditorEvent.SUGGESTION_KEY, (key) =>
        mentionRef.current.moveChoice?.(key === 'ArrowDown' ? 1 : -1),
      ),
    ];
    return () => {
      for (const stop of stops) stop();
      tellEditorFocus(false);
    };
  }, [editor]);

  const tellFocus = (isNow: boolean) => {
    setFocused(isNow);
    tellEditorFocus(isNow);
  };
  const putIn = (value: string, options: SelectOptions) => {
    const { type } = mentionRef.current;
    if (type) announce(getMentionBlotNodeText({ type, value }));
    editor.selectMention(value, options);
  };
  const takeSuggestion = () => {
    const suggestion = getFirstMentionSuggestion(mentionRef);
    // Also deletes the new line of the Enter key, so that a single undo restores both.
    if (suggestion) putIn(suggestion.id, { deleteOffset: 1 });
  };
  const tellSuggestions = (row?: string) => {
    editor.showSuggestions(row !== undefined);
    onSuggestions?.(row !== undefined);
  };
  const writeOn = () => {
    editor.focus();
    editor.setSelection(Number.MAX_SAFE_INTEGER);
  };
  return (
    <>
      <SmartlookSensitive>
        <RichTextEditor
          autoSize
          disableMention={disableMention}
          editor={editor}
          editorOptions={{
            placeholder,
            initContent: value ?? createDelta(),
            formats: OPERATIONS_WHITE_LIST,
          }}
          onBlur={() => tellFocus(false)}
          onFocus={() => tellFocus(true)}
          onMentionChange={setTyped}
          onPressEnter={takeSuggestion}
          theme={{
            // Shows the background of the screen.
            background: 'transparent',
            color: palette.textPrimary,
            placeholder: palette.textSecondary,
            link: palette.linkActive,
            scheme: isDark ? 'dark' : 'light',
          }}
        />
      </SmartlookSensitive>
      {children}
      <Pressable
        {...KEEP_FOCUS}
        accessible={false}
        onPress={writeOn}
        style={styles.rest}
        // The keyboard focuses the text itself.
        tabIndex={-1}
        testID={TEST_IDS.POST_CREATION.SELECT_EDITOR_BUTTON}
      />
      <Mentions
        bottomOffset={mentionOffset}
        isAnnounced
        isFocus={isFocused}
        keyword={typed?.value}
        mentionRef={mentionRef}
        onActiveRow={tellSuggestions}
        onSuggestionPress={({ id }) => putIn(id, { keyword: typed?.value })}
        type={typed?.type}
      />
    </>
  );
};

const styles = RStyleSheet.create({ rest: { flexGrow: 1, minHeight: 24 } });
