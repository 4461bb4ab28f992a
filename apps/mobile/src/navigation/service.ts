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
import type { Destination, ParamsArgument, RouteName } from './route-params';

type Container = NavigationContainerRef<ParamListBase>;
type Reset = PartialState<NavigationState>;

/** What a screen's own navigation has to offer for the steps below. */
type ScreenNavigation = {
  dispatch(action: NavigationAction): void;
  getState(): { index: number } | undefined;
};

const RETRY_DELAY = 500;

/** The root container, from the moment it is ready; code outside of screens steers through it. */
export const navigationRef = {
  current: null as Container | null,
  isReady: () => Boolean(navigationRef.current?.isReady()),
};

/**
 * Goes to a route; one that is open already is returned to, and what lay above it closes. A route
 * inside of another is named by `{ screen, params }`.
 */
export const navigate = <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) =>
  returnTo({ name, params });

/** Opens a route above the others of its stack, even if it is one of them. */
export const push = <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) =>
  dispatch(StackActions.push(name, params));

/** Goes where a link, a message or a notice leads. */
export const follow = ([name, params]: Destination) => returnTo({ name, params });

/** The same, above the other screens of the stack, even if one of them shows it already. */
export const followAbove = ([name, params]: Destination) =>
  dispatch(StackActions.push(name, params));

/** Goes to a route as the navigators themselves described it when it was open. */
export const returnTo = ({ name, params }: { name: string; params?: object }) =>
  whenPossible(navigationRef.isReady, (container) =>
    container.dispatch(CommonActions.navigate(name, params)),
  );

/** Puts other routes in the place of those that are open. */
export const reset = (state: Reset) =>
  whenPossible(navigationRef.isReady, (container) =>
    container.dispatch(CommonActions.reset(state)),
  );

/**
 * Leaves nothing open but a stack. Whoever has begun there isn't disturbed, also not in what it leads
 * to: this may be heard late.
 */
export const resetTo = (name: RouteName, leadsTo: readonly RouteName[] = []) =>
  whenPossible(navigationRef.isReady, (container) => {
    const [first, ...others] = container.getRootState()?.routes ?? [];
    const isOnItsWay = others.every((route) => leadsTo.some((stack) => stack === route.name));
    if (first?.name === name && isOnItsWay) return;
    container.dispatch(CommonActions.reset({ index: 0, routes: [{ name }] }));
  });

/** Leaves the stack that has done its work: back to the route, or on to it if it isn't open. */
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

/** Leaves a stack from whichever of its screens. */
export const goBackWithPopToTop = (navigation: ScreenNavigation) => {
  if (navigation.getState()?.index) navigation.dispatch(StackActions.popToTop());
  navigation.dispatch(CommonActions.goBack());
};

/** The screen that is shown; it never fails, so that reports can rely on it. */
export const getCurrentRoute = () => {
  try {
    return navigationRef.current?.getCurrentRoute();
  } catch {
    return undefined;
  }
};

export const getCurrentParams = (): object => getCurrentRoute()?.params ?? {};

/** Shows a web page above the application, or in the device's browser where that can't be. */
export const openInAppBrowser = async (url: string) => {
  if (await inAppBrowser.isAvailable()) await inAppBrowser.open(encodeOnce(url));
  else await openUrl(url);
};

/**
 * Writes what no address may hold as %XX, and leaves what is written so already. Parsed first: a
 * backslash ends the host, and once encoded it would be a part of it.
 */
const encodeOnce = (url: string) =>
  encodeURI(new URL(url).href).replace(/%25([0-9a-f]{2})/gi, '%$1');

const dispatch = (action: NavigationAction) =>
  whenPossible(
    () => Boolean(navigationRef.current),
    (container) => container.dispatch(action),
  );

/** Links and sign-ins may ask before there is anything to navigate; they are heard later. */
function whenPossible(isPossible: () => boolean, request: (container: Container) => void) {
  const container = navigationRef.current;
  if (container && isPossible()) request(container);
  else setTimeout(() => whenPossible(isPossible, request), RETRY_DELAY);
}
