import { useEffect, useRef } from 'react';

/** True while the component is mounted, for answers that arrive later. */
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
