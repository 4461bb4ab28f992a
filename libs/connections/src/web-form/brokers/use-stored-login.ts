import { useAbortableEffect } from '@korvane/utils';
import { useEffectEvent, useState } from 'react';
import { SkipFirstStep } from '../codes';

/** What is to be shown now, and what the flow is to be told. */
type Outcome = [status: SkipFirstStep, tell?: () => void];

/**
 * Tries a login that needs nobody, once for each attempt to connect: every login may send its owner
 * a message. Whoever leaves meanwhile hears no more of it.
 */
export const useStoredLogin = (
  attempt: string | number,
  logIn: () => Promise<Outcome>,
): SkipFirstStep => {
  const [status, setStatus] = useState<SkipFirstStep>(SkipFirstStep.LOADING);
  const begin = useEffectEvent(logIn);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt logs in anew.
  useAbortableEffect(
    (signal) => {
      begin().then(([next, tell]) => {
        if (signal.aborted) return;
        setStatus(next);
        tell?.();
      });
    },
    [attempt],
  );
  return status;
};
