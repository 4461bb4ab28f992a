import { useState } from 'react';
import { useDiscardQuestion } from '../../../navigation/use-discard-question';

/**
 * Prevents leaving the form while a transaction is being saved or deleted, and asks before unsaved
 * input is discarded. Returns the question to render, and a function that sets whether a tab has
 * unsaved input.
 */
export const useLeaveGuard = (isBusy: boolean) => {
  const [typedTabs, setTypedTabs] = useState<readonly string[]>([]);
  const question = useDiscardQuestion({ isBusy, isUnsaved: typedTabs.length > 0 });

  const setTyped = (tab: string, isTyped: boolean) =>
    setTypedTabs((known) => {
      if (known.includes(tab) === isTyped) return known;
      return isTyped ? [...known, tab] : known.filter((other) => other !== tab);
    });
  return [question, setTyped] as const;
};
