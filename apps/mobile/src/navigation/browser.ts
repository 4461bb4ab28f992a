import type { InitialState, NavigationState, PartialState } from '@react-navigation/native';
import { answerBack, countBackHandlers, watchBackHandlers } from '../utils/back-handlers';
import { countLinkSteps, followLink, isLinkKept, releaseLink } from './link-state';
import { navigationRef } from './service';
import { withoutInitialScreens } from './without-initial-screens';

/*
 * Connects the browser's address and its back button with the application.
 *
 * The address is always "/". The link that started the application is read once, and then removed
 * from the address. It is kept in the history's entry until the linked screen is shown, so that a
 * reload before that opens the link again.
 *
 * The browser's history has one entry for each step back that is possible in the application. So
 * the browser's back button takes one step back in the application, and leaves the page from the
 * first screen. An entry holds its position and, during a reload, the open screens or the link.
 *
 * In a wide window the application runs in a frame. The entries belong to the window even then,
 * because the entries of a frame lead nowhere after a reload has replaced the frame.
 */

const MOVE_CHECKS = 10;
const MOVE_CHECK_MS = 100;

const screensBeforeReload: InitialState | undefined = parent.history.state?.place;
const startLink = takeLink();

/** The entries of the browser's history, as far as they belong to the application. */
const entries = {
  /** The position of the current entry. The first one has 0. */
  position: readPosition(),
  /** For how many steps back there are entries. */
  steps: readPosition(),
  /** Set while the browser moves to another entry. */
  moveTimer: undefined as ReturnType<typeof setTimeout> | undefined,
};

export const isOpenedByLink = startLink !== null;
if (isOpenedByLink) followLink();

/** The link that started the application, or null. */
export const readStartLink = async () => startLink;

/** From now on, a reload opens the screens that are open, and not the link. */
export const forgetLink = () => {
  if (!isLinkKept()) return;
  releaseLink();
  writeEntry({ position: entries.position });
  followNavigation();
};

/** Whether a part of the page is marked as loading. */
export const isPageBusy = () => document.querySelector('[aria-busy=true]') !== null;

/** Whether the preview of a link covers the application. */
export const hasPreview = () => document.querySelector('#splash[data-preview]') !== null;

/** The screens that were open when `reloadPage` reloaded the page. */
export const getScreensBeforeReload = () => screensBeforeReload;

/** Reloads the page, for instance for a new release, and opens the same screens again. */
export const reloadPage = () => {
  keepScreens();
  location.reload();
};

function keepScreens() {
  const state = navigationRef.current?.getRootState();
  // Without an open screen, the entry keeps the link.
  if (!state) return;
  const place = JSON.parse(JSON.stringify(withoutInitialScreens(state)));
  writeEntry({ position: entries.position, place });
}

// The development server reloads the page after an edit outside of components, such as of a text.
if (__DEV__) addEventListener('beforeunload', keepScreens);

/**
 * Adds entries, or moves back, until there is one entry for each step back. It waits for the end of
 * the current task, so that several changes at once count as one.
 */
export const followNavigation = () => queueMicrotask(follow);

watchBackHandlers(followNavigation);

parent.addEventListener('popstate', () => {
  if (entries.moveTimer) return finishMove();
  // The user has typed a fragment (#…) behind the address.
  if (!parent.history.state) return;

  const distance = readPosition() - entries.position;
  entries.position += distance;
  // The forward button: a screen that was left isn't opened again.
  if (distance > 0) return moveBy(-distance);

  let isAnswered = true;
  for (let left = -distance; left > 0 && isAnswered; left--) isAnswered = takeStepBack();
  dropSelection();
  const expectedSteps = entries.steps + distance;
  entries.steps = countSteps();
  // A form that asks before it is left, for example, stays open and needs its entry again.
  if (isAnswered) moveBy(entries.steps - expectedSteps);
});

function follow() {
  if (entries.moveTimer || !navigationRef.current) return;
  const steps = countSteps();
  if (isLinkKept()) {
    // No entries yet: the back button leaves the page while the linked screen opens.
    if (countLinkSteps(steps)) forgetLink();
    return;
  }
  const change = steps - entries.steps;
  entries.steps = steps;
  if (change !== 0) dropSelection();
  for (let added = 0; added < change; added++) {
    entries.position += 1;
    parent.history.pushState({ position: entries.position }, '', '/');
  }
  if (change < 0) moveBy(Math.max(change, -entries.position));
}

/** Text that a double click has selected would stay selected on the next screen. */
function dropSelection() {
  if (!document.activeElement?.matches('input, textarea')) getSelection()?.removeAllRanges();
}

/** Moves to another entry. The browser reports the end of that by a `popstate` event. */
function moveBy(distance: number) {
  if (!distance) return;
  waitForMove(MOVE_CHECKS);
  parent.history.go(distance);
}

/**
 * Browsers drop their oldest entries, and a move to such an entry causes no event, so the wait has an
 * end. It consists of short timers: after a long task, Firefox runs those that are due before the
 * event, which would then count as a press of the back button and close a screen.
 */
function waitForMove(checks: number) {
  const check = () => (checks > 1 ? waitForMove(checks - 1) : finishMove());
  entries.moveTimer = setTimeout(check, MOVE_CHECK_MS);
}

function finishMove() {
  clearTimeout(entries.moveTimer);
  entries.moveTimer = undefined;
  entries.position = readPosition();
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

/** Counts the screens that going back would show, one after the other. */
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
    writeEntry(entry);
    return null;
  }
  // After a reload, a script in the page puts the link back into the address.
  history.replaceState({ ...entry, link: href }, '', '/');
  return href;
}

/** Replaces the current entry. One with a link would open the link again after a reload. */
function writeEntry(entry: object) {
  // In a frame, the link is also in the frame's own entry.
  history.replaceState(null, '', '/');
  parent.history.replaceState(entry, '', '/');
}

function readPosition(): number {
  return parent.history.state?.position ?? 0;
}
