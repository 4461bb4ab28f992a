import { useEffect, useEffectEvent } from 'react';
import { addBackHandler } from '../../utils/back-handlers';

/**
 * Handles the back button of Android or the browser while the component is mounted. The handler
 * returns true if the press needs no other handler.
 */
export const useAndroidBackHandler = (handler: () => boolean) => {
  const answer = useEffectEvent(handler);
  useEffect(() => addBackHandler(() => answer()), []);
};
