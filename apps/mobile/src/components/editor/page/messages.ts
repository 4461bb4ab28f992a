import type { EditorEvents } from '../payloads';
import type { EditorEvent, PageMessage } from '../protocol';

interface Host {
  ReactNativeWebView?: { postMessage(text: string): void };
}

export const send = (message: PageMessage) =>
  (window as Host).ReactNativeWebView?.postMessage(JSON.stringify(message));

export const sendEvent = <Event extends EditorEvent>(event: Event, data?: EditorEvents[Event]) =>
  send({ command: event, data });
