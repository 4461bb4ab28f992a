import { IS_IOS, pushMessaging } from '@korvane/platform';
import { IS_BELOW_32_ANDROID } from '@korvane/ui-kit';

export type PushStatus = 'AUTHORIZED' | 'DENIED' | 'NOT_DETERMINED' | 'PROVISIONAL';

/** Whether the user has already decided, so that the system wouldn't ask again. */
export const requestedNotificationPermission = async (): Promise<boolean> =>
  // Older versions of Android need no permission.
  IS_BELOW_32_ANDROID || (await pushMessaging.getPermission()) !== 'denied';

/** Asks the user to allow push messages. */
export const requestPermission = async (): Promise<PushStatus> => {
  switch (await pushMessaging.requestPermission()) {
    case 'granted':
      return 'AUTHORIZED';
    case 'limited':
      return IS_IOS ? 'PROVISIONAL' : 'AUTHORIZED';
    case 'denied':
      // On iOS the first answer is final, so "denied" means that the user hasn't answered yet.
      return IS_IOS ? 'NOT_DETERMINED' : 'DENIED';
    default:
      return 'DENIED';
  }
};
