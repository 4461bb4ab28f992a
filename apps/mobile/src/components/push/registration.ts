import { IS_IOS, pushMessaging } from '@korvane/platform';
import { IS_ABOVE_33_ANDROID } from '@korvane/ui-kit';
import { Analytics, Logger } from '@korvane/utils';
import { setFirebaseToken } from '../../store/auth-slice';
import { getUserId } from '../../store/selectors/user';
import { services } from '../../store/services';
import type { PushActivationSource } from './activation-source';
import { requestedNotificationPermission, requestPermission } from './permission';
import { PushReminder } from './push-reminder';

interface Registration {
  source?: PushActivationSource;
  onAccept?: () => void;
  onCancel?: () => void;
  /** Whatever the answer is, but not after a failure. */
  onCompleted?: () => void;
}

/** Asks whether messages may be sent, and makes this device known if so. It never fails. */
export const register = async ({ source, onAccept, onCancel, onCompleted }: Registration = {}) => {
  try {
    // Nobody is asked where no message could arrive.
    if (pushMessaging.isSupported) {
      const status = await requestPermission();
      const isAccepted = status !== 'DENIED';
      if (isAccepted) onAccept?.();
      else onCancel?.();
      tellAnswer(isAccepted, source);
      if (status === 'AUTHORIZED' || status === 'PROVISIONAL') {
        PushReminder.instance().disable();
        await updateFirebaseToken();
      }
    }
    onCompleted?.();
  } catch (error) {
    Logger.error(error);
  }
};

const tellAnswer = (isAccepted: boolean, source?: PushActivationSource) => {
  const { PUSH_ALLOWED, PUSH_DECLINED } = Analytics.EVENTS;
  if (IS_IOS || IS_ABOVE_33_ANDROID) {
    const id = getUserId(services.store.getState()) ?? '';
    Analytics.updateUser(String(id), { push_allowed: isAccepted });
  }
  Analytics.log(isAccepted ? PUSH_ALLOWED : PUSH_DECLINED, { source, type: 'all' });
};

const keepToken = (token: string) => services.store.dispatch(setFirebaseToken(token));

let hearsOfNewTokens = false;

/** Keeps the address under which messages reach this device, if the question is settled. */
export const updateFirebaseToken = async (): Promise<void> => {
  try {
    if (!pushMessaging.isSupported || !(await requestedNotificationPermission())) return;
    keepToken(await pushMessaging.getToken());
    if (hearsOfNewTokens) return;
    hearsOfNewTokens = true;
    pushMessaging.onNewToken(keepToken);
  } catch (error) {
    Logger.error(error);
  }
};
