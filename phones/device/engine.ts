import type { Host } from './host.ts';

const MISSING_GLOBALS = ['Atomics', 'Iterator', 'SharedArrayBuffer', 'Temporal', 'WebAssembly'];
const MISSING_IN_INTL = [
  'DisplayNames',
  'DurationFormat',
  'ListFormat',
  'Locale',
  'PluralRules',
  'RelativeTimeFormat',
  'Segmenter',
];
const MISSING_IN_FORMATS = ['formatRange', 'formatRangeToParts', 'formatToParts'];

/** Removes language features that Hermes doesn't have, and adds the globals of React Native. */
export const simulateEngine = (host: Host) => {
  for (const name of MISSING_GLOBALS) Reflect.deleteProperty(globalThis, name);
  for (const name of MISSING_IN_INTL) Reflect.deleteProperty(Intl, name);
  for (const { prototype } of [Intl.DateTimeFormat, Intl.NumberFormat]) {
    for (const name of MISSING_IN_FORMATS) Reflect.deleteProperty(prototype, name);
  }
  Error.stackTraceLimit = 40;

  const { after, cancel, every, now } = host.timers;
  Object.assign(globalThis, {
    global: globalThis,
    HermesInternal: {
      hasPromise: () => true,
      enablePromiseRejectionTracker: ({ onUnhandled }: RejectionTracker) =>
        host.onRejection((reason) => onUnhandled(0, reason)),
      getRuntimeProperties: () => ({}),
    },
    setTimeout: after,
    clearTimeout: cancel,
    setInterval: every,
    clearInterval: cancel,
    requestAnimationFrame: (draw: (time: number) => void) => after(() => draw(now()), 16),
    cancelAnimationFrame: cancel,
    nativePerformanceNow: now,
    btoa: host.toBase64,
    atob: host.fromBase64,
    // The arrays are created here, because the application doesn't recognise those of another
    // realm.
    TextEncoder: class {
      encode = (text = '') => new Uint8Array(host.encode(text));
    },
    TextDecoder: class {
      decode = (bytes?: Uint8Array) => (bytes ? host.decode(bytes) : '');
    },
    nativeLoggingHook(message: string, level: number) {
      if (level >= ERROR_LEVEL) host.fail(new Error(message));
    },
  });
};

interface RejectionTracker {
  onUnhandled(id: number, reason: unknown): void;
}

/** The level of `console.error`. */
const ERROR_LEVEL = 3;
