import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import vm from 'node:vm';
import type { Host, Platform, Storage } from '../device/host.ts';
import type { Device } from '../device/index.ts';
import { startInterfaceThread } from '../interface-thread/index.ts';
import { signInWithProvider } from './browser.ts';
import { featureFlags } from './feature-flags.ts';
import { createFinger } from './finger.ts';
import { createHand } from './hand.ts';
import { createKeyboard } from './keyboard.ts';
import { loadModule } from './load-module.ts';
import { createNetwork } from './network.ts';
import { createPages } from './pages.ts';
import { createTimers } from './timers.ts';

/** People don't come back at once. */
const REST_MS = 500;

interface Options {
  platform: Platform;
  androidVersion?: number;
  /** The application as it is built for that platform, in plain JavaScript. */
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
 * Starts the application as a phone does. Its JavaScript is the real one, React Native's included;
 * what lies beneath, native modules and the drawing of views, is played.
 */
export const startPhone = async (options: Options) => {
  const { platform, androidVersion = 36, bundle, sandboxUrl, storage } = options;
  const failures: unknown[] = [];
  const missing = new Set<string>();
  const rejectionListeners: ((reason: unknown) => void)[] = [];
  const messageListeners: ((data: object) => void)[] = [];
  const eventListeners: ((event: string, details: object) => void)[] = [];
  const fail = (error: unknown) => void failures.push(error);
  const tell = (event: string, details: object) => {
    for (const listener of eventListeners) listener(event, details);
  };

  let link: string | null = null;
  const timers = createTimers(fail);
  const { network, setOnline, stop: stopNetwork } = createNetwork(sandboxUrl, fail);
  const { pages, write, stop: closePages } = createPages(fail);
  const context = vm.createContext({});
  const interfaceThread = startInterfaceThread(context, timers, fail);
  const host: Host = {
    platform,
    androidVersion,
    storage,
    featureFlags,
    timers,
    network,
    pages,
    readLink: () => link,
    signInWithProvider: (page) => signInWithProvider(page, sandboxUrl),
    onMessage: (listener) => void messageListeners.push(listener),
    onEvent: (listener) => void eventListeners.push(listener),
    encode: (text) => new TextEncoder().encode(text),
    decode: (bytes) => new TextDecoder().decode(new Uint8Array(bytes)),
    toBase64: btoa,
    fromBase64: atob,
    drawId: () => crypto.randomUUID(),
    fillWithChance: (array) => crypto.getRandomValues(array),
    startInterfaceThread: () => interfaceThread.thread,
    onRejection: (listener) => void rejectionListeners.push(listener),
    fail,
    miss: (name) => void missing.add(name),
  };

  const hearRejection = (reason: unknown) => {
    fail(reason);
    for (const tell of rejectionListeners) tell(reason);
  };
  process.on('unhandledRejection', hearRejection);

  const { playDevice } = (await loadModule(
    join(import.meta.dirname, '../device/index.ts'),
    context,
  )) as { playDevice: (host: Host) => Device };
  const device = playDevice(host);
  vm.runInContext(readFileSync(bundle, 'utf8'), context, { filename: bundle });

  const check = () => {
    if (failures.length > 0) throw describe(failures, missing);
  };
  // A module that could not be loaded is the reason for whatever is missing afterwards.
  check();
  const draw = () =>
    vm.runInContext(`RN$AppRegistry.runApplication('main', { rootTag: 1 }, 0)`, context);
  draw();

  return {
    platform,
    ...createHand(
      device,
      createFinger(interfaceThread),
      write,
      createKeyboard(platform, tell),
      check,
    ),
    /** Takes the network away, or gives it back. */
    setOnline,
    /** One that arrived while somebody was elsewhere. */
    pressMessage(data: object) {
      tell('appStateDidChange', { app_state: 'background' });
      if (platform === 'ios') storage.badge += 1;
      tell('appStateDidChange', { app_state: 'active' });
      for (const listener of messageListeners) listener(data);
    },
    readBadge: () => storage.badge,
    /** On Android, the way back closes the screens, while the code runs on until a link opens them. */
    async leaveAndFollow(url: string) {
      tell('appStateDidChange', { app_state: 'background' });
      vm.runInContext('RN$stopSurface(1)', context);
      await sleep(REST_MS);
      link = url;
      draw();
      tell('appStateDidChange', { app_state: 'active' });
    },
    stop() {
      process.off('unhandledRejection', hearRejection);
      timers.stop();
      stopNetwork();
      closePages();
    },
  };
};

export type Phone = Awaited<ReturnType<typeof startPhone>>;

/** Errors come from several realms, so they are known by their stack alone. */
const describe = ([first]: unknown[], missing: Set<string>) => {
  const stack = String((first as Error)?.stack ?? first);
  const absent = [...missing].find((name) => stack.includes(`'${name}'`));
  const advice = absent ? `\nNobody plays ${absent} yet: phones/device/modules is the place.` : '';
  return Object.assign(new Error('The application failed.'), { stack: stack + advice });
};
