import { useEffect } from 'react';
import { announce } from './announce';

/**
 * Has a screen reader say a text when it appears or changes. A live region isn't read out if it is
 * added together with its first text.
 */
export const useAnnounced = (text: string | undefined) => {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
};
