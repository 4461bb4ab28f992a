/** The notices that a member wants to get. */
export interface NotificationSettings {
  accepted_following: boolean;
  comments: boolean;
  dividends_ex_date: boolean;
  dividends_pay_date: boolean;
  in_app_instruments: boolean;
  mentions: boolean;
  reactions: boolean;
}

/** The settings of a new member. */
export function createNotificationSettings(): NotificationSettings {
  return {
    accepted_following: false,
    comments: false,
    dividends_ex_date: false,
    dividends_pay_date: false,
    in_app_instruments: true,
    mentions: false,
    reactions: false,
  };
}
