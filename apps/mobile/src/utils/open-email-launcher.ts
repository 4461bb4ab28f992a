import { openMailInbox } from '@korvane/platform';
import { Logger } from '@korvane/utils';

/** Opens the user's inbox. Does nothing without a mail application. */
export const openEmailLauncher = () => openMailInbox().catch(Logger.error);
