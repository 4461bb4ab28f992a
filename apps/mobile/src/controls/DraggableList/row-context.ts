import { createContext } from 'react';

type RowPlace = {
  /** Starts at 0. */
  index: number;
  count: number;
  step: (count: number) => void;
  /** Whether `step` has just moved the row here. True only once for each move. */
  takeArrival: () => boolean;
};

/** The place of the row around a handle, and a function that moves the row by some places. */
export const RowContext = createContext<RowPlace>({
  index: 0,
  count: 0,
  step: () => {},
  takeArrival: () => false,
});
