import { useEffect, useRef } from 'react';

/** The value of the render before; absent in the first. */
export const usePrevious = <T>(value: T): T | undefined => {
  const previous = useRef<T>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
};

/** The last value of an earlier render that was neither null nor absent. */
export const usePreviousNonNullish = <T>(value: T): NonNullable<T> | undefined => {
  const previous = useRef<NonNullable<T>>(undefined);
  useEffect(() => {
    previous.current = value ?? previous.current;
  });
  return previous.current;
};
