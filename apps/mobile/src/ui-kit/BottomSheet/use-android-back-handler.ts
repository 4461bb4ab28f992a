import { useEffect, useEffectEvent } from 'react';
import { addBackHandler } from '../../utils/back-handlers';

/**
 * Answers to the way back while the caller is shown: the button of Android, or of a browser. True
 * when nobody else has to.
 */
export const useAndroidBackHandler = (handler: () => boolean) => {
  const answer = useEffectEvent(handler);
  useEffect(() => addBackHandler(() => answer()), []);
};
