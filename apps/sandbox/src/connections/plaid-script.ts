import type { IncomingMessage, ServerResponse } from 'node:http';
import { VISIT_PATH } from './visited-page.ts';

/** The scheme with which Plaid's page sends results to the application. */
export const PLAID_SCHEME = 'plaidlink:';
export const PLAID_SCRIPT_PATH = '/plaid/link-initialize.js';

/** Simulates the script with which browsers show Plaid's page above the application. */
export function sendPlaidScript(_: IncomingMessage, response: ServerResponse) {
  response
    .writeHead(200, { 'cache-control': 'no-cache', 'content-type': 'text/javascript' })
    .end(SCRIPT);
}

const SCRIPT = `window.Plaid = {
  create({ token, onSuccess, onExit }) {
    const cover = document.createElement('div');
    cover.role = 'dialog';
    cover.ariaModal = true;
    cover.ariaLabel = 'Plaid';
    cover.style = 'position: fixed; inset: 0; z-index: 2147483647; display: grid;' +
      'place-items: center; background: rgb(0 0 0 / 0.6)';
    const frame = document.createElement('iframe');
    frame.title = 'Plaid';
    frame.src = '${VISIT_PATH}plaid?' + new URLSearchParams({ token });
    frame.style = 'width: 100%; height: 100%; max-width: 480px; max-height: 812px; border: 0';
    // The theme of the application can differ from that of the browser.
    frame.name = document.documentElement.style.colorScheme;
    frame.onload = () => frame.focus();
    cover.append(frame);

    const hear = ({ data, source }) => {
      if (source !== frame.contentWindow || data?.type !== 'navigate') return;
      const { host, href, protocol, searchParams } = new URL(data.url);
      if (protocol !== '${PLAID_SCHEME}') return source.location.replace(href);
      hide();
      if (host === 'connected') onSuccess(searchParams.get('public_token'), {});
      else onExit(null, {});
    };
    const hide = () => {
      removeEventListener('message', hear);
      cover.remove();
    };
    return {
      open() {
        addEventListener('message', hear);
        document.body.append(cover);
      },
      exit() {
        hide();
        onExit(null, {});
      },
      destroy: hide,
    };
  },
};
`;
