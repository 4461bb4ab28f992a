/*
 * Renders the stored mails as one HTML page, read anew for each request and in their stored order.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { sendHtml } from '../http/router.ts';
import { escapeHtml, renderPage } from '../pages/template.ts';
import type { Store } from '../state/store.ts';

/** A page with all mails and their links. */
export function createMailPage(store: Store) {
  return (_: IncomingMessage, response: ServerResponse) => {
    const mails = store.state.mails.map(({ link, sent, subject, text, to }) => {
      // Escaped like the text below, because a link with an ampersand would otherwise not be found
      // in the escaped text.
      const address = link && escapeHtml(link);
      const linked = `<a href="${address}">${address}</a>`;
      // The replacement is a function, since dollar signs in a plain string would be read as
      // patterns. Only the first occurrence becomes a link.
      const content = address ? escapeHtml(text).replace(address, () => linked) : escapeHtml(text);
      const time = sent.slice(0, 16).replace('T', ' ');
      return `<h2>${escapeHtml(subject)}</h2>
<p><small>To ${escapeHtml(to)} · ${time}</small></p>
<article>${content}</article>`;
    });
    const explanation =
      'The sandbox sends no real mail. All mails are listed here, the newest first.';
    const content = [`<h1>Mail</h1><p>${explanation}</p>`, ...mails].join('\n');
    sendHtml(response, 200, renderPage('Mail', content));
  };
}
