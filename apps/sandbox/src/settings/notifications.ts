import { givenFields } from '../api/input.ts';
import type { Subject } from '../api/subject.ts';

/** What a member wants to be told about. */
export interface NotificationSettings {
  accepted_following: boolean;
  comments: boolean;
  dividends_ex_date: boolean;
  dividends_pay_date: boolean;
  in_app_instruments: boolean;
  mentions: boolean;
  reactions: boolean;
}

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
