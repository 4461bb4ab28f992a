import type { Context } from 'node:vm';
import type { Host, InterfaceThread } from '../device/host.ts';
import type { Reference } from '../device/measuring.ts';
import { createParcels } from './parcels.ts';
import { APPLICATION, createRealms, type Fields, INTERFACE, type Work } from './realms.ts';
import { type Dependencies, simulateWorklets } from './worklets.ts';

interface Handler {
  work: Work;
  eventName: string;
  tag: number;
}

/** The tag of handlers that receive the events of all views. */
const EVERY_VIEW = -1;

/**
 * Simulates the UI thread, which runs animations and gestures in a JavaScript realm of its own.
 * Functions marked as worklets run there, and all values that they use are copied to it. This finds
 * values that can't be copied, which browsers don't notice because they have only one thread.
 */
export const startInterfaceThread = (
  application: Context,
  timers: Host['timers'],
  fail: Host['fail'],
  { animate, command, measure }: Host['display'],
) => {
  const realms = createRealms(application);
  const parcels = createParcels(realms);
  const guard = (task: () => unknown) => {
    try {
      return task();
    } catch (error) {
      fail(error);
    }
  };
  const dependencies: Dependencies = { parcels, realms, timers, guard, fail };
  const globals = realms.globals[INTERFACE];
  const worklets = simulateWorklets(INTERFACE, dependencies);

  Object.assign(globals, {
    global: globals,
    __DEV__: false,
    __RUNTIME_KIND: INTERFACE,
    __RUNTIME_NAME: 'UI',
    __workletsModuleProxy: worklets,
    _WORKLET: true,
    _WORKLETS_BUNDLE_MODE_ENABLED: false,
    HermesInternal: { enqueueJob: (job: () => void) => queueMicrotask(() => guard(job)) },
    performance: { now: timers.now },
    __drainMicrotasks() {},
    __nativeRequestAnimationFrame: (draw: (time: number) => void) =>
      void timers.after(() => guard(() => draw(timers.now())), 16),
    _scheduleTimeoutCallback: (delay: number, id: number) =>
      void timers.after(() => guard(() => (globals.__runTimeoutCallback as Work)(id)), delay),
    _beginSection() {},
    _endSection() {},
    _log() {},
    _toString: String,
    ...Object.fromEntries(
      Object.entries(worklets)
        .filter(([name]) => name.startsWith('createSerializable'))
        .map(([name, work]) => [`_${name}`, work]),
    ),
    _createSerializableSynchronizable: (label: unknown) =>
      parcels.label(INTERFACE, parcels.take(label)),

    // Functions for Reanimated and the gesture library.
    _dispatchCommand: ({ tag }: Reference, name: string, values: unknown[]) =>
      command(tag, name, values),
    _getAnimationTimestamp: timers.now,
    _maybeFlushUIUpdatesQueue() {},
    _measure: ({ tag }: Reference) =>
      realms.make(INTERFACE).read(JSON.stringify(measure(tag) ?? null)),
    _notifyAboutEnd() {},
    _notifyAboutProgress() {},
    _obtainProp: () => '',
    _setGestureStateAsync() {},
    _setGestureStateSync() {},
    _updateProps(changes: { shadowNodeWrapper: Reference; updates: Fields }[]) {
      for (const { shadowNodeWrapper, updates } of changes) animate(shadowNodeWrapper.tag, updates);
    },
  });

  const handlers = new Map<number, Handler>();
  let latestId = 0;
  const thread: InterfaceThread = {
    worklets: simulateWorklets(APPLICATION, dependencies),
    registerEventHandler(handler, eventName, tag) {
      latestId += 1;
      const work = parcels.take(handler).open(INTERFACE) as Work;
      handlers.set(latestId, { work, eventName, tag });
      return latestId;
    },
    unregisterEventHandler: (id) => void handlers.delete(id),
  };

  return {
    thread,
    /**
     * Sends an event to the handlers on this thread. Returns whether there was a handler for it.
     */
    dispatchEvent(tag: number, eventName: string, details: Fields): boolean {
      const matching = [...handlers.values()].filter(
        (handler) =>
          handler.eventName === eventName && (handler.tag === tag || handler.tag === EVERY_VIEW),
      );
      const event = JSON.stringify({ ...details, eventName: `${tag}${eventName}` });
      for (const { work } of matching) {
        guard(() => work(timers.now(), realms.make(INTERFACE).read(event)));
      }
      return matching.length > 0;
    },
  };
};
