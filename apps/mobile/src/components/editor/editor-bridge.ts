import { type Delta, Source } from '@korvane/delta';
import { createEnumTypeguard } from '@korvane/utils';
import { mapValues } from 'es-toolkit/object';
import type { WebViewHandle } from '../web-view/WebView';
import { createHtml } from './create-html';
import type { EditorCommands, EditorEvents, EditorRange, EventArguments } from './payloads';
import {
  ARGUMENT_NAMES,
  type CommandMessage,
  type EditorCommand,
  EditorEvent,
  LISTENER_PARTS,
  type PageMessage,
  REQUESTS,
} from './protocol';

/** One for each command. Those that the page answers give a promise. */
type Methods = {
  [Command in EditorCommand]: (
    ...args: Parameters<EditorCommands[Command]>
  ) => ReturnType<EditorCommands[Command]> extends void
    ? void
    : Promise<Awaited<ReturnType<EditorCommands[Command]>>>;
};

interface Listener {
  event: EditorEvent;
  handler: (...args: never[]) => void;
}

/** A page that says nothing for so long has failed. */
const PATIENCE_MS = 5000;

/** What is sent for arguments that are left out. */
const DEFAULTS: Record<string, unknown> = { options: {}, source: Source.API };

/** The application's only way to the page in which somebody writes. */
export const createEditorBridge = () => {
  let listeners: Listener[] = [];
  const pending = new Map<string | undefined, (data: unknown) => void>();
  let page: WebViewHandle | null = null;
  /** What was sent before the page could hear it; nothing once it can. */
  let waiting: CommandMessage[] | undefined = [];
  /** For a page that has to begin anew. */
  let contents: Delta | undefined;
  let isWriting = false;

  const post = (message: CommandMessage) => {
    if (waiting) waiting.push(message);
    else page?.post(JSON.stringify(message));
  };

  /** Fails when the page doesn't answer. */
  const postAwait = (message: CommandMessage) =>
    new Promise<unknown>((resolve, reject) => {
      const timer = setTimeout(() => {
        pending.delete(message.key);
        reject(new Error(`The editor doesn't answer: ${message.command}`));
      }, PATIENCE_MS);
      pending.set(message.key, (data) => {
        clearTimeout(timer);
        resolve(data);
      });
      post(message);
    });

  const methods = mapValues(ARGUMENT_NAMES, (names, command) => (...args: unknown[]) => {
    const named = names.map((name, place) => {
      const value = args[place];
      return [name, value === undefined ? DEFAULTS[name] : value];
    });
    const message: CommandMessage = { command, ...Object.fromEntries(named) };
    return REQUESTS.has(command) ? postAwait({ ...message, key: getKey() }) : post(message);
  }) as Methods;

  const begin = () => {
    const missed = waiting ?? [];
    waiting = undefined;
    if (contents) methods.setContents(contents, Source.SILENT);
    missed.forEach(post);
    if (isWriting) openKeyboard();
  };

  /**
   * A phone opens the keyboard for a view in which there is something to write into. A browser would
   * take it back from a page that is still to get a process of its own.
   */
  const openKeyboard = () => {
    if (!waiting) page?.focus();
  };

  /** What the bridge itself does at an event, before its listeners hear of it. */
  const reactions: { [Event in EditorEvent]?: (data: EditorEvents[Event]) => void } = {
    ready: begin,
    focus() {
      isWriting = true;
    },
    blur() {
      isWriting = false;
    },
    'contents-change'(data) {
      contents = data.contents;
    },
    'editor-change'({ eventName, args: [range] }) {
      if (eventName === 'selection-change' && range) bridge.oldRange = range as EditorRange;
    },
  };
  const tell = (event: EditorEvent, data?: unknown) => {
    reactions[event]?.(data as never);
    const args = toArguments(event, data) as never[];
    for (const { handler } of listeners.filter((listener) => listener.event === event))
      handler(...args);
  };

  const on = (event: EditorEvent, handler: Listener['handler']) => {
    listeners = [...listeners, { event, handler }];
    return () => off(event, handler);
  };
  const off = (event: EditorEvent, handler: Listener['handler']) => {
    const place = listeners.findIndex(
      (entry) => entry.event === event && entry.handler === handler,
    );
    listeners = listeners.filter((_, index) => index !== place);
  };

  const bridge = {
    ...methods,
    /** What was selected last, also after the text has lost the focus. */
    oldRange: undefined as EditorRange | undefined,
    getInitialHtml: createHtml,
    enable: (isEnabled = true) => methods.enable(isEnabled),
    disable: () => methods.enable(false),
    focus() {
      isWriting = true;
      methods.focus();
      openKeyboard();
    },
    blur() {
      isWriting = false;
      methods.blur();
    },
    /** Listens until `off` is called, or the returned function. */
    on: on as <Event extends EditorEvent>(
      event: Event,
      handler: (...args: EventArguments<Event>) => void,
    ) => () => void,
    off,
    post,
    postAwait,
    getKey,
    toMessage,
    /** Takes what the page says. Tells whether it belongs to the editor. */
    onMessage(text: string): boolean {
      const message = toMessage(text);
      if (!message) return true;
      const { command, data, key } = message;
      if (REQUESTS.has(command)) {
        pending.get(key)?.(data);
        pending.delete(key);
        return true;
      }
      const isOurs = isEvent(command);
      if (isOurs) tell(command, data);
      return isOurs;
    },
    /** A key that was meant for the text, and came to the application. The next ones go to the page. */
    handOn(key: string) {
      openKeyboard();
      methods.pressEarlier(key);
    },
    /** Whether keys are meant for the text, also while its page isn't there yet. */
    isWriting: () => isWriting,
    /** For a page that was ended: what it is told from now on waits for the next one. */
    restart() {
      waiting ??= [];
      if (isWriting) methods.focus();
      tell(EditorEvent.MENTION_CHANGE);
    },
    /** To the view of the page, which tells itself when it can be spoken to. */
    connect(view: WebViewHandle | null) {
      page = view;
    },
  };
  return bridge;
};

export type EditorBridge = ReturnType<typeof createEditorBridge>;

const isEvent = createEnumTypeguard(EditorEvent);

/** Nothing for a text that is no message. */
const toMessage = (text: string): PageMessage | undefined => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

const toArguments = (event: EditorEvent, data: unknown): unknown[] => {
  const parts = LISTENER_PARTS[event];
  // The arguments within "editor-change" are a list, and come one by one as well.
  if (parts) return parts.flatMap((name) => (data as Record<string, unknown>)[name]);
  return data === undefined ? [] : [data];
};

/** Differs for each request, also for two that are sent at once. */
const getKey = () => `${Date.now() % 1000}${Math.random()}`;
