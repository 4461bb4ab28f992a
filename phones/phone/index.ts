import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import vm from 'node:vm';
import type { Host, Platform, Storage, Surroundings } from '../device/host.ts';
import type { Device } from '../device/index.ts';
import { describeScreen, type Screen } from '../device/screen.ts';
import { startInterfaceThread } from '../interface-thread/index.ts';
import { connectBank, signInWithProvider } from './browser.ts';
import { createDisplay } from './display.ts';
import { createFailures } from './failures.ts';
import { featureFlags } from './feature-flags.ts';
import { createFinger } from './finger.ts';
import { loadModule } from './load-module.ts';
import { createNetwork } from './network.ts';
import { createPages } from './pages.ts';
import { readAloud } from './screen-reader.ts';
import { USUAL_SCREENS } from './screens.ts';
import { createTimers } from './timers.ts';
import { createUserActions } from './user-actions.ts';

/** How long the application stays in the background before the user opens it again. */
const BACKGROUND_MS = 500;

interface Options {
  platform: Platform;
  androidVersion?: number;
  screen?: Screen;
  theme?: Host['theme'];
  /** The path of the application's bundle for this platform. */
  bundle: string;
  sandboxUrl: string;
  storage: Storage;
}

export const createStorage = (): Storage => ({
  settings: new Map(),
  secrets: new Map(),
  permissions: new Set(),
  badge: 0,
});

/**
 * Starts the application as on a phone. All JavaScript is real, including React Native's. The
 * native modules and the rendering of views are simulated.
 */
export const startPhone = async (options: Options) => {
  const { platform, androidVersion = 36, bundle, sandboxUrl, storage } = options;
  const { theme = 'light' } = options;
  // A copy, because it can change.
  const screen = structuredClone(options.screen ?? USUAL_SCREENS[platform]);
  const failures = createFailures();
  const { check, fail, miss } = failures;
  const rejectionListeners: ((reason: unknown) => void)[] = [];
  const messageListeners: ((data: object) => void)[] = [];
  const eventListeners: ((event: string, details: object) => void)[] = [];
  const emit = (event: string, details: object) => {
    for (const listener of eventListeners) listener(event, details);
  };

  const surroundings: Surroundings = {
    clipboard: '',
    pagesWithCookies: new Set(),
    navigationBar: 'dark',
    serviceCalls: [],
  };
  let link: string | null = null;
  const timers = createTimers(fail);
  const { network, setOnline, stop: stopNetwork } = createNetwork(sandboxUrl, fail);
  const {
    pages,
    write,
    stop: closePages,
  } = createPages(fail, (tag, hasFocus) => display.command(tag, hasFocus ? 'focus' : 'blur', []));
  const context = vm.createContext({});
  const display = createDisplay({
    ...{ platform, screen, timers, emit },
    dispatch: (...event) => device.dispatch(...event),
    dispatchOnInterface: (...event) => interfaceThread.dispatchEvent(...event),
  });
  const interfaceThread = startInterfaceThread(context, timers, fail, display);
  const host: Host = {
    platform,
    androidVersion,
    screen,
    theme,
    display,
    storage,
    surroundings,
    featureFlags,
    timers,
    network,
    pages,
    readLink: () => link,
    signInWithProvider: (page) => signInWithProvider(page, sandboxUrl, platform),
    connectBank: (linkToken) => connectBank(linkToken, sandboxUrl),
    onMessage: (listener) => void messageListeners.push(listener),
    onEvent: (listener) => void eventListeners.push(listener),
    encode: (text) => new TextEncoder().encode(text),
    decode: (bytes) => new TextDecoder().decode(new Uint8Array(bytes)),
    toBase64: btoa,
    fromBase64: atob,
    createId: () => crypto.randomUUID(),
    fillWithRandomBytes: (array) => crypto.getRandomValues(array),
    startInterfaceThread: () => interfaceThread.thread,
    onRejection: (listener) => void rejectionListeners.push(listener),
    fail,
    miss,
  };

  const handleRejection = (reason: unknown) => {
    fail(reason);
    for (const listener of rejectionListeners) listener(reason);
  };
  process.on('unhandledRejection', handleRejection);

  const { simulateDevice } = (await loadModule(
    join(import.meta.dirname, '../device/index.ts'),
    context,
  )) as { simulateDevice: (host: Host) => Device };
  const device = simulateDevice(host);

  const draw = () =>
    vm.runInContext(`RN$AppRegistry.runApplication('main', { rootTag: 1 }, 0)`, context);
  const stop = () => {
    process.off('unhandledRejection', handleRejection);
    timers.stop();
    stopNetwork();
    closePages();
  };
  try {
    vm.runInContext(readFileSync(bundle, 'utf8'), context, { filename: bundle });
    // Reports an error while loading the bundle first, because later errors may only follow from it.
    check();
    draw();
  } catch (error) {
    // Its timers would keep the test process running.
    stop();
    throw error;
  }

  return {
    platform,
    surroundings,
    display,
    ...createUserActions(device, display, createFinger(interfaceThread, display), write, failures),
    /** Returns what the screen reader reads on the present screen. */
    readAloud: () => Array.from(readAloud(display.layout)),
    /** Turns the phone, or puts another application beside this one. The keyboard must be closed. */
    resize({ insets, ...size }: Screen) {
      Object.assign(screen, { split: undefined }, size);
      Object.assign(screen.insets, insets);
      display.adaptToScreen();
      emit('didUpdateDimensions', describeScreen(screen));
    },
    /** Makes the phone go offline or online. */
    setOnline,
    /** Goes to the background, where the system may end the application. */
    leave: () => emit('appStateDidChange', { app_state: 'background' }),
    leaveAndReturn() {
      emit('appStateDidChange', { app_state: 'background' });
      emit('appStateDidChange', { app_state: 'active' });
    },
    /** Opens the application with a push message that has arrived in the background. */
    pressMessage(data: object) {
      emit('appStateDidChange', { app_state: 'background' });
      if (platform === 'ios') storage.badge += 1;
      emit('appStateDidChange', { app_state: 'active' });
      for (const listener of messageListeners) listener(data);
    },
    readBadge: () => storage.badge,
    /**
     * Leaves the application with Android's back button, and opens a link. The button removes all
     * views, but the application's code goes on running.
     */
    async leaveAndFollow(url: string) {
      emit('appStateDidChange', { app_state: 'background' });
      vm.runInContext('RN$stopSurface(1)', context);
      await sleep(BACKGROUND_MS);
      link = url;
      draw();
      emit('appStateDidChange', { app_state: 'active' });
    },
    stop,
  };
};

export type Phone = Awaited<ReturnType<typeof startPhone>>;
