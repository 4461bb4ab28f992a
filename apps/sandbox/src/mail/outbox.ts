import type { Services } from '../services.ts';

export interface Mail {
  /** The member it is about; null once nobody is. */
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

/** Where feedback goes. */
export const TEAM_ADDRESS = 'team@example.com';
const KEPT_MAILS = 200;

/** Nothing leaves the machine: the mail waits in the outbox, newest first. */
export function sendMail({ clock, store }: Services, mail: Omit<Mail, 'sent'>) {
  store.change((state) => {
    const sent = clock.now().toISOString();
    state.mails = [{ ...mail, sent }, ...state.mails].slice(0, KEPT_MAILS);
  });
}
