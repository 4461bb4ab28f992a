import { onLeaving } from '@korvane/platform';
import { useDebouncedCallback } from '@korvane/utils';
import { useEffect } from 'react';

/** Returns a function that saves the last entry after a delay, or at once when the page is left. */
export const useSaveSoon = <Args extends unknown[]>(
  save: (...args: Args) => void,
  delay: number,
) => {
  const saveSoon = useDebouncedCallback(save, delay);
  useEffect(() => onLeaving(saveSoon.flush), [saveSoon]);
  return saveSoon;
};
