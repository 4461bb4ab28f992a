import { openUrl } from '../url-opener';

/** A browser can't open an inbox, so this starts a new message in the user's mail program. */
export const openMailInbox = () => openUrl('mailto:');
