import {
  countReplaced,
  findHashtags,
  findTypedMention,
  getMentionBlotAttributes,
  getMentionBlotNodeText,
  getMentionsFromDelta,
  MENTION_KEY_BY_TYPE,
  type MentionType,
  type TypedMention,
} from '@korvane/delta';
import type Quill from 'quill/core';
import { Delta } from 'quill/core';
import type { EditorEvents } from '../protocol';
import { readPlace } from './composition';
import { MentionFormat } from './formats';
import { type Insertion, readInsertion } from './insertion';

/** Longer than any name. */
const LONGEST_WORD = 100;

interface Listeners {
  onChange: (mention: EditorEvents['mention-change']) => void;
  onEnter: () => void;
  onKey: (key: EditorEvents['suggestion-key']) => void;
}

/** Follows what is being typed, and puts mentions into the text. */
export const createMentions = (editor: Quill, { onChange, onEnter, onKey }: Listeners) => {
  let typed: TypedMention | undefined;
  /** The latest one, for an answer that comes after the caret has left it. */
  let last: TypedMention | undefined;
  /** The one that return has ended. Another may have begun before its suggestion comes. */
  let entered: TypedMention | undefined;
  /** Where the word begins whose suggestions somebody has closed. */
  let closedAt: number | undefined;
  let hasSuggestions = false;
  /** Whoever asks for the caret then hears of its move first, and this mention would be over. */
  let isChanging = false;

  const follow = () => {
    if (isChanging) return;
    const found = findTyped(editor);
    if (found?.start !== closedAt) closedAt = undefined;
    const next = closedAt === undefined ? found : undefined;
    const isSame = next?.start === typed?.start && next?.keyword === typed?.keyword;
    typed = next;
    last = next ?? last;
    if (!isSame) onChange(next && { type: next.type, keyword: next.keyword });
  };

  /**
   * Hashtags need no suggestion: everybody may invent one. They are looked for from the word on in
   * which something was written, and the one that stands at its end may go on.
   */
  const markHashtags = (from: number, to: number, isLastDone = false) => {
    const begin = Math.max(from - LONGEST_WORD, 0);
    const [word = ''] = /\S*$/.exec(editor.getText(begin, from - begin)) ?? [];
    const start = from - word.length;
    for (const hashtag of findHashtags(editor.getText(start, to - start + LONGEST_WORD))) {
      const index = start + hashtag.start;
      const length = hashtag.end - hashtag.start;
      if (index >= to || (index + length >= to && !isLastDone)) return;
      const { link, mention } = editor.getFormat(index, length);
      if (link || mention || index === closedAt) continue;
      const { type, name: value } = hashtag;
      editor.formatText(
        index,
        length,
        { mention: getMentionBlotAttributes({ type, value }) },
        'user',
      );
    }
  };

  const endWords = ({ start, text }: Insertion) => {
    if (typed && text === '\n' && start === typed.start + getLength(typed)) {
      entered = typed;
      onEnter();
    }
    markHashtags(start, start + text.length);
  };

  editor.on('editor-change', (...change) => {
    if (change[0] === 'text-change' && change[3] === 'user') {
      isChanging = true;
      freeChangedMentions(editor);
      const insertion = readInsertion(change[1]);
      if (insertion) endWords(insertion);
      isChanging = false;
    }
    follow();
  });

  editor.root.addEventListener(
    'keydown',
    (event) => {
      const { key, isComposing } = event;
      // Whoever takes back a suggestion keeps the word; the new line goes with the name.
      if (typed && key === 'Enter') editor.history.cutoff();
      if (!typed || !hasSuggestions || isComposing) return;
      if (key !== 'ArrowDown' && key !== 'ArrowUp' && key !== 'Escape') return;
      event.preventDefault();
      if (key !== 'Escape') return onKey(key);
      closedAt = typed.start;
      follow();
    },
    true,
  );

  const replace = (word: TypedMention | undefined, value: string, newLine = '') => {
    if (!word) return;
    const { start, type, keyword } = word;
    const text = getMentionBlotNodeText({ type, value });
    const written = editor.getText(start, word.end - start + newLine.length).replace(newLine, '');
    const end = start + countReplaced(written, keyword, text) + newLine.length;
    const { bold, italic } = editor.getFormat(start, 1);
    const change = new Delta()
      .retain(start)
      .delete(end - start)
      .insert(text, { mention: getMentionBlotAttributes({ type, value }) });
    const hasBlank = editor.getText(end, 1) === ' ';
    // Somebody who types fast has gone on meanwhile.
    const further = Math.max((editor.getSelection()?.index ?? end) - end, 0);
    // The text goes on as it was.
    if (!hasBlank) change.insert(' ', { bold, italic });
    editor.updateContents(change, 'user');
    const blank = hasBlank && further > 0 ? 0 : 1;
    editor.setSelection(start + text.length + blank + further, 0, 'user');
  };

  return {
    follow,
    /** What was typed to its end counts, too, without a blank behind it. */
    finish: (caret: number) => markHashtags(caret, caret, true),
    getHashtags() {
      const { hashtags } = getMentionsFromDelta(editor.getContents());
      return [...new Set(hashtags.map(({ value }) => value))];
    },
    select(value: string, keyword: string) {
      editor.history.cutoff();
      replace(last && { ...last, keyword }, value);
    },
    selectAfterEnter: (value: string) => replace(entered, value, '\n'),
    showSuggestions(isShown: boolean) {
      hasSuggestions = isShown;
    },
    start(type: MentionType) {
      const { index, length } = editor.getSelection(true);
      const end = index + length;
      const isWordBefore = end > 0 && /\S/.test(editor.getText(end - 1, 1));
      const text = `${isWordBefore ? ' ' : ''}${MENTION_KEY_BY_TYPE[type]}`;
      editor.insertText(end, text, 'user');
      editor.setSelection(end + text.length, 0, 'user');
    },
  };
};

const getLength = ({ type, keyword }: Pick<TypedMention, 'keyword' | 'type'>) =>
  MENTION_KEY_BY_TYPE[type].length + keyword.length;

const findTyped = (editor: Quill): TypedMention | undefined => {
  const place = readPlace(editor);
  if (!place) return undefined;
  const { caret, start, text } = place;
  const begin = Math.max(caret - LONGEST_WORD, 0);
  const found = findTypedMention(text.slice(begin, caret + LONGEST_WORD), caret - begin);
  if (!found) return undefined;
  const index = start + begin + found.start;
  const { link, mention } = editor.getFormat(index, getLength(found));
  if (link || mention) return undefined;
  return { ...found, start: index, end: start + begin + found.end };
};

/** A mention of which a letter is missing, or has come, no longer means anybody. */
const freeChangedMentions = (editor: Quill) => {
  const caret = editor.getSelection()?.index ?? 0;
  for (const index of [caret, caret + 1]) {
    const parent = editor.getLeaf(index)[0]?.parent;
    if (parent instanceof MentionFormat && !parent.isWhole())
      editor.formatText(editor.getIndex(parent), parent.length(), { mention: false }, 'user');
  }
};
