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
  ON_REQUEST,
  type PageMessage,
  REQUESTS,
} from './protocol';

/** A method for each command. It returns a promise if the page answers. */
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

const ANSWER_TIMEOUT_MS = 5000;

/** Sent for arguments that are left out. */
const DEFAULTS: Record<string, unknown> = { options: {}, source: Source.API };

/** Sends commands to the page of the editor and receives its events. */
export const createEditorBridge = () => {
  let listeners: Listener[] = [];
  const pending = new Map<string | undefined, (data: unknown) => void>();
  let page: WebViewHandle | null = null;
  /** Commands that wait for the page; undefined once it is ready. */
  let waiting: CommandMessage[] | undefined = [];
  /** The latest text, which is restored if the page restarts. */
  let contents: Delta | undefined;
  let isWriting = false;

  const post = (message: CommandMessage) => {
    if (waiting) waiting.push(message);
    else page?.post(JSON.stringify(message));
  };

  /** Rejects if the page doesn't answer in time. */
  const postAwait = (message: CommandMessage) =>
    new Promise<unknown>((resolve, reject) => {
      const timer = setTimeout(() => {
        pending.delete(message.key);
        reject(new Error(`The editor doesn't answer: ${message.command}`));
      }, ANSWER_TIMEOUT_MS);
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

  const request = (event: EditorEvent) => {
    if (!waiting && ON_REQUEST.has(event)) methods.listen(event);
  };

  const begin = () => {
    const missed = waiting ?? [];
    waiting = undefined;
    for (const { event } of listeners) request(event);
    if (contents) methods.setContents(contents, Source.SILENT);
    missed.forEach(post);
    if (isWriting) openKeyboard();
  };

  /**
   * Waits for the page: phones open the keyboard only for a page with a text field, and browsers
   * take the focus away from a frame whose process is still starting.
   */
  const openKeyboard = () => {
    if (!waiting) page?.focus();
  };

  /** What the bridge itself does at an event, before it calls the listeners. */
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
  const emit = (event: EditorEvent, data?: unknown) => {
    reactions[event]?.(data as never);
    const args = toArguments(event, data) as never[];
    for (const { handler } of listeners.filter((listener) => listener.event === event))
      handler(...args);
  };

  const on = (event: EditorEvent, handler: Listener['handler']) => {
    listeners = [...listeners, { event, handler }];
    request(event);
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
    /** The last selection, kept when the text loses the focus. */
    oldRange: undefined as EditorRange | undefined,
    getInitialHtml: createHtml,
    enable: (isEnabled = true) => methods.enable(isEnabled),
    disable: () => methods.enable(false),
    setContents(text: Delta, source?: Source) {
      contents = text;
      // A page that isn't ready yet begins with this text, before the keys that were pressed earlier.
      if (!waiting) methods.setContents(text, source);
    },
    focus() {
      isWriting = true;
      methods.focus();
      openKeyboard();
    },
    blur() {
      isWriting = false;
      methods.blur();
    },
    /** Adds a listener. Remove it with `off` or with the returned function. */
    on: on as <Event extends EditorEvent>(
      event: Event,
      handler: (...args: EventArguments<Event>) => void,
    ) => () => void,
    off,
    post,
    postAwait,
    getKey,
    toMessage,
    /** Handles a message of the page. Returns whether it belongs to the editor. */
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
      if (isOurs) emit(command, data);
      return isOurs;
    },
    /** Passes on a key that went to the application, and focuses the page for the next ones. */
    handOn(key: string) {
      openKeyboard();
      methods.pressEarlier(key);
    },
    /** Whether the text has the focus, or will have it once the page is ready. */
    isWriting: () => isWriting,
    /** Called when the page was closed by the system. Commands then wait for the new page. */
    restart() {
      waiting ??= [];
      if (isWriting) methods.focus();
      emit(EditorEvent.MENTION_CHANGE);
    },
    /** Sets the web view. The page itself reports when it is ready. */
    connect(view: WebViewHandle | null) {
      page = view;
    },
  };
  return bridge;
};

export type EditorBridge = ReturnType<typeof createEditorBridge>;

const isEvent = createEnumTypeguard(EditorEvent);

/** Undefined if the text isn't JSON. */
const toMessage = (text: string): PageMessage | undefined => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

const toArguments = (event: EditorEvent, data: unknown): unknown[] => {
  const parts = LISTENER_PARTS[event];
  // `flatMap` also passes the arguments inside "editor-change" one by one.
  if (parts) return parts.flatMap((name) => (data as Record<string, unknown>)[name]);
  return data === undefined ? [] : [data];
};

/** Unique for each request. */
const getKey = () => `${Date.now() % 1000}${Math.random()}`;
