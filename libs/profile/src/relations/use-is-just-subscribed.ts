import { useState } from 'react';
import { FOLLOW_STATUS } from '../vocabulary';

const FRESH: unknown[] = [FOLLOW_STATUS.FOLLOW, FOLLOW_STATUS.PENDING, FOLLOW_STATUS.ACCEPTED];

/**
 * Whether the user has followed the profile since the component was mounted. Similar profiles are
 * recommended then.
 */
export const useIsJustSubscribed = (status: string | null | undefined): boolean => {
  const [first, setFirst] = useState(status);
  // After an unfollow, the next follow counts as new.
  if (!status && first) setFirst(undefined);
  return FRESH.includes(status) && status !== first;
};
