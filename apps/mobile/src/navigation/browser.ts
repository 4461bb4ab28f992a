import type { InitialState, NavigationState, PartialState } from '@react-navigation/native';
import { answerBack, countBackHandlers, watchBackHandlers } from '../utils/back-handlers';
import { navigationRef } from './service';

/*
 * What the browser's address and its back button mean to the application. The address is always
 * "/": a link is read once, and again only if the page is loaded anew before its screen stands. For
 * every step that can be taken back there is an entry in the browser's history, so that its back
 * button takes one step back here, and leaves the page where the application has nothing to go back
 * to. Entries hold nothing but their position, and for the time of a reload what is open, or to open.
 *
 * A wide window has the application in a frame. The entries are the window's own there, too: those of
 * a frame lead nowhere once a reload has put another one in its place.
 */

const TRAVEL_TIMEOUT = 1000;

const keptPlace: InitialState | undefined = parent.history.state?.place;
const link = takeLink();
let position = readPosition();
/** How many steps could be taken back when the entries were last brought in line. */
let steps = position;
let travel: ReturnType<typeof setTimeout> | undefined;
/** Until the linked screen stands, a reload opens it again, and going back leaves the page. */
let hasArrived = link === null;
/** How many steps lead back from the linked screen, as far as it has been opened. */
let linkedSteps = 0;
let isLinkOpen = false;

export const isOpenedByLink = link !== null;

/** The link that started the application, if one did. */
export const readStartLink = async () => link;

/** The linked screen is open, though its contents may be still to come. */
export const markLinkedScreen = () => {
  isLinkOpen = true;
};

/** The linked screen stands, nobody waits for it any more, or the link serves only once. */
export const arriveAtLink = () => {
  if (hasArrived) return;
  hasArrived = true;
  forgetLink({ position });
  followNavigation();
};

/** Whether anything on the page says that its contents are still to come. */
export const isPageBusy = () => document.querySelector('[aria-busy=true]') !== null;

/** What was open when `loadAnew` left the page. */
export const getKeptPlace = () => keptPlace;

/** Loads the page as the server has it now; it opens with what is open here. */
export const loadAnew = () => {
  keepPlace();
  location.reload();
};

function keepPlace() {
  const state = navigationRef.current?.getRootState();
  // Before anything is open, a link is still to be followed.
  if (state) forgetLink({ position, place: JSON.parse(JSON.stringify(state, withoutOrders)) });
}

// The development server reloads the page after an edit outside of components, such as of a text.
if (__DEV__) addEventListener('beforeunload', keepPlace);

/** Where a stack was once told to begin counts no more after somebody has gone on from there. */
const withoutOrders = (_key: string, value?: { params?: object; state?: object } | null) =>
  value?.state && value.params
    ? { ...value, params: { ...value.params, screen: undefined, state: undefined } }
    : value;

/** Brings the entries in line with the steps that can be taken back; once for all changes at a time. */
export const followNavigation = () => queueMicrotask(follow);

watchBackHandlers(followNavigation);

parent.addEventListener('popstate', () => {
  if (travel) return arrive();
  // Somebody has typed a fragment behind the address.
  if (!parent.history.state) return;

  const moved = readPosition() - position;
  position += moved;
  // Nothing lies ahead: what was left isn't opened again.
  if (moved > 0) return go(-moved);

  let isAnswered = true;
  for (let left = -moved; left > 0 && isAnswered; left--) isAnswered = takeStepBack();
  dropSelection();
  const expected = steps + moved;
  steps = countSteps();
  // A form that asks before it is left, for one, stays and needs its entry again.
  if (isAnswered) go(steps - expected);
});

function follow() {
  if (travel || !navigationRef.current) return;
  if (!hasArrived) {
    // Whoever goes back, or on, doesn't wait for the linked screen any more. It adds steps itself
    // while it opens.
    const added = countSteps() - linkedSteps;
    if (added < 0 || (isLinkOpen && added > 0)) return arriveAtLink();
    linkedSteps += added;
    return;
  }
  const change = countSteps() - steps;
  steps += change;
  if (change !== 0) dropSelection();
  for (let added = 0; added < change; added++) {
    position += 1;
    parent.history.pushState({ position }, '', '/');
  }
  if (change < 0) go(Math.max(change, -position));
}

/** What a double click has selected on one screen would light up texts of the next. */
function dropSelection() {
  if (!document.activeElement?.matches('input, textarea')) getSelection()?.removeAllRanges();
}

/** Moves to another entry, which takes the browser a moment. */
function go(distance: number) {
  if (!distance) return;
  // Browsers drop their oldest entries, and don't tell that one is missing.
  travel = setTimeout(arrive, TRAVEL_TIMEOUT);
  parent.history.go(distance);
}

function arrive() {
  clearTimeout(travel);
  travel = undefined;
  position = readPosition();
  follow();
}

function takeStepBack() {
  if (answerBack()) return true;
  const container = navigationRef.current;
  if (!container?.canGoBack()) return false;
  container.goBack();
  return true;
}

const countSteps = () =>
  countBackHandlers() + countRoutesBehind(navigationRef.current?.getRootState());

/** All that going back would show, one after the other. */
function countRoutesBehind(state?: NavigationState | PartialState<NavigationState>): number {
  if (!state) return 0;
  const { routes, index = routes.length - 1, history: visits } = state;
  const visited = visits
    ? routes.filter(({ key }) => visits.some((visit) => (visit as { key: string }).key === key))
    : routes.slice(0, index + 1);
  return visited.reduce((sum, route) => sum + countRoutesBehind(route.state), visited.length - 1);
}

function takeLink() {
  const { href, origin } = location;
  const entry = { position: readPosition() };
  if (href === `${origin}/`) {
    forgetLink(entry);
    return null;
  }
  // The page puts the address back if it is loaded again.
  history.replaceState({ ...entry, link: href }, '', '/');
  return href;
}

function forgetLink(entry: object) {
  // A frame has kept the link for itself as well.
  history.replaceState(null, '', '/');
  parent.history.replaceState(entry, '', '/');
}

function readPosition(): number {
  return parent.history.state?.position ?? 0;
}
