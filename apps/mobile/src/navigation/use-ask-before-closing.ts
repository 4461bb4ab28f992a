import { IS_WEB } from '@korvane/platform';
import { useEffect, useEffectEvent } from 'react';

/** Lets the browser ask before the page is closed or reloaded, unless `isKept` returns true. */
export const useAskBeforeClosing = (enabled: boolean, isKept = () => false) => {
  const ask = useEffectEvent((event: BeforeUnloadEvent) => {
    if (!isKept()) event.preventDefault();
  });
  useEffect(() => {
    if (!IS_WEB || !enabled) return;
    const listener = (event: BeforeUnloadEvent) => ask(event);
    window.addEventListener('beforeunload', listener);
    return () => window.removeEventListener('beforeunload', listener);
  }, [enabled]);
};
