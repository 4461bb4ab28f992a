import type { Host } from '../host.ts';
import { expoClasses, NativeModule } from './expo-classes.ts';
import { links } from './links.ts';
import { messages } from './messages.ts';
import { motion } from './motion.ts';
import { network } from './network.ts';
import { pictures } from './pictures.ts';
import { runtime } from './runtime.ts';
import { services } from './services.ts';
import { storage } from './storage.ts';
import { system } from './system.ts';
import { uploads } from './uploads.ts';

/** Native modules by the names with which JavaScript requests them. */
export interface Modules {
  reactNative?: Record<string, object>;
  expo?: Record<string, object>;
}

export type Emit = (event: string, details: unknown) => void;

/** The simulated modules by subject. Add the native modules of a new package to one of these. */
const SUBJECTS: ((host: Host, emit: Emit) => Modules)[] = [
  links,
  messages,
  motion,
  network,
  pictures,
  runtime,
  services,
  storage,
  system,
  uploads,
];

/** Native views that libraries look for, but whose packages the application doesn't have. */
const MISSING_VIEWS = ['RNCMaskedView'];

export const simulateModules = (host: Host) => {
  const entries = new Map<string, () => { emit: Emit }>();
  const emit: Emit = (event, details) =>
    entries.get('RCTDeviceEventEmitter')?.().emit(event, details);
  host.onEvent(emit);

  const subjects = SUBJECTS.map((createModules) => createModules(host, emit));
  const reactNative: Record<string, object> = Object.assign(
    {},
    ...subjects.map((modules) => modules.reactNative),
  );
  const expo = Object.fromEntries(
    subjects
      .flatMap((modules) => Object.entries(modules.expo ?? {}))
      .map(([name, parts]) => [name, Object.assign(new NativeModule(), parts)]),
  );

  const isPresent = (name: string) => !MISSING_VIEWS.includes(name);
  const findModule = find(reactNative, host);
  Object.assign(globalThis, {
    __turboModuleProxy: findModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => findModule(name) }),
    __nativeComponentRegistry__hasComponent: isPresent,
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: (name: string) =>
      isPresent(name) ? {} : null,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    RN$registerCallableModule: (name: string, make: () => { emit: Emit }) =>
      entries.set(name, make),
    expo: {
      ...expoClasses,
      modules: new Proxy(expo, { get: (_, name) => find(expo, host)(name) ?? undefined }),
      getViewConfig: () => ({
        validAttributes: Object.fromEntries(DRAWN_PROPS.map((name) => [name, true])),
        directEventTypes: { topLoad: { registrationName: 'onLoad' } },
      }),
      installOnUIRuntime() {},
      reloadAppAsync: async () => {},
      uuidv4: host.createId,
    },
  });
};

const find = (modules: Record<string, object>, host: Host) => (name: string | symbol) => {
  if (typeof name === 'symbol') return null;
  if (!Object.hasOwn(modules, name)) host.miss(name);
  return modules[name] ?? null;
};

/** The props with which Expo's pictures and gradients are drawn. React passes on no others. */
const DRAWN_PROPS = [
  ...['source', 'placeholder', 'contentFit', 'tintColor'],
  ...['colors', 'locations', 'startPoint', 'endPoint'],
];
