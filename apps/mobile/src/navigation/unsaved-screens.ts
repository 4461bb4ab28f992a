import type { NavigationAction } from '@react-navigation/native';

/** An action that a link, a push message or a notice has caused. */
export type LinkAction = NavigationAction & { isFromLink?: boolean };

/** Screens with unsaved input, by the key of their route, and whether it is kept elsewhere. */
const unsaved = new Map<string, (() => boolean) | undefined>();

/** Navigation that a screen has stopped, by the key of its route. */
const stopped = new Map<string, LinkAction>();

export const markUnsaved = (key: string, isKept?: () => boolean) => {
  unsaved.set(key, isKept);
  return () => void unsaved.delete(key);
};

/** Whether closing the screen would lose something. */
export const isUnsaved = (key: string) => unsaved.has(key) && !unsaved.get(key)?.();

export const stopNavigation = (key: string, action: LinkAction) => void stopped.set(key, action);

/** Returns what was stopped, and forgets it. */
export const takeStopped = (key: string) => {
  const action = stopped.get(key);
  stopped.delete(key);
  return action;
};

/** To be called when all screens are closed, for instance because the member signs out. */
export const forgetStopped = () => stopped.clear();
