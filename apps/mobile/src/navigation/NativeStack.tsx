import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentProps, ReactNode } from 'react';
import { InTurn } from './InTurn';
import type { ScreenDescription } from './screen-description';
import { NATIVE_SCREEN_OPTIONS } from './screen-options';
import { isUnsaved } from './unsaved-screens';

export const NativeStackNavigator = createNativeStackNavigator();

type Props = {
  /** By default, the first of the screens. */
  initialRouteName?: string;
  /** Replaces all default options. */
  options?: NativeStackNavigationOptions;
  screens?: readonly ScreenDescription[];
  /** Screens as elements, in place of the list. */
  children?: ReactNode;
};

type Router = NonNullable<ComponentProps<typeof NativeStackNavigator.Navigator>['UNSTABLE_router']>;

export const NativeStack = ({
  initialRouteName,
  options = NATIVE_SCREEN_OPTIONS,
  screens = [],
  children,
}: Props) => (
  <NativeStackNavigator.Navigator
    initialRouteName={initialRouteName}
    screenLayout={drawInTurn}
    screenOptions={options}
    UNSTABLE_router={returnToOpenScreens}
  >
    {children ??
      screens.map((screen) => <NativeStackNavigator.Screen key={screen.name} {...screen} />)}
  </NativeStackNavigator.Navigator>
);

const drawInTurn = ({ children }: { children: ReactNode }) => <InTurn>{children}</InTurn>;

/**
 * Changes two actions of the library:
 * - `navigate` to an open screen returns to it and closes the screens above. The library would open
 *   the screen a second time.
 * - `push` always opens a new screen. The library would move an open one that has the same id.
 *
 * The router applies this also to actions for nested stacks. There, screens can't ask before they
 * are closed, so `navigate` does as the library if one of them has unsaved input.
 */
const returnToOpenScreens: Router = ({ getStateForAction }) => ({
  getStateForAction(state, action, options) {
    if (action.type === 'PUSH')
      return getStateForAction(state, action, { ...options, routeGetIdList: {} });
    if (action.type !== 'NAVIGATE') return getStateForAction(state, action, options);
    const payload = { ...action.payload, pop: true };
    const next = getStateForAction(state, { ...action, payload }, options);
    const isClosed = ({ key }: { key: string }) => !next?.routes.some((route) => route.key === key);
    const isLost = next && state.routes.some((route) => isUnsaved(route.key) && isClosed(route));
    return isLost ? getStateForAction(state, action, options) : next;
  },
});
