import { openUrl } from '@korvane/platform';
import { SUPPORT_EMAIL } from './config';

export const KORVANE_SUPPORT_EMAIL = SUPPORT_EMAIL;
export const KORVANE_SUPPORT_EMAIL_LINK = `mailto:${KORVANE_SUPPORT_EMAIL}`;

/** Opens a new message to the support. Does nothing without a mail application. */
export const openKorvaneSupportLink = () => {
  openUrl(KORVANE_SUPPORT_EMAIL_LINK).catch(() => {});
};
