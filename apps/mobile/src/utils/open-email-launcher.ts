import { openMailInbox } from '@korvane/platform';
import { Logger } from '@korvane/utils';

/** Leads to the mails that a person has to look at; without a mail program nothing happens. */
export const openEmailLauncher = () => openMailInbox().catch(Logger.error);
