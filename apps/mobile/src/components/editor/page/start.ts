import type { Source } from '@korvane/delta';
import Quill from 'quill/core';
import type { EditorCommands, EditorEvents, PageOptions } from '../payloads';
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
import { linkAddresses, linkWordBefore, removeReplacedLinks, SafeClipboard } from './links';
import { createMentions } from './mentions';
import { send, sendEvent } from './messages';

/** Fonts and layout are usually ready by then. */
const SETTLED_MS = 250;

/** Starts the editor on the page and runs the commands of the application. */
export const start = (options: PageOptions) => {
  const { placeholder = '', disabled, initContent, formats, disableMention } = options;
  registerFormats();
  Quill.register('modules/clipboard', SafeClipboard, true);
  const editor = new Quill('#editor', {
    formats: formats ? [...formats] : null,
    // Images are attached to a post, not inserted into its text.
    modules: { keyboard: { bindings: KEYS }, uploader: { mimetypes: [] } },
    placeholder,
    readOnly: disabled,
  });
  const { root } = editor;
  root.setAttribute('role', 'textbox');
  root.setAttribute('aria-multiline', 'true');
  root.setAttribute('aria-label', placeholder);
  if (initContent) setContents(editor, initContent, 'silent');

  // Before the mentions, because an address may contain what looks like a mention.
  linkAddresses(editor);
  removeReplacedLinks(editor);
  // Without these events, the application has no suggestions.
  const tell: typeof sendEvent = disableMention ? () => {} : sendEvent;
  const mentions = createMentions(editor, {
    onChange: (mention) => tell(EditorEvent.MENTION_CHANGE, mention),
    onEnter: (newLine) => tell(EditorEvent.PRESS_ENTER, newLine),
    onKey: (key) => tell(EditorEvent.SUGGESTION_KEY, key),
  });

  const finishWord = () => {
    // The composition is over, but Quill may not have handled that yet.
    editor.scroll.batchEnd();
    // A text that a moderator has only looked at must stay as it is.
    if (disableMention && editor.history.stack.undo.length === 0) return;
    const caret = editor.selection.savedRange.index;
    if (/^\s?$/.test(editor.getText(caret, 1))) linkWordBefore(editor, caret);
    mentions.finish(caret);
  };
  const composition = createComposition(editor, () => {
    sendContents(editor, 'user');
    mentions.follow();
    sendEvent(EditorEvent.CARET_CHANGE, readCaret(editor));
  });
  refuseFormats(root);
  const requested = new Set<EditorEvent>();
  const commands: Partial<EditorCommands> = {
    ...createCommands(editor, { mentions, finishWord }),
    listen: (event) => void requested.add(event),
  };
  sendChanges(editor, requested);
  root.addEventListener('focus', () => sendEvent(EditorEvent.FOCUS));
  root.addEventListener('blur', () => {
    finishWord();
    sendEvent(EditorEvent.BLUR);
  });
  // In a browser's frame, the text takes the focus at once. On phones, the keyboard would open.
  if (parent !== window) {
    const takeKeys = () => {
      if (document.activeElement === document.body) editor.focus();
    };
    window.addEventListener('focus', takeKeys);
    // The first key can arrive before the focus event.
    window.addEventListener('keydown', takeKeys);
  }

  const hear = async ({ data, source }: MessageEvent<string>) => {
    // Accepts only messages of the application. In a phone's web view, messages have no source.
    if (source && source !== parent) return;
    const message: CommandMessage = JSON.parse(data);
    const { command, key } = message;
    const run = commands[command] as ((...args: unknown[]) => unknown) | undefined;
    if (!run) return;
    if (isComposing(editor) && changesText(command)) await composition.end();
    const answer = run(...ARGUMENT_NAMES[command].map((name) => message[name]));
    if (REQUESTS.has(command)) send({ command, key, data: await answer });
  };
  // Depending on the platform, a web view sends messages to one or the other.
  window.addEventListener('message', hear);
  document.addEventListener('message', hear as unknown as EventListener);
  sendEvent(EditorEvent.READY);
};

const sendContents = (editor: Quill, source: Source) =>
  sendEvent(EditorEvent.CONTENTS_CHANGE, { contents: toDelta(readContents(editor)), source });

const sendChanges = (editor: Quill, requested: ReadonlySet<EditorEvent>) => {
  const { root } = editor;
  const sendDimensions = () => sendEvent(EditorEvent.DIMENSIONS_CHANGE, readDimensions(editor));

  editor.on('editor-change', (eventName, ...args) => {
    const isText = eventName === 'text-change';
    if (isText || args[0] !== null)
      sendEvent(EditorEvent.FORMAT_CHANGE, { formats: readFormats(editor) });
    if (!isText || requested.has(EditorEvent.EDITOR_CHANGE))
      sendEvent(EditorEvent.EDITOR_CHANGE, { eventName, args });
    sendDimensions();
    if (isText) sendContents(editor, args[2] as Source);
    sendEvent(EditorEvent.CARET_CHANGE, readCaret(editor));
  });
  editor.on('text-change', (delta, oldDelta, source) => {
    if (requested.has(EditorEvent.TEXT_CHANGE))
      sendEvent(EditorEvent.TEXT_CHANGE, { delta, oldDelta: toDelta(oldDelta), source });
    if (requested.has(EditorEvent.HTML_CHANGE))
      sendEvent(EditorEvent.HTML_CHANGE, { html: root.innerHTML });
  });
  editor.on('selection-change', (range, oldRange, source) =>
    sendEvent(EditorEvent.SELECTION_CHANGE, {
      range,
      oldRange,
      source,
    } as EditorEvents['selectionChange']),
  );
  // The size also changes while a word is being composed, and when the fonts have loaded.
  new ResizeObserver(sendDimensions).observe(root);
  setTimeout(sendDimensions, SETTLED_MS);
};
