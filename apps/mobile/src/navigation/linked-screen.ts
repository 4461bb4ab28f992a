import { useLayoutEffect, useSyncExternalStore } from 'react';
import { arriveAtLink, isOpenedByLink, isPageBusy, markLinkedScreen } from './browser';

/*
 * Whoever follows a link waits for one screen, and then reads it. What lies under it is drawn when they
 * go back to it, or rest; and what isn't drawn asks for nothing.
 */

/** Nothing is open yet; the linked screen is opening; it stands; the reader has come to rest. */
type Stage = 'following' | 'opening' | 'standing' | 'read';

let stage: Stage = isOpenedByLink ? 'following' : 'read';
/** Screens whose code isn't here yet. */
let awaited = 0;
const listeners = new Set<() => void>();

const goTo = (next: Stage) => {
  stage = next;
  if (isStanding()) arriveSoon();
  for (const listener of [...listeners]) listener();
};

/** Screens say so while their contents are still to come. */
const LOOK_AGAIN_MS = 100;
/** A slow server must not keep the rest back for ever. */
const PATIENCE_MS = 5000;

let look: ReturnType<typeof setTimeout> | undefined;

const standSoon = (patience = PATIENCE_MS) => {
  clearTimeout(look);
  if (stage !== 'opening' || awaited > 0) return;
  look = setTimeout(() => {
    if (awaited > 0) return;
    if (isPageBusy() && patience > 0) standSoon(patience - LOOK_AGAIN_MS);
    else {
      markLinkedScreen();
      goTo('standing');
      awaitRest();
    }
  }, LOOK_AGAIN_MS);
};

/** What a link names and could not be loaded. */
let failures = 0;
let arrival: ReturnType<typeof setTimeout> | undefined;

/** Whoever loads the page again because a server is slow, or fails, still wants to see the same. */
const arriveSoon = () => {
  clearTimeout(arrival);
  if (failures > 0 || isPageBusy()) arrival = setTimeout(arriveSoon, LOOK_AGAIN_MS);
  else arriveAtLink();
};

/** For what says that a screen could not be loaded. */
export const useKeepLink = (isFailed = true) =>
  useLayoutEffect(() => {
    if (!isFailed) return;
    failures += 1;
    return () => {
      failures -= 1;
    };
  }, [isFailed]);

const REST_MS = 5000;
const MOVES = ['keydown', 'pointerdown', 'scroll'] as const;

const awaitRest = () => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      for (const move of MOVES) document.removeEventListener(move, wait, true);
      goTo('read');
    }, REST_MS);
  };
  for (const move of MOVES) document.addEventListener(move, wait, true);
  wait();
};

/** The link has been followed, wherever it has led. */
export const openLinkedScreen = () => {
  if (stage === 'following') goTo('opening');
  standSoon();
};

/** For a screen that waits for its code. Gives what tells the end of that. */
export const awaitScreen = () => {
  awaited += 1;
  return () => {
    awaited -= 1;
    standSoon();
  };
};

/** Nobody waits for a link any more. */
export const leaveLink = () => goTo('read');

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const isStanding = () => stage === 'standing' || stage === 'read';

/** Calls back once, as soon as nobody waits for a link. */
export const whenLinkStands = (task: () => void) => {
  if (isStanding()) return task();
  const stop = subscribe(() => {
    if (!isStanding()) return;
    stop();
    task();
  });
};

export const useIsLinkStanding = () => useSyncExternalStore(subscribe, isStanding);
export const useLinkStage = () => useSyncExternalStore(subscribe, () => stage);
