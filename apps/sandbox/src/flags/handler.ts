import type { IncomingMessage, ServerResponse } from 'node:http';
import { sendHtml, sendJson } from '../http/router.ts';
import { escapeHtml, renderPage } from '../pages/template.ts';
import type { Store } from '../state/store.ts';
import type { Flag } from './flag.ts';

/** Answers as the proxy of the flag service does. All users have the same flags. */
export function createFlagHandler(store: Store) {
  return ({ headers }: IncomingMessage, response: ServerResponse) => {
    if (!headers.authorization) {
      return sendJson(response, 401, { message: 'A key is needed.' });
    }
    const toggles = store.state.flags.filter(({ enabled }) => enabled).map(toToggle);
    sendJson(response, 200, { toggles });
  };
}

function toToggle({ enabled, name, payload }: Flag) {
  if (payload === null) {
    return { enabled, name, variant: { enabled: false, name: 'disabled' } };
  }
  const isText = typeof payload === 'string';
  const value = isText ? payload : JSON.stringify(payload);
  const variant = { enabled, name, payload: { type: isText ? 'string' : 'json', value } };
  return { enabled, name, variant };
}

const SWITCH = `<script>
document.addEventListener('change', ({ target }) =>
  fetch('/sandbox/flags', {
    method: 'POST',
    body: JSON.stringify({ name: target.name, enabled: target.checked }),
  }).then(({ ok }) => ok || location.reload(), () => location.reload()));
</script>`;

/** A page with a switch for each flag. */
export function createFlagPage(store: Store) {
  return (_: IncomingMessage, response: ServerResponse) => {
    const rows = store.state.flags.map(({ enabled, name, payload }) => {
      const key = escapeHtml(name);
      const state = enabled ? ' checked' : '';
      const extra = payload === null ? '' : ` <code>${escapeHtml(JSON.stringify(payload))}</code>`;
      return `<p><label><input type="checkbox" name="${key}"${state}> ${key}</label>${extra}</p>`;
    });
    const explanation = 'The application requests these flags when it starts, and then every hour.';
    const content = [`<h1>Features</h1><p>${explanation}</p>`, ...rows, SWITCH].join('\n');
    sendHtml(response, 200, renderPage('Features', content));
  };
}
