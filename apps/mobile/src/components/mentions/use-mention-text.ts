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
import { announce } from '../../ui-kit/announce';
import type { Suggestion } from './mention-record';
import { placeCaret, writeText } from './write-text';

/** So many of the last texts are known with their mentions. */
const MEMORY = 200;

interface Options {
  value: string;
  onChange: (value: string) => void;
  /** What may be mentioned; nothing, and a trigger is a letter like others. */
  allowedMentions: readonly MentionType[];
}

/** Lets a plain text field edit a text with mentions, and tells which of them is being written. */
export const useMentionText = ({ value, onChange, allowedMentions }: Options) => {
  const input = useRef<TextInputInstance>(null);
  const selectionStart = useRef<number>(undefined);
  const memory = useRef(new Map<string, string>());
  const [caret, setCaret] = useState(0);
  /** Where the word begins whose suggestions somebody has closed. */
  const [closedAt, setClosedAt] = useState<number>();

  const found = findTypedMention(value, caret);
  const typed =
    found && allowedMentions.includes(found.type) && found.start !== closedAt ? found : undefined;

  const remember = (text: string, withMentions: string) => {
    const texts = memory.current;
    texts.set(text, withMentions);
    const [oldest] = texts.keys();
    if (texts.size > MEMORY && oldest !== undefined) texts.delete(oldest);
  };

  const onChangeText = (text: string) => {
    const edit = editInputText(value, text, selectionStart.current);
    // A mention comes back with the letter that was taken from it, or with what was undone.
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
    // The field will tell of a text without mentions.
    remember(readInputText(insertion.value).text, insertion.value);
    if (writeText(input.current, insertion.replaced, insertion.inserted)) return;
    setCaret(insertion.caret);
    onChange(insertion.value);
    // Once the field has the new text.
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
