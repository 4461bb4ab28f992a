import { useState } from 'react';
import { useSaveSoon } from './use-save-soon';

type Options<Value> = {
  /** Somebody types or switches; after such a rest it is saved. */
  rest: number;
  save: (value: Value, takeBack: () => void) => void;
};

/**
 * What somebody enters shows at once. It stands until it is taken back; then the server's word counts
 * again. Who has gone on by then keeps what is newer, which is saved in its turn.
 */
export const useEntry = <Value>(held: Value, { rest, save }: Options<Value>) => {
  const [entry, setEntry] = useState<{ value: Value } | null>(null);
  const saveSoon = useSaveSoon((saved: { value: Value }) => {
    save(saved.value, () => setEntry((latest) => (latest === saved ? null : latest)));
  }, rest);
  const enter = (value: Value) => {
    const next = { value };
    setEntry(next);
    saveSoon(next);
  };
  return [entry ? entry.value : held, enter] as const;
};
