import type { Host } from './host.ts';

const FORMATS = ['formatRange', 'formatRangeToParts', 'formatToParts'];

/** What Hermes lacks, and the object in which V8 has it. */
const MISSING: [owner: object, names: string[]][] = [
  [
    globalThis,
    ['Atomics', 'Float16Array', 'SharedArrayBuffer', 'SuppressedError', 'Temporal', 'WebAssembly'],
  ],
  [Array, ['fromAsync']],
  [Array.prototype, ['toSorted']],
  [Object.getPrototypeOf(Uint8Array.prototype), ['toReversed', 'toSorted', 'with']],
  [ArrayBuffer.prototype, ['resize', 'transfer', 'transferToFixedLength']],
  [JSON, ['isRawJSON', 'rawJSON']],
  [RegExp, ['escape']],
  [
    Intl,
    [
      'DisplayNames',
      'DurationFormat',
      'ListFormat',
      'Locale',
      'PluralRules',
      'RelativeTimeFormat',
      'Segmenter',
      'supportedValuesOf',
    ],
  ],
  [Intl.DateTimeFormat.prototype, FORMATS],
  [Intl.NumberFormat.prototype, FORMATS],
];

/**
 * The dates that Hermes reads: "2026-12-29", "2026-12-29T10:00Z", "Tue Dec 29 2026" and
 * "Tue, 29 Dec 2026 10:00:00 GMT".
 */
const READABLE_DATE =
  /^(?:[+-]?\d+(?:-\d+){0,2}(?:[T ]\d+:.+)?|[A-Z][a-z]{2}(?:, \d+ [A-Z][a-z]{2}| [A-Z][a-z]{2} \d+) \d+(?: \d+:\d+:.+)?)$/;

/** Makes V8 behave like Hermes where they differ, and adds the globals of React Native. */
export const simulateEngine = (host: Host) => {
  for (const [owner, names] of MISSING) {
    for (const name of names) Reflect.deleteProperty(owner, name);
  }
  simulateDates();
  simulatePromises(host);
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

const simulateDates = () => {
  const { parse } = Date;
  Date.parse = (text) => (READABLE_DATE.test(text) ? parse(text) : Number.NaN);
  globalThis.Date = new Proxy(Date, {
    construct(target, values, caller) {
      const isText = values.length === 1 && typeof values[0] === 'string';
      return Reflect.construct(target, isText ? [Date.parse(values[0])] : values, caller);
    },
  });
  Date.prototype.constructor = Date;
};

/**
 * Hermes has promises of its own, whose `finally` calls even `undefined`. V8's can't be replaced by
 * them, because its async functions would go on returning its own.
 */
const simulatePromises = ({ fail }: Host) => {
  const { finally: end } = Promise.prototype;
  Promise.prototype.finally = function (work) {
    if (typeof work !== 'function') {
      fail(new TypeError(`finally(${work}) rejects the promise on phones. It needs a function.`));
    }
    return end.call(this, work);
  };
};

interface RejectionTracker {
  onUnhandled(id: number, reason: unknown): void;
}

/** The level of `console.error`. */
const ERROR_LEVEL = 3;
