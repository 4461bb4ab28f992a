import type { Source } from '@korvane/delta';
import Quill from 'quill/core';
import type { EditorEvents, PageOptions } from '../payloads';
import { ARGUMENT_NAMES, type CommandMessage, EditorEvent, REQUESTS } from '../protocol';
import { changesText, createCommands, readDimensions, setContents, toDelta } from './commands';
import {
  createComposition,
  isComposing,
  readCaret,
  readContents,
  readFormats,
} from './composition';
import { registerFormats } from './formats';
import { KEYS, refuseFormats } from './keys';
import { linkAddresses, linkWordBefore, SafeClipboard } from './links';
import { createMentions } from './mentions';
import { send, tell } from './messages';

/** The page has its fonts and its place by then. */
const SETTLED_MS = 250;

/** Makes the page one field to write in, which the application drives from outside. */
export const start = (options: PageOptions) => {
  const { placeholder = '', disabled, initContent, formats, disableMention } = options;
  registerFormats();
  Quill.register('modules/clipboard', SafeClipboard, true);
  const editor = new Quill('#editor', {
    formats: formats ? [...formats] : null,
    // Pictures are attached to a post and don't stand in its text.
    modules: { keyboard: { bindings: KEYS }, uploader: { mimetypes: [] } },
    placeholder,
    readOnly: disabled,
  });
  const { root } = editor;
  root.setAttribute('role', 'textbox');
  root.setAttribute('aria-multiline', 'true');
  root.setAttribute('aria-label', placeholder);
  if (initContent) setContents(editor, initContent, 'silent');

  // An address may hold what looks like a mention.
  linkAddresses(editor);
  const mentions = disableMention
    ? undefined
    : createMentions(editor, {
        onChange: (mention) => tell(EditorEvent.MENTION_CHANGE, mention),
        onEnter: (newLine) => tell(EditorEvent.PRESS_ENTER, newLine),
        onKey: (key) => tell(EditorEvent.SUGGESTION_KEY, key),
      });

  const finishWord = () => {
    // The keyboard has let go of the word, and Quill hears of it later.
    editor.scroll.batchEnd();
    const caret = editor.selection.savedRange.index;
    if (/^\s?$/.test(editor.getText(caret, 1))) linkWordBefore(editor, caret);
    mentions?.finish(caret);
  };
  const composition = createComposition(editor, () => {
    tellContents(editor, 'user');
    mentions?.follow();
    tell(EditorEvent.CARET_CHANGE, readCaret(editor));
  });
  refuseFormats(root);
  const commands = createCommands(editor, { mentions, finishWord });
  tellChanges(editor);
  root.addEventListener('focus', () => tell(EditorEvent.FOCUS));
  root.addEventListener('blur', () => {
    finishWord();
    tell(EditorEvent.BLUR);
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

  const hear = async ({ data, source }: MessageEvent<string>) => {
    // Only a phone's own web view leaves it open who speaks.
    if (source && source !== parent) return;
    const message: CommandMessage = JSON.parse(data);
    const { command, key } = message;
    const run = commands[command] as ((...args: unknown[]) => unknown) | undefined;
    if (!run) return;
    if (isComposing(editor) && changesText(command)) await composition.end();
    const answer = run(...ARGUMENT_NAMES[command].map((name) => message[name]));
    if (REQUESTS.has(command)) send({ command, key, data: await answer });
  };
  // Web views differ in which of them they speak to.
  window.addEventListener('message', hear);
  document.addEventListener('message', hear as unknown as EventListener);
  tell(EditorEvent.READY);
};

const tellContents = (editor: Quill, source: Source) =>
  tell(EditorEvent.CONTENTS_CHANGE, { contents: toDelta(readContents(editor)), source });

const tellChanges = (editor: Quill) => {
  const { root } = editor;
  const tellDimensions = () => tell(EditorEvent.DIMENSIONS_CHANGE, readDimensions(editor));

  editor.on('editor-change', (eventName, ...args) => {
    const hasPlace = eventName === 'text-change' || args[0] !== null;
    if (hasPlace) tell(EditorEvent.FORMAT_CHANGE, { formats: readFormats(editor) });
    tell(EditorEvent.EDITOR_CHANGE, { eventName, args });
    tellDimensions();
    if (eventName === 'text-change') tellContents(editor, args[2] as Source);
    tell(EditorEvent.CARET_CHANGE, readCaret(editor));
  });
  editor.on('text-change', (delta, oldDelta, source) => {
    tell(EditorEvent.TEXT_CHANGE, { delta, oldDelta: toDelta(oldDelta), source });
    tell(EditorEvent.HTML_CHANGE, { html: root.innerHTML });
  });
  editor.on('selection-change', (range, oldRange, source) =>
    tell(EditorEvent.SELECTION_CHANGE, {
      range,
      oldRange,
      source,
    } as EditorEvents['selectionChange']),
  );
  // The text also changes its size while a word is composed, and when its fonts have come.
  new ResizeObserver(tellDimensions).observe(root);
  setTimeout(tellDimensions, SETTLED_MS);
};
