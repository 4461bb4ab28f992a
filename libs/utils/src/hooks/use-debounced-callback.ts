import { debounce } from 'es-toolkit/function';
import { useEffect, useRef, useState } from 'react';

/**
 * A function that calls the given one with the last arguments once no call has come for the delay.
 * Whoever leaves earlier loses nothing: a call still waiting is made at once.
 */
export const useDebouncedCallback = <Args extends unknown[]>(
  callback: (...args: Args) => void,
  delay: number,
) => {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });
  const [debounced] = useState(() => debounce((...args: Args) => latest.current(...args), delay));
  useEffect(() => debounced.flush, [debounced]);
  return debounced;
};
