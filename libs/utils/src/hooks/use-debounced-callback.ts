import { debounce } from 'es-toolkit/function';
import { useEffect, useRef, useState } from 'react';

/**
 * Delays calls of a function until no further call comes for a while, and makes only the last one.
 * When the component is unmounted, a waiting call is made at once, so that it isn't lost.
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
