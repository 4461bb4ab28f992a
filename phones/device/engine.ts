import type { Host } from './host.ts';

const ABSENT = ['Atomics', 'Iterator', 'SharedArrayBuffer', 'Temporal', 'WebAssembly'];
const ABSENT_FROM_INTL = [
  'DisplayNames',
  'DurationFormat',
  'ListFormat',
  'Locale',
  'PluralRules',
  'RelativeTimeFormat',
  'Segmenter',
];
const ABSENT_FROM_FORMATS = ['formatRange', 'formatRangeToParts', 'formatToParts'];

/** Leaves of the language what Hermes has, and adds what React Native puts beside it. */
export const playEngine = (host: Host) => {
  for (const name of ABSENT) Reflect.deleteProperty(globalThis, name);
  for (const name of ABSENT_FROM_INTL) Reflect.deleteProperty(Intl, name);
  for (const { prototype } of [Intl.DateTimeFormat, Intl.NumberFormat]) {
    for (const name of ABSENT_FROM_FORMATS) Reflect.deleteProperty(prototype, name);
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
    // Bytes are made here: those of another realm pass for no bytes at all.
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
