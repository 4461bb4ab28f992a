type Listener = (...values: unknown[]) => void;

class EventEmitter {
  #listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    const listeners = this.#listeners.get(event) ?? new Set();
    this.#listeners.set(event, listeners.add(listener));
    return { remove: () => this.removeListener(event, listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.#listeners.get(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    this.#listeners.delete(event);
  }
  emit(event: string, ...values: unknown[]) {
    for (const listener of this.#listeners.get(event) ?? []) listener(...values);
  }
  listenerCount(event: string) {
    return this.#listeners.get(event)?.size ?? 0;
  }
}

/** An object that JavaScript and native code share. */
export class SharedObject extends EventEmitter {
  release() {}
}
export class SharedRef extends SharedObject {}
export class NativeModule extends EventEmitter {}

/** The base classes of Expo's packages. */
export const expoClasses = { EventEmitter, NativeModule, SharedObject, SharedRef };
