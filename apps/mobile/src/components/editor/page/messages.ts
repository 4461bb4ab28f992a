import type { EditorEvent, EditorEvents, Message } from '../protocol';

interface Host {
  ReactNativeWebView?: { postMessage(text: string): void };
}

export const send = (message: Message) =>
  (window as Host).ReactNativeWebView?.postMessage(JSON.stringify(message));

export const tell = <Event extends EditorEvent>(event: Event, data?: EditorEvents[Event]) =>
  send({ event, data });
