import { runAfterInteractions } from '@korvane/utils';
import type { NavigationState } from '@react-navigation/native';
import { returnFocus } from './return-focus';
import { navigationRef } from './service';

/*
 * Nobody hears that one screen has taken the place of another. So its title becomes that of the page,
 * and gets the focus if nothing else has it.
 */

const APPLICATION = 'Korvane';
/** What stands at the top of a screen. */
const TITLE = 'h1, header';
const OPEN_TAB = 'nav [aria-selected=true]';
const OUT_OF_SIGHT = '[aria-hidden=true], [role=dialog]';
/** Titles come, or come anew, with the data of a screen, which may take this long. */
const PATIENCE = 10_000;

let shown: string | undefined;
let stopWaiting = () => {};

/** For when another screen may be shown. */
export const announceScreen = () => {
  const key = navigationRef.current?.getCurrentRoute()?.key;
  if (key === shown) return;
  const isFirst = shown === undefined;
  shown = key;
  returnFocus();
  stopWaiting();

  let title: HTMLElement | undefined;
  const announce = () => {
    // An outline may hold its place for a while.
    if (title?.isConnected) return;
    title = findInSight(TITLE);
    const name = title ? readFirstLine(title) : isTab() && findInSight(OPEN_TAB)?.ariaLabel;
    document.title = name ? `${name} – ${APPLICATION}` : APPLICATION;
    // In a wide window the application is a frame in a page of its own.
    window.parent.document.title = document.title;
    // The first is read out with the page.
    if (title && !isFirst) takeFocus(title);
  };
  // Only what has been laid out tells its lines, and nobody else should wait for that.
  let callOff: (() => void) | undefined;
  const announceSoon = () => {
    callOff ??= runAfterInteractions(() => {
      callOff = undefined;
      announce();
    });
  };
  const observer = new MutationObserver(announceSoon);
  const timer = setTimeout(() => stopWaiting(), PATIENCE);
  stopWaiting = () => {
    observer.disconnect();
    clearTimeout(timer);
    callOff?.();
  };
  observer.observe(document.body, { childList: true, subtree: true });
  announceSoon();
};

/** For when no screen is left. */
export const stopAnnouncing = () => {
  stopWaiting();
  shown = undefined;
};

const findInSight = (selector: string) =>
  Array.from(document.querySelectorAll<HTMLElement>(selector)).find(
    (element) => !element.closest(OUT_OF_SIGHT) && (element.ariaLabel || element.textContent),
  );

/** Whether the screen is one of those that the tabs themselves lead to. */
const isTab = () => {
  let state = navigationRef.current?.getRootState();
  while (state && state.type !== 'tab') state = getInner(state);
  return state && !getInner(state)?.index;
};

const getInner = ({ index, routes }: NavigationState) =>
  routes[index]?.state as NavigationState | undefined;

/** A header has the name first, and then what else there is to know. */
const readFirstLine = (title: HTMLElement) =>
  // biome-ignore lint/performance/useDomNodeTextContent: it alone knows of lines
  title.innerText?.trim().split('\n', 1)[0];

const takeFocus = (title: HTMLElement) => {
  const { activeElement, body } = document;
  // What has opened the screen keeps the focus for a moment, though it is covered.
  if (activeElement !== body && !activeElement?.closest('[aria-hidden=true]')) return;
  title.tabIndex = -1;
  title.style.outline = 'none';
  title.focus({ preventScroll: true });
};
