import {
  correctLabels,
  type Delta,
  getMentionText,
  readMention,
  type Source,
} from '@korvane/delta';
import type Quill from 'quill/core';
import { type Op, type Delta as QuillDelta, Range } from 'quill/core';
import type { EditorCommands, Leaf } from '../payloads';
import { EditorCommand, EditorEvent } from '../protocol';
import { readContents, readFormats, readSelection } from './composition';
import type { createMentions } from './mentions';
import { sendEvent } from './messages';

/** Commands that don't change the text, besides all `get…` commands. */
const WITHOUT_CHANGE: readonly EditorCommand[] = [
  EditorCommand.BLUR,
  EditorCommand.ENABLE,
  EditorCommand.FINISH,
  EditorCommand.FOCUS,
  EditorCommand.HAS_FOCUS,
  EditorCommand.LISTEN,
  EditorCommand.SET_COLORS,
  EditorCommand.SHOW_SUGGESTIONS,
  EditorCommand.UPDATE,
];

export const changesText = (command: EditorCommand) =>
  !command.startsWith('get') && !WITHOUT_CHANGE.includes(command);

/** Some keyboards insert the last word only after the text has lost the focus. */
const LATE_WORD_DELAY_MS = 50;

interface Writing {
  mentions: ReturnType<typeof createMentions>;
  /** Turns the last word into a link or hashtag, as a space after it would. */
  finishWord: () => void;
}

/** What the page does for each command. */
export const createCommands = (
  editor: Quill,
  { mentions, finishWord }: Writing,
): Partial<EditorCommands> => {
  const { root } = editor;
  /** Position of the caret when the text got the focus. Keys pressed earlier are inserted there. */
  let entry = 0;
  const noteEntry = () => {
    entry = editor.selection.savedRange.index;
  };
  root.addEventListener('focus', noteEntry);

  const read = (index = 0, length = Infinity) => readContents(editor).slice(index, index + length);
  return {
    ...mentions.commands,
    focus: () => editor.focus(),
    blur: () => root.blur(),
    // In a frame, the text stays the active element while another page has the focus.
    hasFocus: () => document.hasFocus() && editor.hasFocus(),
    enable: (value) => editor.enable(value),
    update() {},

    getContents: (index, length) => toDelta(read(index, length)),
    getText: (index, length) =>
      read(index, length)
        .map(({ insert }) => (typeof insert === 'string' ? insert : ''))
        .join(''),
    getHtml: () => root.innerHTML,
    getLength: () => read().length(),
    getLeaf: (index) => readLeaf(editor, index),
    getDimensions: () => readDimensions(editor),
    getBounds: (index, length) => editor.getBounds(index, length),
    getSelection: () => readSelection(editor),
    setSelection: (index, length = 0, source) => editor.setSelection(index, length, source),

    setContents: (delta, source) => setContents(editor, delta, source),
    setText: (text) => void editor.setText(text),
    updateContents: ({ ops }) => void editor.updateContents(ops as Op[]),
    deleteText: (index, length, source) => void editor.deleteText(index, length, source),
    insertText: (index, text, formats = {}, source) =>
      void editor.insertText(index, text, formats, source),
    insertEmbed: (index, type, value, source) =>
      void editor.insertEmbed(index, type, value, source),
    dangerouslyPasteHTML: (index, html) => editor.clipboard.dangerouslyPasteHTML(index, html),

    getFormat: (index, length) =>
      typeof index === 'number' ? editor.getFormat(index, length) : readFormats(editor, index),
    format(name, value, source) {
      editor.format(name, value, source);
      sendEvent(EditorEvent.FORMAT_CHANGE, { formats: readFormats(editor) });
    },
    formatText: (index, length, formats, source) =>
      editor.formatText(index, length, formats, source),
    formatLine: (index, length, formats, source) =>
      editor.formatLine(index, length, formats, source),
    removeFormat: (index, length, source) => editor.removeFormat(index, length, source),

    selectMention(value, options) {
      mentions.commands.selectMention(value, options);
      // Pressing a suggestion can move the focus away briefly, so that the next keys arrive late.
      noteEntry();
    },
    async finish() {
      root.blur();
      await new Promise((resolve) => setTimeout(resolve, LATE_WORD_DELAY_MS));
      finishWord();
      const hashtags = mentions.commands.getHashtags();
      return { contents: toDelta(editor.getContents()), hashtags };
    },
    pressEarlier(key) {
      editor.focus();
      if (key !== 'Backspace') {
        editor.insertText(entry, key === 'Enter' ? '\n' : key, 'api');
        entry += 1;
      } else if (entry > 0) {
        entry -= 1;
        editor.deleteText(entry, 1, 'api');
      }
    },
    setColors(colors) {
      for (const [name, color] of Object.entries(colors))
        document.documentElement.style.setProperty(`--${name}`, color);
    },
  };
};

/** The text has no embedded content, so the stricter type fits. */
export const toDelta = (contents: QuillDelta) => contents as Delta;

export const setContents = (editor: Quill, { ops }: Delta, source?: Source) => {
  const before = editor.getContents();
  const selected = editor.hasFocus() && editor.getSelection();
  editor.setContents(correctLabels(ops).map(showName) as Op[], source);
  editor.history.clear();
  if (!selected) {
    // Puts the caret at the end of the text.
    editor.selection.savedRange = new Range(editor.getLength() - 1);
    return;
  }
  // The user has placed the caret already, so it stays beside the same words.
  const change = before.diff(editor.getContents());
  const start = change.transformPosition(selected.index);
  const end = change.transformPosition(selected.index + selected.length);
  editor.setSelection(start, end - start, 'silent');
};

/**
 * Shows a mention as the published post does. Older ones of instruments without a ticker contain
 * only a "$".
 */
const showName = (operation: Delta['ops'][number]) => {
  const mention = readMention(operation.attributes?.mention);
  const name = mention && getMentionText(mention);
  return name ? { ...operation, insert: operation.insert.replace(/.+/, () => name) } : operation;
};

export const readDimensions = ({ root }: Quill) => ({
  width: root.scrollWidth,
  height: root.scrollHeight,
});

const readLeaf = (editor: Quill, index: number): Leaf | null => {
  const [leaf, offset] = editor.getLeaf(index);
  const element = leaf?.domNode.parentElement;
  if (!leaf || !element) return null;
  const text = leaf.domNode.textContent ?? '';
  const attributes = Array.from(element.attributes, ({ name, value }) => [name, value]);
  return {
    offset,
    text,
    length: text.length,
    index: editor.getIndex(leaf),
    attributes: Object.fromEntries(attributes),
  };
};
