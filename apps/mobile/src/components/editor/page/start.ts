import type { Source } from '@korvane/delta';
import Quill, { type Op, Range } from 'quill/core';
import type { EditorCommand, EditorCommands, PageOptions, Request } from '../protocol';
import { createComposition, readCaret, readContents } from './composition';
import { registerFormats } from './formats';
import { KEYS, refuseFormats } from './keys';
import { linkAddresses, linkWordBefore, SafeClipboard } from './links';
import { createMentions } from './mentions';
import { send, tell } from './messages';

/** These leave a word alone that is being composed, or wait until it is done. */
const WITHOUT_TEXT: readonly EditorCommand[] = [
  'blur',
  'finish',
  'focus',
  'setColors',
  'showSuggestions',
];

/** Keyboards that hand over a word late have done so by then. */
const HANDOVER_MS = 50;

/** Makes the page one field to write in, which the application drives from outside. */
export const start = ({ placeholder, contents, formats, hasMentions }: PageOptions) => {
  registerFormats();
  Quill.register('modules/clipboard', SafeClipboard, true);
  const editor = new Quill('#editor', {
    formats: [...formats],
    // Pictures are attached to a post and don't stand in its text.
    modules: { keyboard: { bindings: KEYS }, uploader: { mimetypes: [] } },
    placeholder,
  });
  const { root } = editor;
  root.setAttribute('role', 'textbox');
  root.setAttribute('aria-multiline', 'true');
  root.setAttribute('aria-label', placeholder);
  const setContents = ({ ops }: typeof contents & object) => {
    editor.setContents(ops as Op[], 'silent');
    editor.history.clear();
    // Whoever begins to write goes on where the text ends.
    editor.selection.savedRange = new Range(editor.getLength() - 1);
  };
  if (contents) setContents(contents);

  // An address may hold what looks like a mention.
  linkAddresses(editor);
  const mentions = hasMentions
    ? createMentions(editor, {
        onChange: (mention) => tell('mention-change', mention),
        onEnter: () => tell('press-enter'),
        onKey: (key) => tell('suggestion-key', key),
      })
    : undefined;

  const finishWord = () => {
    // The keyboard has let go of the word, and Quill hears of it later.
    editor.scroll.batchEnd();
    const caret = editor.selection.savedRange.index;
    if (/^\s?$/.test(editor.getText(caret, 1))) linkWordBefore(editor, caret);
    mentions?.finish(caret);
  };

  const tellText = (source: Source) =>
    tell('text-change', { contents: readContents(editor) as never, source });
  editor.on('editor-change', (name, ...change) => {
    if (name === 'text-change') tellText(change[2] as Source);
    tell('caret-change', readCaret(editor));
  });
  const composition = createComposition(editor, () => {
    tellText('user');
    mentions?.follow();
    tell('caret-change', readCaret(editor));
  });
  refuseFormats(root);
  /** Where the caret stood when the text got the focus, behind what was typed earlier. */
  let entry = 0;
  root.addEventListener('focus', () => {
    entry = editor.selection.savedRange.index;
    tell('focus');
  });
  // Keys follow the focus into a frame at once. On a phone, that would open the keyboard unasked.
  if (parent !== window) {
    const takeKeys = () => {
      if (document.activeElement === document.body) editor.focus();
    };
    window.addEventListener('focus', takeKeys);
    // The first key can come before the page hears that it has the focus.
    window.addEventListener('keydown', takeKeys);
  }
  root.addEventListener('blur', () => {
    finishWord();
    tell('blur');
  });
  new ResizeObserver(() => tell('dimensions-change', { height: root.scrollHeight })).observe(root);

  const commands: EditorCommands = {
    async finish() {
      root.blur();
      await new Promise((resolve) => setTimeout(resolve, HANDOVER_MS));
      finishWord();
      return { contents: editor.getContents() as never, hashtags: mentions?.getHashtags() ?? [] };
    },
    focus: () => editor.focus(),
    blur: () => root.blur(),
    focusEnd: () => editor.setSelection(editor.getLength(), 0, 'user'),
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
    format(name, value) {
      editor.focus();
      editor.format(name, value, 'user');
    },
    startMention: (type) => mentions?.start(type),
    selectMention(value, keyword) {
      mentions?.select(value, keyword);
      // Pressing a suggestion can take the focus away for a moment, and then the next keys come late.
      entry = editor.selection.savedRange.index;
    },
    selectMentionAfterEnter: (value) => mentions?.selectAfterEnter(value),
    showSuggestions: (isShown) => mentions?.showSuggestions(isShown),
    setContents,
    setColors(colors) {
      for (const [name, color] of Object.entries(colors))
        document.documentElement.style.setProperty(`--${name}`, color);
    },
  };

  window.addEventListener('message', async ({ data, source }) => {
    // Only a phone's own web view leaves it open who speaks.
    if (source && source !== parent) return;
    const { command, args, key }: Request = JSON.parse(data);
    if (!WITHOUT_TEXT.includes(command)) await composition.end();
    const answer = await (commands[command] as (...args: unknown[]) => unknown)(...args);
    if (key !== undefined) send({ key, answer });
  });
  tell('ready');
};
