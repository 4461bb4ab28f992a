import type { Host } from '../host.ts';
import type { Modules } from './index.ts';
import { withNoops } from './with-noops.ts';

type End = (result: { finished: boolean; value: number }) => void;

/** Animations and gestures. */
export const motion = ({
  display,
  platform,
  screen,
  startInterfaceThread,
  timers,
}: Host): Modules => {
  const taps = new Set<number>();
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
            frame: { x: 0, y: 0, width: screen.width, height: screen.height },
            insets: { ...screen.insets },
          },
        }),
      },
      RNGestureHandlerModule: withNoops({
        installUIRuntimeBindings: () => true,
        createGestureHandler(name: string, handlerTag: number) {
          if (name === 'TapGestureHandler') taps.add(handlerTag);
        },
        attachGestureHandler(handlerTag: number, tag: number) {
          if (taps.has(handlerTag)) display.addTap(tag, handlerTag);
        },
      }),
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
