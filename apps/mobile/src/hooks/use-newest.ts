import { getRefusalText } from '@korvane/profile';
import { Logger, Toast, useAbortableEffect } from '@korvane/utils';
import { useEffectEvent } from 'react';

/**
 * Loads what is edited on this screen, because the list in which it was chosen may be old. Until
 * then, and without a network, the screen shows what the list contains.
 */
export const useNewest = <Item>(
  load: () => Promise<Item | null | undefined>,
  show: (newest: Item) => void,
) => {
  const begin = useEffectEvent(load);
  const end = useEffectEvent(show);
  useAbortableEffect((signal) => {
    begin().then(
      (newest) => {
        if (newest && !signal.aborted) end(newest);
      },
      (error) => {
        Logger.error(error);
        // It may have been deleted meanwhile. Without a network, nothing needs to be said yet.
        const reason = getRefusalText(error);
        if (reason && !signal.aborted) Toast.error({ text: reason });
      },
    );
  }, []);
};
