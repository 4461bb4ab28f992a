import { useSyncExternalStore } from 'react';

/** Large enough that the browser's minimum font size has no effect. */
const FONT_SIZE = 100;

let scale = 1;
let isWatched = false;
const listeners = new Set<() => void>();

/**
 * By which factor texts are larger than designed. Browsers can enlarge texts alone. They don't
 * report this, so the size of a hidden text is watched.
 */
export const useTextScale = () => useSyncExternalStore(subscribe, () => scale);

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  if (!isWatched) watchHiddenText();
  isWatched = true;
  return () => void listeners.delete(listener);
};

const watchHiddenText = () => {
  const sample = document.createElement('div');
  sample.textContent = '\u00a0';
  sample.style.cssText = `position: fixed; visibility: hidden; font: ${FONT_SIZE}px/${FONT_SIZE}px monospace`;
  document.body.append(sample);
  new ResizeObserver(() => {
    scale = Math.max(sample.offsetHeight / FONT_SIZE, 1);
    for (const listener of listeners) listener();
  }).observe(sample);
};
