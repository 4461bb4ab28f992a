import type { IncomingMessage, ServerResponse } from 'node:http';
import { sendHtml } from '../http/router.ts';
import { escapeHtml, renderPage } from '../pages/template.ts';
import type { Store } from '../state/store.ts';
import { BINANCE, BINANCE_KEYS, listHoldings } from './exchanges-accounts.ts';
import { WALLETS } from './wallets.ts';

const OUTDATE = `<script>
document.querySelector('button').onclick = () =>
  fetch('/sandbox/connections/outdate', { method: 'POST' }).finally(() => location.reload());
</script>`;

/** A page that lists the accepted inputs of each provider, and the connections. */
export function createConnectionPage(store: Store) {
  return (_: IncomingMessage, response: ServerResponse) => {
    const wallets = WALLETS.map(
      ({ address, holdings, type }) =>
        `<p><code>${address}</code><br><small>${type}: ${listHoldings(holdings)}</small></p>`,
    );
    const connected = store.state.connections.map(({ broker_name, is_outdated, pending }) => {
      const state = is_outdated ? 'must be renewed' : pending > 0 ? 'synchronising' : 'up to date';
      return `<p>${escapeHtml(broker_name)}<br><small>${state}</small></p>`;
    });
    const content = `<h1>Connections</h1>
<h2>Wallets</h2>
<p>Choose a wallet in the import and enter one of these addresses. Any other is unknown.</p>
${wallets.join('\n')}
<h2>Binance</h2>
<p>Key <code>${BINANCE_KEYS.api_key}</code>, secret <code>${BINANCE_KEYS.api_secret}</code>. Any
other is refused.<br><small>${listHoldings(BINANCE.holdings)}</small></p>
<h2>Banks and brokers</h2>
<p>Their sign-in pages list the user names, and what happens with each of them.</p>
<h2>Current connections</h2>
${connected.join('\n') || '<p>Nothing yet.</p>'}
<button type="button">End all consents
<small>Connections to banks and brokers must then be renewed. Those to wallets, Binance and Coinbase have no end.</small></button>
${OUTDATE}`;
    sendHtml(response, 200, renderPage('Connections', content));
  };
}
