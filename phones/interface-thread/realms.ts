import vm, { type Context } from 'node:vm';

/** The numbers that the Worklets library gives to the application's thread and the UI thread. */
export const APPLICATION = 1;
export const INTERFACE = 2;
export type Thread = typeof APPLICATION | typeof INTERFACE;

export type Fields = Record<string, unknown>;
export type Work = (...values: unknown[]) => unknown;

/** Creates values that belong to one of the realms. */
interface Maker {
  object(): Fields;
  array(): unknown[];
  map(): Map<unknown, unknown>;
  set(): Set<unknown>;
  error(message: string): Error;
  pattern(source: string, flags: string): RegExp;
  read(json: string): unknown;
}

const MAKER = `({
  object: () => ({}),
  array: () => [],
  map: () => new Map(),
  set: () => new Set(),
  error: (message) => new Error(message),
  pattern: (source, flags) => new RegExp(source, flags),
  read: JSON.parse,
})`;

export const createRealms = (application: Context) => {
  const realms = { [APPLICATION]: application, [INTERFACE]: vm.createContext({}) };
  const makers: Record<Thread, Maker> = {
    [APPLICATION]: vm.runInContext(MAKER, realms[APPLICATION]),
    [INTERFACE]: vm.runInContext(MAKER, realms[INTERFACE]),
  };
  return {
    globals: realms,
    make: (thread: Thread) => makers[thread],
    /** Calls a function that the library has installed in the realm to unpack values. */
    unpack: (thread: Thread, unpacker: string, ...values: unknown[]) =>
      (realms[thread][unpacker] as Work)(...values),
  };
};

export type Realms = ReturnType<typeof createRealms>;
