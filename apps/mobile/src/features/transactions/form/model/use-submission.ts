import { useRef, useState } from 'react';
import { SubmitOperation } from './types';

/**
 * Which way of saving was chosen, and that one save runs at a time. The ref has the operation for a
 * submit that begins before the next render.
 */
export const useSubmission = () => {
  const [operation, setOperation] = useState<SubmitOperation>();
  const chosen = useRef<SubmitOperation>(undefined);
  const isRunning = useRef(false);

  const setOperationType = (next: SubmitOperation | undefined) => {
    chosen.current = next;
    setOperation(next);
  };

  const run = async (save: (operation: SubmitOperation) => Promise<void>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    const current = chosen.current ?? SubmitOperation.SAVE;
    setOperationType(current);
    try {
      await save(current);
    } finally {
      isRunning.current = false;
      setOperationType(undefined);
    }
  };
  return { operation, chosen, setOperationType, run };
};
