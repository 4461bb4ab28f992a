import type { NotificationSettings } from '../accounts/notification-settings.ts';
import { givenFields } from '../api/input.ts';
import type { Subject } from '../api/subject.ts';

export const notifications: Subject = {
  signedIn: {
    getNotificationSettings: (_, { account }) => account.notifications,
    updateNotificationSettings(
      { payload }: { payload: Partial<NotificationSettings> },
      { account, store },
    ) {
      store.change(() => Object.assign(account.notifications, givenFields(payload)));
      return account.notifications;
    },
  },
};
