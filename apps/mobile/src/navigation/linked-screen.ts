import { useSyncExternalStore } from 'react';
import { isOpenedByLink, isPageBusy } from './browser';

/*
 * Whoever follows a link waits for one screen. Until it stands, nothing else is drawn, and what isn't
 * drawn asks for nothing.
 */

/** Nothing is open yet; the linked screen is opening; what lies under it has its turn, too. */
type Stage = 'following' | 'opening' | 'standing';

let stage: Stage = isOpenedByLink ? 'following' : 'standing';
/** Screens whose code isn't here yet. */
let awaited = 0;
const listeners = new Set<() => void>();

const goTo = (next: Stage) => {
  stage = next;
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
    else goTo('standing');
  }, LOOK_AGAIN_MS);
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
export const leaveLink = () => goTo('standing');

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Calls back once, as soon as nobody waits for a link. */
export const whenLinkStands = (task: () => void) => {
  if (stage === 'standing') return task();
  const stop = subscribe(() => {
    if (stage !== 'standing') return;
    stop();
    task();
  });
};

export const useLinkStage = () => useSyncExternalStore(subscribe, () => stage);
