import { createContext } from 'react';

type RowPlace = {
  /** From 0 on. */
  index: number;
  count: number;
  step: (count: number) => void;
  /** Whether that has just brought the row to this place; says so once. */
  takeArrival: () => boolean;
};

/** Where the row around a handle stands, and how to give it another place without a finger. */
export const RowContext = createContext<RowPlace>({
  index: 0,
  count: 0,
  step: () => {},
  takeArrival: () => false,
});
