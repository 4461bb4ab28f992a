import type { Host } from '../host.ts';
import { INSETS, SCREEN } from '../screen.ts';
import type { Modules } from './index.ts';
import { withNoops } from './with-noops.ts';

type End = (result: { finished: boolean; value: number }) => void;

/** Animations and gestures. */
export const motion = ({ platform, startInterfaceThread, timers }: Host): Modules => {
  const animations = {
    getValue: (_tag: number, callback: (value: number) => void) => callback(0),
    /** Ends each animation at once, except endless ones. */
    startAnimatingNode(
      _id: number,
      _tag: number,
      { iterations, toValue = 0 }: { iterations?: number; toValue?: number },
      end: End,
    ) {
      if (iterations !== -1) timers.after(() => end({ finished: true, value: toValue }));
    },
  };

  return {
    reactNative: {
      [platform === 'ios' ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule']:
        withNoops(animations),
      RNCSafeAreaContext: {
        getConstants: () => ({
          initialWindowMetrics: {
            frame: { x: 0, y: 0, width: SCREEN.width, height: SCREEN.height },
            insets: INSETS,
          },
        }),
      },
      RNGestureHandlerModule: withNoops({ installUIRuntimeBindings: () => true }),
      RNSModule: {},
      WorkletsModule: {
        installTurboModule() {
          const thread = startInterfaceThread();
          Object.assign(globalThis, {
            __workletsModuleProxy: thread.worklets,
            __reanimatedModuleProxy: withNoops({
              getSettledUpdates: () => [],
              getStaticFeatureFlag: () => false,
              registerEventHandler: thread.registerEventHandler,
              registerSensor: () => -1,
              subscribeForKeyboardEvents: () => 1,
              unregisterEventHandler: thread.unregisterEventHandler,
            }),
          });
          return true;
        },
        start() {},
      },
      // Installed together with `WorkletsModule`.
      ReanimatedModule: { installTurboModule: () => true },
    },
  };
};
