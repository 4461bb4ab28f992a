import type { IncomingMessage, ServerResponse } from 'node:http';
import { readJsonObject } from '../http/body.ts';
import { type Route, sendHtml, sendJson, sendText } from '../http/router.ts';
import { escapeHtml, renderPage } from '../pages/template.ts';
import type { Services } from '../services.ts';
import { MESSENGER_PATH, MESSENGER_SCRIPT, SESSION_COOKIE } from './messenger-script.ts';
import { TEXTS } from './texts.ts';

/** A message that a member has sent to the support. */
interface SupportMessage {
  owner: string;
  text: string;
}

declare module '../state/state.ts' {
  interface State {
    supportMessages: SupportMessage[];
  }
}

const LONGEST_MESSAGE = 2000;

/** Simulates Intercom, with which members chat with the support. */
export function createMessenger({ store }: Services): Route[] {
  return [
    ['GET', `${MESSENGER_PATH}.js`, sendScript],
    ['GET', MESSENGER_PATH, showMessages],
    ['POST', MESSENGER_PATH, takeMessage],
  ];

  function findOwner({ headers }: IncomingMessage): string | undefined {
    const [, id] = headers.cookie?.match(`${SESSION_COOKIE}=(\\d+)`) ?? [];
    return store.state.accounts.find((account) => account.id === id)?.id;
  }

  function showMessages(request: IncomingMessage, response: ServerResponse) {
    const language = new URL(request.url ?? '', 'http://localhost').searchParams.get('language');
    const owner = findOwner(request);
    const messages = store.state.supportMessages.filter((message) => message.owner === owner);
    response.setHeader('cache-control', 'no-store');
    sendHtml(response, 200, renderMessages(messages, language ?? 'en'));
  }

  async function takeMessage(request: IncomingMessage, response: ServerResponse) {
    const owner = findOwner(request);
    const text = String((await readJsonObject(request)).text ?? '').trim();
    if (!owner || !text || text.length > LONGEST_MESSAGE) {
      return sendText(response, 400, 'The sender or the text is missing, or the text is too long.');
    }
    store.change((state) => state.supportMessages.push({ owner, text }));
    sendJson(response, 200, {});
  }
}

function sendScript(_: IncomingMessage, response: ServerResponse) {
  response
    .writeHead(200, { 'cache-control': 'no-cache', 'content-type': 'text/javascript' })
    .end(MESSENGER_SCRIPT);
}

function renderMessages(messages: SupportMessage[], language: string): string {
  const texts = TEXTS[language] ?? TEXTS.en;
  if (!texts) {
    return '';
  }
  const { answer, close, greeting, placeholder, send, title } = texts;
  const own = messages.map(({ text }) => `<article class="own">${escapeHtml(text)}</article>`);
  return renderPage(
    title,
    `<header><h1>${title}</h1><button id="close" aria-label="${close}">✕</button></header>
<main>
<article>${greeting}</article>
${own.join('\n')}
${own.length > 0 ? `<article>${answer}</article>` : ''}
</main>
<form>
<input name="text" aria-label="${placeholder}" placeholder="${placeholder}" maxlength="${LONGEST_MESSAGE}" autocomplete="off" required>
<button>${send}</button>
</form>
${STYLE}<script>${SCRIPT}</script>`,
  );
}

/** The name of the frame can be a theme. */
const SCRIPT = `
if (name === 'dark' || name === 'light') document.documentElement.style.colorScheme = name;
const messages = document.querySelector('main');
messages.scrollTop = messages.scrollHeight;
document.getElementById('close').onclick = () => parent.Intercom('hide');
addEventListener('submit', async (event) => {
  event.preventDefault();
  const { text } = event.target.elements;
  const answer = await fetch('', { method: 'POST', body: JSON.stringify({ text: text.value }) });
  if (answer.ok) location.reload();
});`;

const STYLE = `<style>
body { display: flex; flex-direction: column; box-sizing: border-box; height: 100dvh; padding: 0; }
header, form { display: flex; align-items: center; gap: 8px; padding: 12px 16px; }
header { justify-content: space-between; border-bottom: 1px solid var(--card); }
h1 { margin: 0; font-size: 18px; }
button { width: auto; margin: 0; padding: 12px 16px; }
#close { padding: 8px 14px; background: none; }
main { display: flex; flex: 1; flex-direction: column; gap: 8px; padding: 16px; overflow-y: auto; }
article { width: fit-content; max-width: 80%; margin: 0; padding: 10px 14px; }
.own { align-self: end; }
.own, form button { background: #253bbd; color: white; }
input {
  flex: 1;
  min-width: 0;
  padding: 12px 16px;
  border: 0;
  border-radius: 12px;
  background: var(--card);
  color: var(--text);
  font: inherit;
}
</style>`;
