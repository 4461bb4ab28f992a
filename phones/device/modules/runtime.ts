import type { Host } from '../host.ts';
import { simulateMeasuring } from '../measuring.ts';
import { findParent } from '../renderer.ts';
import type { Modules } from './index.ts';
import { withNoops } from './with-noops.ts';

/** The native modules that React Native itself needs. */
export const runtime = (host: Host): Modules => {
  const { fail, featureFlags, timers } = host;
  return {
    reactNative: {
      NativeReactNativeFeatureFlagsCxx: new Proxy(
        {},
        { get: (_, name) => () => featureFlags[String(name)] },
      ),
      NativeMicrotasksCxx: {
        async queueMicrotask(work: () => void) {
          await null;
          work();
        },
      },
      NativeIdleCallbacksCxx: {
        requestIdleCallback: (work: (deadline: object) => void) =>
          timers.after(() => work({ didTimeout: false, timeRemaining: () => 50 }), 1),
        cancelIdleCallback: timers.cancel,
      },
      NativePerformanceCxx: withNoops({
        now: timers.now,
        timeOrigin: () => 0,
        getEntries: () => [],
        getEventCounts: () => [],
        getReactNativeStartupTiming: () => ({}),
        getSimpleMemoryInfo: () => ({}),
        getSupportedPerformanceEntryTypes: () => [],
      }),
      NativeDOMCxx: {
        ...simulateMeasuring(host),
        linkRootNode: () => ({}),
        getBorderWidth: () => [0, 0, 0, 0],
        getScrollPosition: () => [0, 0],
        getChildNodes: () => [],
        getElementById: () => null,
        // Events bubble along the parents.
        getParentNode: findParent,
        getTagName: () => 'RN:View',
        getTextContent: () => '',
        compareDocumentPosition: () => 0,
        hasPointerCapture: () => false,
        isConnected: () => true,
      },
      ExceptionsManager: { reportException: (report: Report) => fail(describe(report)) },
      SourceCode: { getConstants: () => ({ scriptURL: 'file:///application.js' }) },
    },
    expo: {
      ExpoCrypto: {
        getRandomValues: host.fillWithRandomBytes,
        randomUUID: host.createId,
      },
      ExpoCryptoAES: { EncryptionKey: class {}, SealedData: class {} },
      ExponentConstants: {
        executionEnvironment: 'bare',
        manifest: {},
        platform: { [host.platform]: {} },
        statusBarHeight: 47,
        systemFonts: [],
      },
      ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => {} },
      ExpoFontUtils: {},
      ExpoSplashScreen: {
        hide() {},
        internalMaybeHideAsync: async () => true,
        internalPreventAutoHideAsync: async () => true,
        preventAutoHideAsync: async () => true,
        setOptions() {},
      },
    },
  };
};

interface Report {
  message: string;
  stack?: { methodName: string; lineNumber: number | null; column: number | null }[];
}

const describe = ({ message, stack = [] }: Report) => {
  const places = stack.map(
    ({ methodName, lineNumber, column }) => `    at ${methodName} (${lineNumber}:${column})`,
  );
  return Object.assign(new Error(message), { stack: [message, ...places].join('\n') });
};
