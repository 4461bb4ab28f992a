import { IS_IOS } from '@korvane/platform';
import { throttle } from 'es-toolkit/function';
import { useEffect, useState } from 'react';

const LOOKUP_INTERVAL_MS = IS_IOS ? 50 : 150;

/** Runs functions at most once per interval: the first one at once, then the latest one. */
export const useLookup = () => {
  const [lookUp] = useState(() => throttle((run: () => void) => run(), LOOKUP_INTERVAL_MS));
  useEffect(() => lookUp.cancel, [lookUp]);
  return lookUp;
};
