import vm from 'node:vm';
import type { Host } from '../device/host.ts';
import type { ListParcel, Parcel, Parcels, SharedParcel } from './parcels.ts';
import { APPLICATION, INTERFACE, type Realms, type Thread, type Work } from './realms.ts';

export interface Dependencies {
  parcels: Parcels;
  realms: Realms;
  timers: Host['timers'];
  /**
   * Runs a function on the UI thread, and reports its errors. On a phone they end the application.
   */
  guard(work: () => unknown): unknown;
  fail(error: unknown): void;
}

/** The native module of the Worklets library for one of the threads. */
export const simulateWorklets = (thread: Thread, dependencies: Dependencies) => ({
  ...simulatePacking(thread, dependencies),
  ...simulateSharing(thread, dependencies),
  ...simulateScheduling(thread, dependencies),
  getCurrentThreadId: () => String(thread),
  getStaticFeatureFlag: () => false,
  setDynamicFeatureFlag() {},
  getUIRuntimeHolder: () => ({}),
  getUISchedulerHolder: () => ({}),
  isRuntimeAlive: () => true,
  reportFatalErrorOnJS: (message: string, stack: string) =>
    dependencies.fail(Object.assign(new Error(message), { stack })),
});

const simulatePacking = (thread: Thread, { parcels, realms }: Dependencies) => {
  const { label, list, plain, record, reference, worklet } = parcels;
  const packPlain = (value: unknown) => label(thread, plain(value));
  return {
    createSerializableArrayBuffer: packPlain,
    createSerializableBigInt: packPlain,
    createSerializableBoolean: packPlain,
    createSerializableHostObject: packPlain,
    createSerializableNull: () => packPlain(null),
    createSerializableNumber: packPlain,
    createSerializableString: packPlain,
    createSerializableTurboModuleLike: packPlain,
    createSerializableUndefined: () => packPlain(undefined),
    createSerializableArray: (values: unknown[]) => label(thread, list(values)),
    createSerializableLEGACY: (value: unknown) =>
      label(thread, value && typeof value === 'object' ? record(value) : plain(value)),
    createSerializableObject: (fields: object) => label(thread, record(fields)),
    createSerializableWorklet: (fields: object) => label(thread, worklet(fields)),
    createSerializableNonWorkletFunction: (work: Work, name?: string) =>
      label(thread, reference(thread, work, name)),
    createSerializableSet(values: unknown[]) {
      const { parcels: entries } = list(values);
      const open = (to: Thread) => {
        const set = realms.make(to).set();
        for (const entry of entries) set.add(entry.open(to));
        return set;
      };
      return label(thread, { open });
    },
    createSerializableMap(keys: unknown[], values: unknown[]) {
      const [names, contents] = [list(keys).parcels, list(values).parcels];
      const open = (to: Thread) => {
        const map = realms.make(to).map();
        for (const [index, name] of names.entries())
          map.set(name.open(to), contents[index]?.open(to));
        return map;
      };
      return label(thread, { open });
    },
    createSerializableRegExp: (source: string, flags: string) =>
      label(thread, { open: (to) => realms.make(to).pattern(source, flags) }),
    createSerializableError: (name: string, message: string, stack: string) =>
      label(thread, {
        open: (to) => Object.assign(realms.make(to).error(message), { name, stack }),
      }),
    registerCustomSerializable() {},
  };
};

const simulateSharing = (thread: Thread, { parcels }: Dependencies) => {
  const { hosted, label, synchronized, take } = parcels;
  const read = (target: unknown) => {
    const { content, isAsIs } = take<SharedParcel>(target);
    return isAsIs ? content : (content as SharedParcel).open(thread);
  };
  const write = (target: unknown, value: unknown) => {
    const parcel = take<SharedParcel>(target);
    parcel.content = parcel.isAsIs ? value : take(value);
  };
  return {
    createSynchronizable: (value: unknown, isAsIs: boolean) =>
      label(thread, synchronized(isAsIs ? value : take(value), isAsIs)),
    synchronizableGetBlocking: read,
    synchronizableGetDirty: read,
    synchronizableSetBlocking: write,
    synchronizableSetDirty: write,
    synchronizableLock() {},
    synchronizableUnlock() {},
    createShareable(
      home: Thread,
      first: unknown,
      isMadeAtOnce: boolean,
      hostTools: unknown,
      guestTools: unknown,
    ) {
      const parcel = hosted(home, take(first), take(hostTools), take(guestTools));
      if (isMadeAtOnce) parcel.open(home);
      return label(thread, parcel);
    },
  };
};

const simulateScheduling = (thread: Thread, { guard, parcels, realms, timers }: Dependencies) => {
  const { take } = parcels;
  const open = (label: unknown, to: Thread) => take(label).open(to) as Work;
  return {
    /** Installs the functions that unpack values. Every third text contains code. */
    loadUnpackersWithCode(...codes: string[]) {
      for (let index = 0; index < codes.length; index += 3) {
        vm.runInContext(codes[index] ?? '', realms.globals[INTERFACE])();
      }
    },
    scheduleOnUI(worklets: unknown, inputs: unknown) {
      const works = take<ListParcel>(worklets).parcels;
      const values = take<ListParcel>(inputs).parcels;
      const call = (work: Parcel, index: number) =>
        (work.open(INTERFACE) as Work)(...((values[index]?.open(INTERFACE) as unknown[]) ?? []));
      timers.after(() => {
        for (const [index, work] of works.entries()) guard(() => call(work, index));
      });
    },
    scheduleOnRN(work: { name: string; __remoteFunction?: boolean }, inputs?: unknown) {
      if (!work.__remoteFunction) {
        throw new Error(`"${work.name}" was created on the UI thread, so it can only run there.`);
      }
      const run = take(work);
      const values = inputs === undefined ? undefined : take(inputs);
      timers.after(() =>
        (run.open(APPLICATION) as Work)(...((values?.open(APPLICATION) as unknown[]) ?? [])),
      );
    },
    runOnUISync: (work: unknown) => take(open(work, INTERFACE)()).open(thread),
    runOnRuntimeSyncWithId: (home: Thread, work: unknown) => take(open(work, home)()).open(thread),
    scheduleOnRuntimeWithId: (home: Thread, work: unknown) =>
      void timers.after(() => guard(() => open(work, home)())),
    handlePromise(settle: unknown, value: unknown) {
      const [run, answer] = [take(settle), take(value)];
      timers.after(() => (run.open(APPLICATION) as Work)(answer.open(APPLICATION)));
    },
  };
};
