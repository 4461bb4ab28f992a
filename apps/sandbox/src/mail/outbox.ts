import type { Services } from '../services.ts';

export interface Mail {
  /** The account that the mail concerns; null after it was deleted. */
  account: string | null;
  link: string | null;
  sent: string;
  subject: string;
  text: string;
  to: string;
}

declare module '../state/state.ts' {
  interface State {
    mails: Mail[];
  }
}

/** The address for feedback. */
export const TEAM_ADDRESS = 'team@example.com';
const KEPT_MAILS = 200;

/** Adds a mail to the outbox, the newest first. No mail is really sent. */
export function sendMail({ clock, store }: Services, mail: Omit<Mail, 'sent'>) {
  store.change((state) => {
    const sent = clock.now().toISOString();
    state.mails = [{ ...mail, sent }, ...state.mails].slice(0, KEPT_MAILS);
  });
}
