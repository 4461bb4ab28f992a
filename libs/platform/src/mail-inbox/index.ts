import { openUrl } from '../url-opener';

/** A browser can't open an inbox; the person's mail program is the nearest thing. */
export const openMailInbox = () => openUrl('mailto:');
