import { IS_IOS, pushMessaging } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { useEffect } from 'react';
import { EVERY_RETURN, useForegroundTransition } from '../../hooks/use-foreground-transition';

/** Zero would also take the messages from the system's list. */
const NO_NUMBER = -1;

/** Raises the number on the icon with every message that arrives while nobody is here. */
export const countReceivedMessages = () => {
  const count = () => changeBadge(async () => (await pushMessaging.getBadge()) + 1);
  if (IS_IOS) pushMessaging.onReceivedInBackground(count).catch(Logger.error);
};

/** Takes the number from the icon as soon as somebody is here. */
export const useAppBadgeSync = () => {
  useEffect(clear, []);
  useForegroundTransition(clear, EVERY_RETURN);
};

const clear = () => {
  changeBadge(() => NO_NUMBER).catch(Logger.error);
};

/** Only iOS leaves the number to the application. */
const changeBadge = async (getCount: () => number | Promise<number>) => {
  if (!IS_IOS) return;
  const permission = await pushMessaging.getPermission();
  if (permission === 'granted' || permission === 'limited') {
    await pushMessaging.setBadge(await getCount());
  }
};
