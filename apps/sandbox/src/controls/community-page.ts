import type { IncomingMessage, ServerResponse } from 'node:http';
import { sendHtml } from '../http/router.ts';
import { escapeHtml, renderPage } from '../pages/template.ts';
import type { Store } from '../state/store.ts';
import { deeds } from './acting.ts';

const ACT = `<output></output><script>
document.addEventListener('click', async ({ target }) => {
  const deed = target.closest('button')?.value;
  if (!deed) return;
  const [email, count] = ['email', 'count'].map((name) => document.querySelector('[name=' + name + ']').value);
  const said = document.querySelector('output');
  said.textContent = '';
  const answer = await fetch('/sandbox/community', {
    method: 'POST',
    body: JSON.stringify({ count: Number(count), deed, email }),
  }).catch(() => undefined);
  const message = answer?.ok ? 'Done.' : ((await answer?.json())?.message ?? 'The sandbox does not answer.');
  said.textContent = message;
});
</script>`;

/** A page on which the user lets other members do something. */
export function createCommunityPage(store: Store) {
  return (_: IncomingMessage, response: ServerResponse) => {
    const accounts = store.state.accounts
      .filter(({ email, password }) => password && !email.endsWith('@members.example'))
      .map(({ email }) => `<option>${escapeHtml(email)}</option>`);
    const buttons = Object.keys(deeds).map((deed) => {
      const name = escapeHtml(deed);
      return `<button value="${name}">${name}</button>`;
    });
    const explanation =
      'Choose what other members do. The application shows its notices when the feed is refreshed, or when the application starts.';
    const content = [
      `<h1>Community</h1><p>${explanation}</p>`,
      `<p><label>I am <select name="email">${accounts.join('')}</select></label></p>`,
      '<p><label>How many members <input name="count" type="number" min="1" max="1000" value="1"></label></p>',
      ...buttons,
      ACT,
    ];
    sendHtml(response, 200, renderPage('Community', content.join('\n')));
  };
}
