import { PushActivationSource } from './activation-source';

const SOCIAL = {
  title: 'notifications:social_push_reminder_title',
  description: 'notifications:social_push_reminder_description',
  imageSource: 'social_push_reminder',
  buttonText: 'notifications:push_reminder_CTA',
} as const;

/** Keys of the texts and name of the image for each occasion. */
export const PUSH_REMINDER_PRESETS = {
  [PushActivationSource.ONBOARDING]: {
    title: 'notifications:onboarding_push_reminder_title',
    description: 'notifications:onboarding_push_reminder_description',
    imageSource: 'onboarding_push_reminder',
    buttonText: 'notifications:onboarding_reminder_CTA',
  },
  [PushActivationSource.PORTFOLIO]: {
    title: 'notifications:portfolio_push_reminder_title',
    description: 'notifications:portfolio_push_reminder_description',
    imageSource: 'portfolio_push_reminder',
    buttonText: 'notifications:push_reminder_CTA',
  },
  [PushActivationSource.SOCIAL]: SOCIAL,
  [PushActivationSource.SETTINGS]: SOCIAL,
  [PushActivationSource.SESSION]: SOCIAL,
} as const;

export const getPushReminderPreset = (source: PushActivationSource = PushActivationSource.SOCIAL) =>
  PUSH_REMINDER_PRESETS[source];
