import { useEffect } from 'react';
import { announce } from './announce';

/**
 * Has a screen reader say a text that comes into sight, and each that takes its place. A live region
 * isn't read out when it is drawn together with its first text.
 */
export const useAnnounced = (text: string | undefined) => {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
};
