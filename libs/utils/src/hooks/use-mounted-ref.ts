import { useEffect, useRef } from 'react';

/** A ref that is true while the component is mounted, to ignore answers that arrive later. */
export const useMountedRef = () => {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
};
