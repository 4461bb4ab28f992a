import { EventEmitter } from './event-emitter';

type StorageAdapter = {
  getItem(key: string): string | null;
  setItem(key: string, text: string): void;
};

/** Keeps texts in memory until the application is closed. */
export class RuntimeStorageAdapter implements StorageAdapter {
  private readonly texts = new Map<string, string>();

  getItem(key: string) {
    return this.texts.get(key) ?? null;
  }

  setItem(key: string, text: string) {
    this.texts.set(key, text);
  }
}

let adapter: StorageAdapter = new RuntimeStorageAdapter();
const changes = new EventEmitter<Record<string, string>>();

/** Stores texts until the application is closed. */
export const SessionStorage = {
  use(next: StorageAdapter) {
    adapter = next;
  },
  getItem(key: string) {
    return adapter.getItem(key);
  },
  setItem(key: string, text: string) {
    adapter.setItem(key, text);
    changes.emit(key, text);
  },
  subscribe(key: string, subscriber: (text: string) => void) {
    changes.on(key, subscriber);
  },
  unsubscribe(key: string, subscriber: (text: string) => void) {
    changes.off(key, subscriber);
  },
};
