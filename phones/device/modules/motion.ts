import type { Host } from '../host.ts';
import { INSETS, SCREEN } from '../screen.ts';
import type { Modules } from './index.ts';
import { withSilence } from './silence.ts';

type End = (result: { finished: boolean; value: number }) => void;

/** What moves, and what moves it. */
export const motion = ({ platform, startInterfaceThread, timers }: Host): Modules => {
  const animations = {
    getValue: (_tag: number, tell: (value: number) => void) => tell(0),
    /** Each arrives at once, except those without an end. */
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
        withSilence(animations),
      RNCSafeAreaContext: {
        getConstants: () => ({
          initialWindowMetrics: {
            frame: { x: 0, y: 0, width: SCREEN.width, height: SCREEN.height },
            insets: INSETS,
          },
        }),
      },
      RNGestureHandlerModule: withSilence({ installUIRuntimeBindings: () => true }),
      RNSModule: {},
      WorkletsModule: {
        installTurboModule() {
          const thread = startInterfaceThread();
          Object.assign(globalThis, {
            __workletsModuleProxy: thread.worklets,
            __reanimatedModuleProxy: withSilence({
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
      // Its part came with the one above.
      ReanimatedModule: { installTurboModule: () => true },
    },
  };
};
