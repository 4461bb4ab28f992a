import { useAuth } from '@korvane/auth';
import { useEffect, useEffectEvent, useRef } from 'react';
import { services } from '../store/services';
import { useAppStateChange } from './use-app-state-change';

type Options<Input> = {
  isUnsaved: boolean;
  /** Returns the unsaved input. */
  read: () => Input | undefined;
  /** Puts it into the store. */
  keep: (input: Input) => void;
  /** Removes it from the store. */
  forget: () => void;
  /** False if it is only kept when the session ends. */
  isKeptInBackground?: boolean;
};

/**
 * Keeps unsaved input on the device while it could be lost: when the server ends the session, which
 * closes the screen, and while the application is in the background, where the system may end it.
 * Otherwise it is forgotten, so that input that was discarded never comes back.
 */
export const useKeepUnsaved = <Input>({
  isUnsaved,
  read,
  keep,
  forget,
  isKeptInBackground = true,
}: Options<Input>) => {
  const auth = useAuth();
  const isAway = useRef(false);
  const isKept = useRef(false);

  const write = (input: Input | undefined) => {
    isKept.current = input !== undefined;
    if (input === undefined) forget();
    else keep(input);
    // Android stops timers in the background, and with them the usual way to store changes.
    return services.persistor.save();
  };
  const settle = useEffectEvent(() => write(isUnsaved && auth.isLost() ? read() : undefined));
  useEffect(() => (isUnsaved ? () => void settle() : undefined), [isUnsaved]);
  // Also if nothing was unsaved, because what was kept may be the same as what is stored.
  useEffect(() => () => void settle(), []);

  useAppStateChange((state) => {
    isAway.current = isKeptInBackground && state === 'background';
    const input = isAway.current && isUnsaved ? read() : undefined;
    if (input !== undefined || (state === 'active' && isKept.current)) write(input);
  });

  /** To call when the input is being saved, or is saved. Waits until that is stored. */
  return async () => {
    const writing = write(isAway.current ? read() : undefined);
    if (isAway.current) await writing;
  };
};
