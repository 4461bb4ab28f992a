import { useIsLoggedIn } from '@korvane/auth';
import { IS_IOS, pushMessaging } from '@korvane/platform';
import { IS_ABOVE_33_ANDROID } from '@korvane/ui-kit';
import { Analytics, Logger } from '@korvane/utils';
import { once } from 'es-toolkit/function';
import { useEffect } from 'react';
import { setFirebaseToken } from '../../store/auth-slice';
import { getUserId } from '../../store/selectors/user';
import { services } from '../../store/services';
import { sendPushTokenToChat } from '../support-chat';
import type { PushActivationSource } from './activation-source';
import { requestedNotificationPermission, requestPermission } from './permission';
import { PushReminder } from './push-reminder';

interface Registration {
  source?: PushActivationSource;
  onAccept?: () => void;
  onCancel?: () => void;
  /** Called after any answer, and if the user can't be asked, but not after a failure. */
  onCompleted?: () => void;
}

/** Asks for permission to send push messages, and registers the device. Never rejects. */
export const register = async ({ source, onAccept, onCancel, onCompleted }: Registration = {}) => {
  try {
    // Without push support, such as in a browser, the user isn't asked.
    if (pushMessaging.isSupported) {
      const status = await requestPermission();
      const isAccepted = status !== 'DENIED';
      if (isAccepted) onAccept?.();
      else onCancel?.();
      logAnswer(isAccepted, source);
      if (status === 'AUTHORIZED' || status === 'PROVISIONAL') {
        PushReminder.instance().disable();
        updateFirebaseToken();
      }
    }
    onCompleted?.();
  } catch (error) {
    Logger.error(error);
  }
};

const logAnswer = (isAccepted: boolean, source?: PushActivationSource) => {
  const { PUSH_ALLOWED, PUSH_DECLINED } = Analytics.EVENTS;
  if (IS_IOS || IS_ABOVE_33_ANDROID) {
    const id = getUserId(services.store.getState()) ?? '';
    Analytics.updateUser(String(id), { push_allowed: isAccepted });
  }
  Analytics.log(isAccepted ? PUSH_ALLOWED : PUSH_DECLINED, { source, type: 'all' });
};

const saveToken = (token: string) => {
  services.store.dispatch(setFirebaseToken(token));
  sendPushTokenToChat();
};

const warnOnce = once((error: unknown) =>
  Logger.warn(
    `No push messages will arrive. Android needs GOOGLE_SERVICES_FILE for them. ${error}`,
  ),
);

/** Registers the device at each start, because the last sign-in may have got no token. */
export const usePushRegistration = () => {
  const isLoggedIn = useIsLoggedIn();
  useEffect(() => {
    if (isLoggedIn) updateFirebaseToken();
  }, [isLoggedIn]);
};

let isListening = false;

/**
 * Saves the token that push messages to this device need, unless the user hasn't decided yet. Don't
 * wait for it: without a connection to Apple's or Google's service, the token may never arrive.
 */
export const updateFirebaseToken = async (): Promise<void> => {
  try {
    if (!pushMessaging.isSupported || !(await requestedNotificationPermission())) return;
    if (!isListening) pushMessaging.onNewToken(saveToken);
    isListening = true;
    saveToken(await pushMessaging.getToken());
  } catch (error) {
    warnOnce(error);
  }
};
