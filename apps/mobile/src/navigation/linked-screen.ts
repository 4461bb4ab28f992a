import { useLayoutEffect, useSyncExternalStore } from 'react';
import { forgetLink, hasPreview, isPageBusy } from './browser';
import {
  getLinkStage,
  isLinkShown,
  onLinkStage,
  openLink,
  settleLink,
  showLink,
} from './link-state';

/*
 * The screen that a link leads to is drawn first. The screens below it are drawn when the user goes
 * back to them, or pauses; until then, they request no data. This module watches the linked screen,
 * and moves the link to its next stage.
 */

const CHECK_INTERVAL_MS = 100;
/**
 * After this time the linked screen counts as shown, so that a slow server can't block the others.
 */
const LOAD_TIMEOUT_MS = 5000;
/** How long the user must pause before the other screens are drawn. */
const IDLE_DELAY_MS = 5000;
const INPUT_EVENTS = ['keydown', 'pointerdown', 'scroll'] as const;

/** Screens that still load their code, or are still being drawn. */
let loadingScreens = 0;
/** Error messages on the page that say that a screen could not be loaded. */
let failures = 0;
/**
 * The next check: whether the linked screen has its contents, and then whether to forget the link.
 */
let check: ReturnType<typeof setTimeout> | undefined;

/** The application has followed the link, wherever it leads. */
export const openLinkedScreen = () => {
  openLink();
  awaitContents();
};

/** For a screen that loads its code. Returns the function to call when that has ended. */
export const awaitScreen = () => {
  loadingScreens += 1;
  return () => {
    loadingScreens -= 1;
    awaitContents();
  };
};

/** Stops waiting for the linked screen. */
export const leaveLink = () => {
  forgetLinkWhenLoaded();
  settleLink();
};

/** For an error message in the place of a screen: a reload still opens the link. */
export const useKeepLink = (isFailed = true) =>
  useLayoutEffect(() => {
    if (!isFailed) return;
    failures += 1;
    return () => {
      failures -= 1;
    };
  }, [isFailed]);

/** Calls the task once: as soon as the link has reached a stage, or at once without a link. */
const whenReached = (isReached: () => boolean) => (task: () => void) => {
  if (isReached()) return task();
  const stop = onLinkStage(() => {
    if (!isReached()) return;
    stop();
    task();
  });
};

export const whenLinkIsShown = whenReached(isLinkShown);
export const whenLinkIsSettled = whenReached(() => getLinkStage() === 'settled');

/** Whether the user sees the preview of a link in place of the application. */
export const isCovered = () => !isLinkShown() && hasPreview();

export const useIsCovered = () => useSyncExternalStore(onLinkStage, isCovered);
export const useIsLinkShown = () => useSyncExternalStore(onLinkStage, isLinkShown);
export const useLinkStage = () => useSyncExternalStore(onLinkStage, getLinkStage);

function awaitContents(timeLeft = LOAD_TIMEOUT_MS) {
  if (getLinkStage() !== 'opening') return;
  clearTimeout(check);
  if (loadingScreens > 0) return;
  check = setTimeout(() => {
    if (loadingScreens > 0) return;
    if (isPageBusy() && timeLeft > 0) return awaitContents(timeLeft - CHECK_INTERVAL_MS);
    forgetLinkWhenLoaded();
    showLink();
    awaitPause();
  }, CHECK_INTERVAL_MS);
}

/**
 * Forgets the link, but not while the screen is loading or has failed: a user who reloads the page
 * for that reason wants to see the same screen.
 */
function forgetLinkWhenLoaded() {
  clearTimeout(check);
  if (failures > 0 || isPageBusy()) check = setTimeout(forgetLinkWhenLoaded, CHECK_INTERVAL_MS);
  else forgetLink();
}

function awaitPause() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const restart = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      for (const event of INPUT_EVENTS) document.removeEventListener(event, restart, true);
      settleLink();
    }, IDLE_DELAY_MS);
  };
  for (const event of INPUT_EVENTS) document.addEventListener(event, restart, true);
  restart();
}
