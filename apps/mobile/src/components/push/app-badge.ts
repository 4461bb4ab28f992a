import { IS_IOS, pushMessaging } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { useEffect } from 'react';
import { EVERY_RETURN, useForegroundTransition } from '../../hooks/use-foreground-transition';

/** Zero would also remove the messages from the system's notification list. */
const NO_NUMBER = -1;

/** Increases the number on the icon for each message that arrives in the background. */
export const countReceivedMessages = () => {
  const count = () => changeBadge(async () => (await pushMessaging.getBadge()) + 1);
  if (IS_IOS) pushMessaging.onReceivedInBackground(count).catch(Logger.error);
};

/** Removes the number from the icon when the user opens the application. */
export const useAppBadgeSync = () => {
  useEffect(clear, []);
  useForegroundTransition(clear, EVERY_RETURN);
};

const clear = () => {
  changeBadge(() => NO_NUMBER).catch(Logger.error);
};

/** Only on iOS, where the application has to set the number itself. */
const changeBadge = async (getCount: () => number | Promise<number>) => {
  if (!IS_IOS) return;
  const permission = await pushMessaging.getPermission();
  if (permission === 'granted' || permission === 'limited') {
    await pushMessaging.setBadge(await getCount());
  }
};
