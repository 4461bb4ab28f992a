import { createContext, type ReactNode, type RefObject, useLayoutEffect, useRef } from 'react';

/**
 * When the area around a control, such as a row, has last come to rest. The time can still be to come.
 */
export const RestContext = createContext<RefObject<number | undefined> | undefined>(undefined);

type Props = {
  /** How long the area moves, in milliseconds. */
  duration: number;
  children: ReactNode;
};

/** Controls inside take no press until the user has seen them at rest. */
export const SlidingIn = ({ duration, children }: Props) => {
  const restsAt = useRef<number>(undefined);
  useLayoutEffect(() => {
    restsAt.current = performance.now() + duration;
  }, [duration]);
  return <RestContext value={restsAt}>{children}</RestContext>;
};
