import { createSupportChat, openPlaid } from '.';

const chat = createSupportChat({ appId: 'id', phoneKey: '', region: '', script: '/messenger.js' });
const { signal } = new AbortController();

/** Waits for the script of this address, and lets the request for it fail or succeed. */
const answerScript = async (address: string, event: 'error' | 'load') => {
  let script: Element | null = null;
  while (!script) {
    await new Promise((resolve) => setTimeout(resolve));
    script = document.querySelector(`script[src="${address}"]`);
  }
  script.dispatchEvent(new Event(event));
};

beforeEach(() => {
  // The package puts its script before the first one.
  document.head.innerHTML = '<script></script>';
});

test.each([
  ['the support chat', '/messenger.js', async () => chat?.open('en', signal)],
  ['Plaid', '/plaid.js', async () => openPlaid?.({ linkToken: 't', script: '/plaid.js', signal })],
])('if the script of %s is blocked, each attempt loads it again', async (_, address, open) => {
  await chat?.logIn({ userId: '1', email: 'one@example.com' });
  for (const _attempt of [1, 2]) {
    const opened = expect(open()).rejects.toThrow('could not be loaded');
    await answerScript(address, 'error');
    await opened;
  }
});
