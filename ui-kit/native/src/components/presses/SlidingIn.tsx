import { createContext, type ReactNode, type RefObject, useLayoutEffect, useRef } from 'react';

/** When the area around a control, such as a row, has last moved. The time can still be to come. */
export const MovedContext = createContext<RefObject<number | undefined> | undefined>(undefined);

type Props = {
  /** How long the area moves, in milliseconds. */
  duration: number;
  children: ReactNode;
};

/** Controls inside take no press until the user has seen them at rest. */
export const SlidingIn = ({ duration, children }: Props) => {
  const movedAt = useRef<number>(undefined);
  useLayoutEffect(() => {
    movedAt.current = performance.now() + duration;
  }, [duration]);
  return <MovedContext value={movedAt}>{children}</MovedContext>;
};
