import { IS_IOS, pushMessaging } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { useEffect } from 'react';
import { useForegroundTransition } from '../../hooks/use-foreground-transition';

const EVERY_RETURN = { delay: 0 };
/** Zero would also take the messages from the system's list. */
const NO_NUMBER = -1;

/** Takes the number from the icon as soon as somebody is here. */
export const useAppBadgeSync = () => {
  useEffect(clear, []);
  useForegroundTransition(clear, EVERY_RETURN);
};

const clear = () => {
  if (IS_IOS) clearBadge().catch(Logger.error);
};

const clearBadge = async () => {
  const permission = await pushMessaging.getPermission();
  if (permission === 'granted' || permission === 'limited') await pushMessaging.setBadge(NO_NUMBER);
};
