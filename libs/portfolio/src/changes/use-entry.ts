import { useState } from 'react';
import { useSaveSoon } from './use-save-soon';

type Options<Value> = {
  /** The last entry is saved after this many milliseconds without a new one. */
  delay: number;
  save: (value: Value, takeBack: () => void) => void;
};

/**
 * Shows an entry of the user at once, and saves it after a delay. `takeBack` undoes an entry that
 * couldn't be saved, unless the user has entered something newer.
 */
export const useEntry = <Value>(held: Value, { delay, save }: Options<Value>) => {
  const [entry, setEntry] = useState<{ value: Value } | null>(null);
  const saveSoon = useSaveSoon((saved: { value: Value }) => {
    save(saved.value, () => setEntry((latest) => (latest === saved ? null : latest)));
  }, delay);
  const enter = (value: Value) => {
    const next = { value };
    setEntry(next);
    saveSoon(next);
  };
  return [entry ? entry.value : held, enter] as const;
};
