import { IS_ANDROID } from '@korvane/platform';
import { useAppStateChange } from './use-app-state-change';

interface Options {
  /** The minimum time in the background, in milliseconds. With 0, each return counts. */
  delay?: number;
}

/** Counts each return, however short the absence was. */
export const EVERY_RETURN: Options = { delay: 0 };

const doNothing = () => {};

/** Calls the callback each time the application returns to the foreground. */
export const useForegroundTransition = (
  callback: (state: string) => void = doNothing,
  { delay = IS_ANDROID ? 90_000 : 0 }: Options = {},
) =>
  useAppStateChange((state, previous, away) => {
    const wasAway = previous === 'inactive' || previous === 'background';
    if (wasAway && state === 'active' && (delay === 0 || away > delay)) callback(state);
  });
