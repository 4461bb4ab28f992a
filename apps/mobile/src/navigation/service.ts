import { inAppBrowser, openUrl } from '@korvane/platform';
import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { prepareReport } from '../utils/followed-links';
import { closeLayers } from '../utils/layers';
import type { Destination, ParamsArgument, RouteName } from './route-params';
import { forgetStopped, type LinkAction } from './unsaved-screens';

type Container = NavigationContainerRef<ParamListBase>;
type Reset = PartialState<NavigationState>;

/** The part of a screen's own navigation object that `goBackWithPopToTop` uses. */
type ScreenNavigation = {
  dispatch(action: NavigationAction): void;
  getState(): { index: number } | undefined;
};

const RETRY_DELAY_MS = 500;

/** The root container, set once it is ready. Code outside of screens navigates with it. */
export const navigationRef = {
  current: null as Container | null,
  isReady: () => Boolean(navigationRef.current?.isReady()),
};

/**
 * Opens a route. If it is open already, returns to it and closes the screens above. The parameters
 * `{ screen, params }` name a route inside of a stack.
 */
export const navigate = <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) =>
  returnTo({ name, params });

/** Opens a route above the others of its stack, even if it is open already. */
export const push = <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) =>
  dispatch(StackActions.push(name, params));

/**
 * Opens the route that a link, a push message or a pressed notice names. Screens with unsaved input
 * ask before they are closed. If the route is open already, it loads its data again.
 */
export const follow = ([name, params]: Destination) =>
  whenPossible(navigationRef.isReady, (container) => {
    const action: LinkAction = {
      ...CommonActions.navigate(name, copy(params)),
      isFromLink: true,
    };
    closeLayers();
    const report = prepareReport();
    // An unsaved form may ask first, so the screen changes later or never.
    const stop = container.addListener('state', () => {
      stop();
      report();
    });
    container.dispatch(action);
  });

/** The same as a push: above the other screens of the stack, even if it is open already. */
export const followAbove = ([name, params]: Destination) =>
  dispatch(StackActions.push(name, params));

/** The same as `navigate`, for a route from the navigators' own state, whose type isn't known. */
export const returnTo = ({ name, params }: { name: string; params?: object }) =>
  whenPossible(navigationRef.isReady, (container) =>
    container.dispatch(CommonActions.navigate(name, copy(params))),
  );

/** Replaces the open routes. */
export const reset = ({ routes, ...state }: Reset) =>
  whenPossible(navigationRef.isReady, (container) => {
    const copies = routes.map((route) => ({ ...route, params: copy(route.params) }));
    forgetStopped();
    container.dispatch(CommonActions.reset({ ...state, routes: copies }));
  });

/**
 * Closes everything but one stack. Does nothing if only that stack and stacks of `leadsTo` are
 * open: the call may run late, and must not interrupt a user who has already begun there.
 */
export const resetTo = (name: RouteName, leadsTo: readonly RouteName[] = []) =>
  whenPossible(navigationRef.isReady, (container) => {
    const [first, ...others] = container.getRootState()?.routes ?? [];
    const isOnItsWay = others.every((route) => leadsTo.some((stack) => stack === route.name));
    if (first?.name === name && isOnItsWay) return;
    container.dispatch(CommonActions.reset({ index: 0, routes: [{ name }] }));
  });

/** Closes the finished stack: returns to the route if it is open, or replaces the stack by it. */
export const replaceToMountedStack = <Name extends RouteName>(
  name: Name,
  ...[params]: ParamsArgument<Name>
) => {
  const routes = navigationRef.current?.getRootState()?.routes ?? [];
  const isMounted = routes.some((route) => route.name === name);
  if (isMounted) returnTo({ name, params });
  else dispatch(StackActions.replace(name, params));
};

export const goBack = () => dispatch(CommonActions.goBack());

/** Closes the whole stack, from any of its screens. */
export const goBackWithPopToTop = (navigation: ScreenNavigation) => {
  if (navigation.getState()?.index) navigation.dispatch(StackActions.popToTop());
  navigation.dispatch(CommonActions.goBack());
};

/** The open screen. Never throws, because error reports use it. */
export const getCurrentRoute = () => {
  try {
    return navigationRef.current?.getCurrentRoute();
  } catch {
    return undefined;
  }
};

export const getCurrentParams = (): object => getCurrentRoute()?.params ?? {};

/** Opens a web page inside the application if possible, or else in the device's browser. */
export const openInAppBrowser = async (url: string) => {
  if (await inAppBrowser.isAvailable()) await inAppBrowser.open(encodeOnce(url));
  else await openUrl(url);
};

/**
 * Encodes characters that an address may not contain, but no existing `%XX` a second time. The
 * address is parsed first, because a backslash ends the host. An encoded backslash would be part of
 * the host.
 */
const encodeOnce = (url: string) =>
  encodeURI(new URL(url).href).replace(/%25([0-9a-f]{2})/gi, '%$1');

/**
 * Copies the parameters of a stack and of those inside of it. React Navigation follows the screen
 * that an object names only once, and the next time it would leave another screen open.
 */
const copy = (params?: object): object | undefined => {
  const { params: inner }: { params?: object } = params ?? {};
  return params && { ...params, ...(inner && { params: copy(inner) }) };
};

const dispatch = (action: NavigationAction) =>
  whenPossible(
    () => Boolean(navigationRef.current),
    (container) => container.dispatch(action),
  );

/** Runs the request now or, if there is no navigator yet, tries again until there is one. */
function whenPossible(isPossible: () => boolean, request: (container: Container) => void) {
  const container = navigationRef.current;
  if (container && isPossible()) request(container);
  else setTimeout(() => whenPossible(isPossible, request), RETRY_DELAY_MS);
}
