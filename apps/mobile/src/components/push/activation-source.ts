/** The occasions on which the user is asked to allow push messages. */
export const PushActivationSource = {
  ONBOARDING: 'reminder_push-opt_in',
  PORTFOLIO: 'portfolio_push_opt_in',
  SOCIAL: 'social_push_opt_in',
  SETTINGS: 'settings',
  SESSION: 'session',
} as const;

export type PushActivationSource = (typeof PushActivationSource)[keyof typeof PushActivationSource];
