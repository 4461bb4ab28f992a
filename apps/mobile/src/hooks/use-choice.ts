import { Toast } from '@korvane/utils';
import { isEqual } from 'es-toolkit/predicate';
import { useRef } from 'react';
import { getUserId } from '../store/selectors/user';
import { services } from '../store/services';

type Options<Value> = {
  /** Lets the whole application follow. */
  show: (value: Value) => void;
  /** Sends it, and gives what the server holds after that. */
  save: (value: Value) => Promise<Value>;
};

/** Shows a choice at once. One that the server refuses goes back to what it holds, and says so. */
export const useChoice = <Value>({ show, save }: Options<Value>) => {
  const count = useRef(0);

  return async (value: Value) => {
    count.current += 1;
    const choice = count.current;
    const person = getUserId(services.store.getState());
    show(value);
    const held = await save(value);
    const isLatest = choice === count.current && person === getUserId(services.store.getState());
    if (!isLatest || isEqual(held, value)) return;
    show(held);
    Toast.error();
  };
};
