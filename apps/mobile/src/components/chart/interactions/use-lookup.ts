import { IS_IOS } from '@korvane/platform';
import { throttle } from 'es-toolkit/function';
import { useEffect, useState } from 'react';

const WAIT = IS_IOS ? 50 : 150;

/** Runs what it is given at once, or the latest of it when the wait is over. */
export const useLookup = () => {
  const [lookUp] = useState(() => throttle((run: () => void) => run(), WAIT));
  useEffect(() => lookUp.cancel, [lookUp]);
  return lookUp;
};
