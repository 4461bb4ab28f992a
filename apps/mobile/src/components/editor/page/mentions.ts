import {
  countReplaced,
  findHashtags,
  findTypedMention,
  getMentionBlotAttributes,
  getMentionBlotNodeText,
  getMentionsFromDelta,
  linkMatcher,
  MENTION_KEY_BY_TYPE,
  type TypedMention,
} from '@korvane/delta';
import type Quill from 'quill/core';
import { Delta } from 'quill/core';
import type { EditorCommands, EditorEvents } from '../payloads';
import { readPlace } from './composition';
import { MentionFormat } from './formats';
import { type Insertion, readInsertion } from './insertion';

/** No mention is longer, so only this much text around the caret is searched for one. */
const LONGEST_WORD = 100;

type MentionCommands = Pick<
  EditorCommands,
  'getHashtags' | 'insertMention' | 'selectMention' | 'showSuggestions' | 'startMention'
>;

interface Listeners {
  onChange: (mention: EditorEvents['mention-change']) => void;
  onEnter: (newLine: EditorEvents['press-enter']) => void;
  onKey: (key: EditorEvents['suggestion-key']) => void;
}

interface Entered extends TypedMention {
  /**
   * Whether the user has deleted the new line before the suggestion has arrived. They mean the
   * space after the mention.
   */
  isEndDeleted?: boolean;
}

/** Detects mentions while the user types them, and inserts mentions into the text. */
export const createMentions = (editor: Quill, { onChange, onEnter, onKey }: Listeners) => {
  let typed: TypedMention | undefined;
  /** The latest mention, for a suggestion that is selected after the caret has left it. */
  let last: TypedMention | undefined;
  /** The mention ended by Enter. The next keys may arrive before its suggestion. */
  let entered: Entered | undefined;
  /** Start of the word whose suggestions the user has closed. */
  let closedAt: number | undefined;
  let hasSuggestions = false;
  /** During a change, reading the selection sends its event too early and would end the mention. */
  let isChanging = false;

  const follow = () => {
    if (isChanging) return;
    const found = findTyped(editor);
    if (found?.start !== closedAt) closedAt = undefined;
    const next = closedAt === undefined ? found : undefined;
    const isSame = next?.start === typed?.start && next?.keyword === typed?.keyword;
    typed = next;
    last = next ?? last;
    if (!isSame) onChange(next && describe(next));
  };

  /**
   * Hashtags need no suggestion, because users can invent them. The search starts at the word that
   * was changed. A hashtag at the end of the text typed so far is left alone unless `isLastDone`.
   */
  const markHashtags = (from: number, to: number, isLastDone = false) => {
    const begin = Math.max(from - LONGEST_WORD, 0);
    const [word = ''] = /\S*$/.exec(editor.getText(begin, from - begin)) ?? [];
    const start = from - word.length;
    const text = editor.getText(start, to - start + LONGEST_WORD);
    for (const hashtag of findHashtags(text)) {
      const index = start + hashtag.start;
      const length = hashtag.end - hashtag.start;
      if (index >= to || (index + length >= to && !isLastDone)) return;
      const { link, mention } = editor.getFormat(index, length);
      if (link || mention || index === closedAt || isInAddress(text, hashtag.start)) continue;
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
      onEnter(start);
    }
    markHashtags(start, start + text.length);
  };

  editor.on('editor-change', (...change) => {
    // Changes by the user are handled below, where the word before the change is still needed.
    if (change[0] !== 'text-change' || change[3] !== 'user') follow();
  });
  editor.on('text-change', (change, _, source) => {
    if (source !== 'user') return;
    isChanging = true;
    if (entered) {
      const end = entered.start + getLength(entered);
      if (isDeleted(change, end - 1)) entered = undefined;
      else if (isDeleted(change, end)) entered = { ...entered, isEndDeleted: true };
    }
    const insertion = readInsertion(change);
    freeChangedMentions(editor, insertion);
    if (insertion) endWords(insertion);
    isChanging = false;
    follow();
  });

  editor.root.addEventListener(
    'keydown',
    (event) => {
      const { key, isComposing } = event;
      // Starts a new undo step, so that undoing a suggestion also removes the new line.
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

  const replace = (word: Entered | undefined, value: string, newLine = '') => {
    if (!word) return;
    const { start, type, keyword, isEndDeleted } = word;
    const text = getMentionBlotNodeText({ type, value });
    const written = editor.getText(start, word.end - start + newLine.length).replace(newLine, '');
    const end = start + countReplaced(written, keyword, text) + newLine.length;
    const { bold, italic } = editor.getFormat(start, 1);
    const change = new Delta()
      .retain(start)
      .delete(end - start)
      .insert(text, { mention: getMentionBlotAttributes({ type, value }) });
    const hasBlank = editor.getText(end, 1) === ' ';
    // The user may have typed more in the meantime.
    const further = Math.max((editor.getSelection()?.index ?? end) - end, 0);
    // The space has the same format as the typed word.
    if (!hasBlank && !isEndDeleted) change.insert(' ', { bold, italic });
    editor.updateContents(change, 'user');
    const blank = isEndDeleted || (hasBlank && further > 0) ? 0 : 1;
    editor.setSelection(start + text.length + blank + further, 0, 'user');
  };

  const commands: MentionCommands = {
    getHashtags() {
      const { hashtags } = getMentionsFromDelta(editor.getContents());
      return [...new Set(hashtags.map(({ value }) => value))];
    },
    startMention({ type, index }) {
      const range = index === undefined ? editor.getSelection(true) : { index, length: 0 };
      const end = range.index + range.length;
      const isWordBefore = end > 0 && /\S/.test(editor.getText(end - 1, 1));
      const text = `${isWordBefore ? ' ' : ''}${MENTION_KEY_BY_TYPE[type]}`;
      editor.insertText(end, text, 'user');
      editor.setSelection(end + text.length, 0, 'user');
    },
    selectMention(value, { deleteOffset, keyword } = {}) {
      if (deleteOffset !== undefined) {
        const word = entered;
        // Two suggestions arrive for one word if the user has deleted the new line and pressed Enter again.
        entered = undefined;
        return replace(word, value, word?.isEndDeleted ? '' : '\n'.repeat(deleteOffset));
      }
      editor.history.cutoff();
      replace(last && { ...last, keyword: keyword ?? last.keyword }, value);
    },
    insertMention({ type, value, index, search = '' }) {
      const end = index + search.length;
      replace({ type, keyword: search.slice(1), start: index, end }, value);
    },
    showSuggestions(isShown) {
      hasSuggestions = isShown;
    },
  };
  return {
    commands,
    follow,
    /** Also accepts a hashtag at the caret that has no space after it. */
    finish: (caret: number) => markHashtags(caret, caret, true),
  };
};

const describe = ({ type, keyword }: TypedMention): EditorEvents['mention-change'] => ({
  search: `${MENTION_KEY_BY_TYPE[type]}${keyword}`,
  type,
  value: keyword,
});

const getLength = ({ type, keyword }: Pick<TypedMention, 'keyword' | 'type'>) =>
  MENTION_KEY_BY_TYPE[type].length + keyword.length;

/** Whether a position is inside a web address, which becomes a link only when a space follows. */
const isInAddress = (text: string, place: number) =>
  linkMatcher.match(text)?.some(({ index, lastIndex }) => index < place && place < lastIndex);

const isDeleted = (change: Delta, index: number) =>
  change.transformPosition(index) === change.transformPosition(index + 1);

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

/** Removes the mention format from what the user has changed or added. */
const freeChangedMentions = (editor: Quill, insertion?: Insertion) => {
  const caret = editor.getSelection()?.index ?? 0;
  // The caret is still in front of pasted text.
  const end = insertion ? insertion.start + insertion.text.length : caret;
  for (const index of [caret, caret + 1, end + 1]) {
    const parent = editor.getLeaf(index)[0]?.parent;
    if (!(parent instanceof MentionFormat)) continue;
    const length = parent.readLength();
    const rest = parent.length() - length;
    if (rest > 0)
      editor.formatText(editor.getIndex(parent) + length, rest, { mention: false }, 'user');
  }
};
