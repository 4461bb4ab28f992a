import { openPermissionSettings, pushMessaging } from '@korvane/platform';
import { Logger, useOneAtATime } from '@korvane/utils';
import { useEffect, useEffectEvent, useState } from 'react';
import { PushActivationSource } from '../../components/push/activation-source';
import { requestedNotificationPermission } from '../../components/push/permission';
import { register, updateFirebaseToken } from '../../components/push/registration';
import { EVERY_RETURN, useForegroundTransition } from '../../hooks/use-foreground-transition';
import { authSelectors } from '../../store/selectors/user';
import { services } from '../../store/services';

const source = PushActivationSource.SETTINGS;

/**
 * Whether push messages are enabled on this phone, and a function that enables them. Always enabled
 * in a browser, which has none.
 */
export const usePhonePushSettings = () => {
  const [enabled, setEnabled] = useState(true);
  const check = async () => {
    const isAllowed = await isAllowedByPhone();
    setEnabled(isAllowed);
    return isAllowed;
  };
  const checkFirst = useEffectEvent(check);
  useEffect(() => {
    checkFirst();
  }, []);

  // The system's permission dialog also puts the application into the background, so the user may
  // return to it while a registration is still running.
  const registerOnce = useOneAtATime();
  useForegroundTransition(async () => {
    const isKnown = authSelectors.firebaseToken(services.store.getState());
    if (!(await check())) return;
    // A known token is no longer valid if the user has signed out since.
    if (isKnown) updateFirebaseToken();
    else registerOnce(() => register({ source }));
  }, EVERY_RETURN);

  const openSettings = () =>
    requestedNotificationPermission()
      .then((isSettled) =>
        isSettled
          ? openPermissionSettings?.()
          : registerOnce(() => register({ source, onCompleted: check })),
      )
      .catch(Logger.error);
  return { enabled, openSettings };
};

const isAllowedByPhone = async () => {
  if (!pushMessaging.isSupported) return true;
  try {
    return (await pushMessaging.getPermission()) === 'granted';
  } catch {
    return false;
  }
};

/** The same for a reminder that can be dismissed until the screen is opened again. */
export const usePushNotificationsReminder = () => {
  const [hidden, setHidden] = useState(false);
  return { ...usePhonePushSettings(), hidden, hide: () => setHidden(true) };
};
