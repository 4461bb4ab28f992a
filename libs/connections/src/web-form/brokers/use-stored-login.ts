import { useAbortableEffect } from '@korvane/utils';
import { useEffectEvent, useState } from 'react';
import { SkipFirstStep } from '../codes';

/** The status to show, and a function that informs the flow. */
type Outcome = [status: SkipFirstStep, tell?: () => void];

/**
 * Signs in with stored credentials when the component is mounted, and again only for another
 * `attempt`, because each login may send the user a message. The result is ignored when the
 * component is unmounted.
 */
export const useStoredLogin = (
  attempt: string | number,
  logIn: () => Promise<Outcome>,
): SkipFirstStep => {
  const [status, setStatus] = useState<SkipFirstStep>(SkipFirstStep.LOADING);
  const begin = useEffectEvent(logIn);

  // biome-ignore lint/correctness/useExhaustiveDependencies: signs in again for another web form.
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
