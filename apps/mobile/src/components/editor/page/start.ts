import Quill, { type Op, Range } from 'quill/core';
import type {
  Caret,
  EditorCommands,
  EditorEvent,
  EditorEvents,
  Message,
  PageOptions,
  Request,
} from '../protocol';
import { registerFormats } from './formats';
import { linkWordBefore, SafeClipboard } from './links';
import { createMentions } from './mentions';

interface Host {
  ReactNativeWebView?: { postMessage(text: string): void };
}

const send = (message: Message) =>
  (window as Host).ReactNativeWebView?.postMessage(JSON.stringify(message));

const tell = <Event extends EditorEvent>(event: Event, data?: EditorEvents[Event]) =>
  send({ event, data });

const KEYS = {
  // Elsewhere than in a list, the key leads on to what follows the text.
  tab: null,
  'list autofill': { prefix: /^\s*?[-*]$/ },
};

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
  if (contents) editor.setContents(contents.ops as Op[], 'silent');
  editor.history.clear();
  // Whoever begins to write goes on where the text ends.
  editor.selection.savedRange = new Range(editor.getLength() - 1);

  const mentions = hasMentions
    ? createMentions(editor, {
        onChange: (mention) => tell('mention-change', mention),
        onEnter: () => tell('press-enter'),
        onKey: (key) => tell('suggestion-key', key),
      })
    : undefined;

  const finishWord = () => {
    const caret = editor.selection.savedRange.index;
    if (/^\s?$/.test(editor.getText(caret, 1))) linkWordBefore(editor, caret);
    mentions?.finish();
  };

  editor.on('text-change', (change, _, source) => {
    const written = change.ops.at(-1)?.insert;
    if (source === 'user' && typeof written === 'string' && /^\s$/.test(written)) {
      const [first] = change.ops;
      linkWordBefore(editor, typeof first?.retain === 'number' ? first.retain : 0);
    }
  });
  editor.on('editor-change', (name, ...change) => {
    if (name === 'text-change') {
      const source = change[2] as EditorEvents['text-change']['source'];
      tell('text-change', { contents: editor.getContents() as never, source });
    }
    tell('caret-change', readCaret(editor));
  });
  /** Where the caret stood when the text got the focus, behind what was typed earlier. */
  let entry = 0;
  root.addEventListener('focus', () => {
    entry = editor.selection.savedRange.index;
    tell('focus');
  });
  // Keys follow the focus into a frame at once. On a phone, that would open the keyboard unasked.
  if (parent !== window) {
    window.addEventListener('focus', () => {
      if (document.activeElement === document.body) editor.focus();
    });
  }
  root.addEventListener('blur', () => {
    finishWord();
    tell('blur');
  });
  new ResizeObserver(() => tell('dimensions-change', { height: root.scrollHeight })).observe(root);

  const commands: EditorCommands = {
    finish() {
      finishWord();
      root.blur();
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
    selectMention(value) {
      mentions?.select(value);
      // Pressing a suggestion can take the focus away for a moment, and then the next keys come late.
      entry = editor.selection.savedRange.index;
    },
    selectMentionAfterEnter: (value) => mentions?.selectAfterEnter(value),
    showSuggestions: (isShown) => mentions?.showSuggestions(isShown),
    setContents: ({ ops }) => editor.setContents(ops as Op[], 'silent'),
    setColors(colors) {
      for (const [name, color] of Object.entries(colors))
        document.documentElement.style.setProperty(`--${name}`, color);
    },
  };

  window.addEventListener('message', ({ data, source }) => {
    // Only a phone's own web view leaves it open who speaks.
    if (source && source !== parent) return;
    const { command, args, key }: Request = JSON.parse(data);
    const answer = (commands[command] as (...args: unknown[]) => unknown)(...args);
    if (key !== undefined) send({ key, answer });
  });
  tell('ready');
};

const readCaret = (editor: Quill): EditorEvents['caret-change'] => {
  const range = editor.getSelection();
  if (!range) return { formats: {}, caret: null };
  const bounds = editor.getBounds(range.index + range.length);
  const caret: Caret | null = bounds && { top: bounds.top, bottom: bounds.bottom };
  return { formats: editor.getFormat(range), caret };
};
