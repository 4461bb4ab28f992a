import { useEffect, useRef } from 'react';

/** The value in the previous render; undefined in the first one. */
export const usePrevious = <T>(value: T): T | undefined => {
  const previous = useRef<T>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
};

/** The last value in earlier renders that was neither null nor undefined. */
export const usePreviousNonNullish = <T>(value: T): NonNullable<T> | undefined => {
  const previous = useRef<NonNullable<T>>(undefined);
  useEffect(() => {
    previous.current = value ?? previous.current;
  });
  return previous.current;
};
