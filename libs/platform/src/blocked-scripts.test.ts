import { createSupportChat, openPlaid } from '.';

const chat = createSupportChat({ appId: 'id', phoneKey: '', region: '', script: '/messenger.js' });
const { signal } = new AbortController();

/** Waits for the script of this address. */
const findScript = async (address: string) => {
  let script: Element | null = null;
  while (!script) {
    await new Promise((resolve) => setTimeout(resolve));
    script = document.querySelector(`script[src="${address}"]`);
  }
  return script;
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
    (await findScript(address)).dispatchEvent(new Event('error'));
    await opened;
  }
});

test('signing out ends the support chat, even while it is loading', async () => {
  await chat?.logIn({ userId: '1', email: 'one@example.com' });
  const opened = chat?.open('en', signal);
  const script = await findScript('/messenger.js');
  await chat?.logOut();
  const messenger = jest.fn();
  window.Intercom = messenger;
  script.dispatchEvent(new Event('load'));
  await opened;
  expect(messenger).not.toHaveBeenCalledWith('show');

  await chat?.logIn({ userId: '2', email: 'two@example.com' });
  chat?.open('en', signal);
  await new Promise((resolve) => setTimeout(resolve));
  const next = expect.objectContaining({ user_id: '2' });
  expect(messenger.mock.calls).toEqual(expect.arrayContaining([['boot', next], ['show']]));
});
