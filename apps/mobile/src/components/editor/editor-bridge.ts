import type { Delta } from '@korvane/delta';
import type { WebViewHandle } from '../web-view/WebView';
import type {
  EditorCommand,
  EditorCommands,
  EditorEvent,
  EditorEvents,
  Message,
  Request,
} from './protocol';

type Listener = (data: never) => void;
type Arguments<Command extends EditorCommand> = Parameters<EditorCommands[Command]>;

/** A page that says nothing for so long has failed. */
const PATIENCE_MS = 5000;

/** The application's only way to the page in which somebody writes. */
export const createEditorBridge = () => {
  const listeners = new Map<EditorEvent, Set<Listener>>();
  const answers = new Map<number, (answer: unknown) => void>();
  let page: WebViewHandle | null = null;
  let lastKey = 0;
  /** What was asked before the page could hear it; nothing once it can. */
  let waiting: Request[] | undefined = [];
  /** For a page that has to begin anew. */
  let contents: Delta | undefined;
  let isWriting = false;

  const post = (request: Request) => {
    if (waiting) waiting.push(request);
    else page?.post(JSON.stringify(request));
  };

  const begin = () => {
    const missed = waiting ?? [];
    waiting = undefined;
    if (contents) post({ command: 'setContents', args: [contents] });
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

  const tell = (event: EditorEvent, data: unknown) => {
    if (event === 'ready') begin();
    if (event === 'focus' || event === 'blur') isWriting = event === 'focus';
    if (event === 'text-change') contents = (data as EditorEvents['text-change']).contents;
    for (const listen of [...(listeners.get(event) ?? [])]) listen(data as never);
  };

  const send = <Command extends EditorCommand>(command: Command, ...args: Arguments<Command>) =>
    post({ command, args });

  return {
    /** Listens until the returned function is called. */
    on<Event extends EditorEvent>(event: Event, listener: (data: EditorEvents[Event]) => void) {
      const own = listeners.get(event) ?? new Set();
      listeners.set(event, own.add(listener));
      return () => void own.delete(listener);
    },
    send,
    /** Fails when the page doesn't answer. */
    ask<Command extends EditorCommand>(command: Command, ...args: Arguments<Command>) {
      lastKey += 1;
      const key = lastKey;
      return new Promise<Awaited<ReturnType<EditorCommands[Command]>>>((resolve, reject) => {
        const timer = setTimeout(() => {
          answers.delete(key);
          reject(new Error(`The editor doesn't answer: ${command}`));
        }, PATIENCE_MS);
        answers.set(key, (answer) => {
          clearTimeout(timer);
          resolve(answer as never);
        });
        post({ command, args, key });
      });
    },
    focus() {
      isWriting = true;
      send('focus');
      openKeyboard();
    },
    /** A key that was meant for the text, and came to the application. The next ones go to the page. */
    handOn(key: string) {
      openKeyboard();
      send('pressEarlier', key);
    },
    blur() {
      isWriting = false;
      send('blur');
    },
    /** Whether keys are meant for the text, also while its page isn't there yet. */
    isWriting: () => isWriting,
    /** For a page that was ended: what it is told from now on waits for the next one. */
    restart() {
      waiting ??= [];
      if (isWriting) send('focus');
      tell('mention-change', undefined);
    },
    /** To the view of the page, which tells itself when it can be spoken to. */
    connect(view: WebViewHandle | null) {
      page = view;
    },
    hear(text: string) {
      const message: Message = JSON.parse(text);
      if ('event' in message) return tell(message.event, message.data);
      answers.get(message.key)?.(message.answer);
      answers.delete(message.key);
    },
  };
};

export type EditorBridge = ReturnType<typeof createEditorBridge>;
