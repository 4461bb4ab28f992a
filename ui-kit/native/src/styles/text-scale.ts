import { useSyncExternalStore } from 'react';

/** So large that a browser's least size of letters doesn't count. */
const SIZE = 100;

let scale = 1;
let isWatched = false;
const followers = new Set<() => void>();

/**
 * How much larger than designed texts are. Browsers can enlarge them alone, and tell it by nothing
 * but the size of a text.
 */
export const useTextScale = () => useSyncExternalStore(follow, () => scale);

const follow = (tell: () => void) => {
  followers.add(tell);
  if (!isWatched) watchSample();
  isWatched = true;
  return () => void followers.delete(tell);
};

const watchSample = () => {
  const sample = document.createElement('div');
  sample.textContent = '\u00a0';
  sample.style.cssText = `position: fixed; visibility: hidden; font: ${SIZE}px/${SIZE}px monospace`;
  document.body.append(sample);
  new ResizeObserver(() => {
    scale = Math.max(sample.offsetHeight / SIZE, 1);
    for (const tell of followers) tell();
  }).observe(sample);
};
