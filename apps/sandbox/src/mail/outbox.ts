import type { Services } from '../services.ts';
import type { Mail } from '../state/state.ts';

const KEPT_MAILS = 200;

/** Nothing leaves the machine: the mail waits in the outbox, newest first. */
export function sendMail({ clock, store }: Services, mail: Omit<Mail, 'sent'>) {
  store.change((state) => {
    const sent = clock.now().toISOString();
    state.mails = [{ ...mail, sent }, ...state.mails].slice(0, KEPT_MAILS);
  });
}
