import { IS_WEB } from '@korvane/platform';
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

/** For texts with the role `alert` or `status`, which browsers announce by themselves. */
export const useAnnouncedOnPhones = (text: string | undefined) =>
  useAnnounced(IS_WEB ? undefined : text);
