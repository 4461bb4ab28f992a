import { IS_IOS, pushMessaging } from '@korvane/platform';
import { IS_BELOW_32_ANDROID } from '@korvane/ui-kit';

export type PushStatus = 'AUTHORIZED' | 'DENIED' | 'NOT_DETERMINED' | 'PROVISIONAL';

/** Whether the question is settled, so that asking would show nothing. */
export const requestedNotificationPermission = async (): Promise<boolean> =>
  // Early versions of Android ask nobody.
  IS_BELOW_32_ANDROID || (await pushMessaging.getPermission()) !== 'denied';

/** Asks whether messages may be sent. */
export const requestPermission = async (): Promise<PushStatus> => {
  switch (await pushMessaging.requestPermission()) {
    case 'granted':
      return 'AUTHORIZED';
    case 'limited':
      return IS_IOS ? 'PROVISIONAL' : 'AUTHORIZED';
    case 'denied':
      // iOS takes the first answer for good, so here nobody has answered.
      return IS_IOS ? 'NOT_DETERMINED' : 'DENIED';
    default:
      return 'DENIED';
  }
};
