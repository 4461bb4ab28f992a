import { signInWithApple, signInWithGoogle } from '..';

const options = { clientId: 'id', webApplication: 'https://elsewhere.example.com' };

/**
 * Replaces the provider's window. `answer` returns what follows the return address, or closes it.
 */
const openWindow = (answer: (query: URLSearchParams) => string | undefined) => {
  const page = { closed: false, location: { href: 'about:blank' }, close: jest.fn() };
  jest.spyOn(window, 'open').mockImplementation((address) => {
    const query = new URL(String(address)).searchParams;
    const end = answer(query);
    if (end === undefined) page.closed = true;
    else page.location.href = query.get('redirect_uri') + end;
    return page as never;
  });
  return page;
};

afterEach(() => jest.restoreAllMocks());

test('returns the token of the provider’s answer', async () => {
  const page = openWindow((query) => `#access_token=t&state=${query.get('state')}`);
  expect(await signInWithGoogle(options)).toEqual({ access_token: 't' });
  expect(page.close).toHaveBeenCalled();
  const address = new URL(String(jest.mocked(window.open).mock.calls[0]?.[0]));
  expect(address.origin).toBe('https://accounts.google.com');
  expect(address.searchParams.get('redirect_uri')).toBe(`${location.origin}/signed-in.html`);
});

test.each([
  ['closes the window', () => undefined],
  ['refuses', (state: string) => `#error=access_denied&state=${state}`],
  [
    'refuses, and the error follows "?"',
    (state: string) => `?error=access_denied&state=${state}#_=_`,
  ],
])('returns nothing when the user %s', async (_, answer) => {
  openWindow((query) => answer(query.get('state') ?? ''));
  expect(await signInWithGoogle(options)).toBeUndefined();
});

test.each([
  ['to another request', '#access_token=t&state=other'],
  ['without a token', '#error=server_error'],
])('throws for an answer %s', async (_, answer) => {
  openWindow((query) =>
    answer.includes('state') ? answer : `${answer}&state=${query.get('state')}`,
  );
  await expect(signInWithGoogle(options)).rejects.toThrow();
});

test('opens no window for a provider that isn’t set up', async () => {
  openWindow(() => undefined);
  await expect(signInWithApple(options)).rejects.toThrow('not set up');
  expect(window.open).not.toHaveBeenCalled();
});
