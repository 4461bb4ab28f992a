import { onLeaving } from '@korvane/platform';
import { useDebouncedCallback } from '@korvane/utils';
import { useEffect } from 'react';

/** Gives a function that saves what was entered last after such a rest, or when the page is left. */
export const useSaveSoon = <Args extends unknown[]>(
  save: (...args: Args) => void,
  rest: number,
) => {
  const saveSoon = useDebouncedCallback(save, rest);
  useEffect(() => onLeaving(saveSoon.flush), [saveSoon]);
  return saveSoon;
};
