import { Toast } from '@korvane/utils';
import { isEqual } from 'es-toolkit/predicate';
import { useRef } from 'react';
import { getUserId } from '../store/selectors/user';
import { services } from '../store/services';

type Options<Value> = {
  /** Shows the value in the whole application. */
  show: (value: Value) => void;
  /** Sends the value, and returns the one that the server has afterwards. */
  save: (value: Value) => Promise<Value>;
};

/**
 * Shows a choice at once. If the server refuses it, its previous value is shown again, with an
 * error message.
 */
export const useChoice = <Value>({ show, save }: Options<Value>) => {
  const count = useRef(0);

  return async (value: Value) => {
    count.current += 1;
    const choice = count.current;
    const userId = getUserId(services.store.getState());
    show(value);
    const saved = await save(value);
    const isLatest = choice === count.current && userId === getUserId(services.store.getState());
    if (!isLatest || isEqual(saved, value)) return;
    show(saved);
    Toast.error();
  };
};
