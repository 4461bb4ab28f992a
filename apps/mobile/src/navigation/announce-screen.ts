import { runAfterInteractions } from '@korvane/utils';
import type { NavigationState } from '@react-navigation/native';
import { returnFocus } from './return-focus';
import { navigationRef } from './service';

/*
 * Screen readers don't notice by themselves that the application shows another screen. So the title
 * of the screen becomes the title of the page, and gets the focus if no other element has it.
 */

const APPLICATION = 'Korvane';
const SCREEN_TITLE = 'h1, header';
const OPEN_TAB = 'nav [aria-selected=true]';
const HIDDEN = '[aria-hidden=true], [role=dialog]';
/** A title may appear, or be drawn again, until the data of the screen is loaded. */
const TITLE_TIMEOUT_MS = 10_000;

let shown: string | undefined;
let stopWaiting = () => {};

/** To be called whenever another screen may be shown. */
export const announceScreen = () => {
  const key = navigationRef.current?.getCurrentRoute()?.key;
  if (key === shown) return;
  const isFirst = shown === undefined;
  shown = key;
  returnFocus();
  stopWaiting();

  let title: HTMLElement | undefined;
  const announce = () => {
    // Look for another title only when this one is gone, for example a placeholder.
    if (title?.isConnected) return;
    title = findVisible(SCREEN_TITLE);
    const name = title ? readFirstLine(title) : isTab() && findVisible(OPEN_TAB)?.ariaLabel;
    document.title = name ? `${name} – ${APPLICATION}` : APPLICATION;
    // In a wide window the application runs in a frame, and the title of the outer page is shown.
    window.parent.document.title = document.title;
    // Screen readers read the first screen together with the page.
    if (title && !isFirst) takeFocus(title);
  };
  // `innerText` needs a layout, which would delay the new screen if it were computed now.
  let cancel: (() => void) | undefined;
  const announceSoon = () => {
    cancel ??= runAfterInteractions(() => {
      cancel = undefined;
      announce();
    });
  };
  const observer = new MutationObserver(announceSoon);
  const timer = setTimeout(() => stopWaiting(), TITLE_TIMEOUT_MS);
  stopWaiting = () => {
    observer.disconnect();
    clearTimeout(timer);
    cancel?.();
  };
  observer.observe(document.body, { childList: true, subtree: true });
  announceSoon();
};

/** To be called when the application closes. */
export const stopAnnouncing = () => {
  stopWaiting();
  shown = undefined;
};

/** The screen of a link is invisible until it replaces the preview, and has no `innerText` then. */
const findVisible = (selector: string) =>
  Array.from(document.querySelectorAll<HTMLElement>(selector)).find(
    (element) =>
      !element.closest(HIDDEN) &&
      (element.ariaLabel || element.textContent) &&
      // Old browsers and the test document don't have this function.
      element.checkVisibility?.({ visibilityProperty: true }) !== false,
  );

/** Whether the screen is the first one of a tab. */
const isTab = () => {
  let state = navigationRef.current?.getRootState();
  while (state && state.type !== 'tab') state = getInner(state);
  return state && !getInner(state)?.index;
};

const getInner = ({ index, routes }: NavigationState) =>
  routes[index]?.state as NavigationState | undefined;

/** The first line of a header is the screen's name. More lines may follow. */
const readFirstLine = (title: HTMLElement) =>
  // biome-ignore lint/performance/useDomNodeTextContent: only `innerText` has line breaks
  title.innerText?.trim().split('\n', 1)[0] || title.ariaLabel;

const takeFocus = (title: HTMLElement) => {
  const { activeElement, body } = document;
  // The button that has opened the screen keeps the focus for a moment, though it is hidden.
  if (activeElement !== body && !activeElement?.closest('[aria-hidden=true]')) return;
  title.tabIndex = -1;
  title.style.outline = 'none';
  title.focus({ preventScroll: true });
};
