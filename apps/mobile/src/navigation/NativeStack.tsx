import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentProps, ReactNode } from 'react';
import { InTurn } from './InTurn';
import type { ScreenDescription } from './screen-description';
import { NATIVE_SCREEN_OPTIONS } from './screen-options';

export const NativeStackNavigator = createNativeStackNavigator();

type Props = {
  /** Without it, the first of the screens. */
  initialRouteName?: string;
  /** They take the place of all the usual ones. */
  options?: NativeStackNavigationOptions;
  screens?: readonly ScreenDescription[];
  /** Screens registered one by one, in the place of the list. */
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
 * Who navigates to a screen that is open returns to it, and what lay above it closes; the library
 * would open it once more. A push opens a screen in any case, where the library would move one that
 * shows the same. Said here, it holds for every request, however deep it reaches.
 */
const returnToOpenScreens: Router = ({ getStateForAction }) => ({
  getStateForAction: (state, action, options) =>
    getStateForAction(
      state,
      action.type === 'NAVIGATE'
        ? { ...action, payload: { ...action.payload, pop: true } }
        : action,
      action.type === 'PUSH' ? { ...options, routeGetIdList: {} } : options,
    ),
});
