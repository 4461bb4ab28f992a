import { useState } from 'react';
import { FOLLOW_STATUS } from '../vocabulary';

const FRESH: unknown[] = [FOLLOW_STATUS.FOLLOW, FOLLOW_STATUS.PENDING, FOLLOW_STATUS.ACCEPTED];

/** Whether the follow was made while this is shown, so that more people can be recommended. */
export const useIsJustSubscribed = (status: string | null | undefined): boolean => {
  const [first, setFirst] = useState(status);
  // Whoever unfollows begins anew.
  if (!status && first) setFirst(undefined);
  return FRESH.includes(status) && status !== first;
};
