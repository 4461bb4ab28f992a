import {
  editInputText,
  findTypedMention,
  getMentionBlotNodeText,
  insertMention,
  type MentionType,
  readInputText,
} from '@korvane/delta';
import { useRef, useState } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';
import { announce } from '../../controls/announce';
import type { Suggestion } from './mention-record';
import { placeCaret, writeText } from './write-text';

/** The number of recent texts that are stored with their mentions. */
const MAX_REMEMBERED_TEXTS = 200;

interface Options {
  value: string;
  onChange: (value: string) => void;
  /** The types that can be mentioned. If empty, trigger characters have no effect. */
  allowedMentions: readonly MentionType[];
}

/** Edits a text with mentions in a plain text field, and finds the mention that is being typed. */
export const useMentionText = ({ value, onChange, allowedMentions }: Options) => {
  const input = useRef<TextInputInstance>(null);
  const selectionStart = useRef<number>(undefined);
  const memory = useRef(new Map<string, string>());
  const [caret, setCaret] = useState(0);
  /** The start of the word whose suggestions were closed. */
  const [closedAt, setClosedAt] = useState<number>();

  const found = findTypedMention(value, caret);
  const typed =
    found && allowedMentions.includes(found.type) && found.start !== closedAt ? found : undefined;

  const remember = (text: string, withMentions: string) => {
    const texts = memory.current;
    texts.set(text, withMentions);
    const [oldest] = texts.keys();
    if (texts.size > MAX_REMEMBERED_TEXTS && oldest !== undefined) texts.delete(oldest);
  };

  const onChangeText = (text: string) => {
    const edit = editInputText(value, text, selectionStart.current);
    // Restores a mention when a deleted letter is typed again, or when a change is undone.
    const known = memory.current.get(text) ?? '';
    const next = known.length > edit.value.length ? known : edit.value;
    if (next !== text) remember(text, next);
    selectionStart.current = edit.caret;
    setCaret(edit.caret);
    if (closedAt !== undefined && edit.caret <= closedAt) setClosedAt(undefined);
    onChange(next);
  };

  const choose = ({ id }: Suggestion) => {
    if (!typed) return;
    announce(getMentionBlotNodeText({ type: typed.type, value: id }));
    const insertion = insertMention(value, typed, { type: typed.type, value: id });
    // The field reports the new text without its mentions.
    remember(readInputText(insertion.value).text, insertion.value);
    if (writeText(input.current, insertion.replaced, insertion.inserted)) return;
    setCaret(insertion.caret);
    onChange(insertion.value);
    // After the field was rendered with the new text.
    setTimeout(() => placeCaret(input.current, insertion.caret));
  };

  const onSelectionChange: TextInputProps['onSelectionChange'] = ({ nativeEvent }) => {
    const { start, end } = nativeEvent.selection;
    selectionStart.current = start;
    setCaret(end);
  };

  return {
    input,
    typed,
    choose,
    close: () => setClosedAt(typed?.start),
    onChangeText,
    onSelectionChange,
  };
};
