import { signInWithApple, signInWithGoogle } from '..';

const options = { clientId: 'id', webApplication: 'https://elsewhere.example.com' };

/** Plays the window in which people sign in; each answer is where it ends up. */
const openWindow = (answer: (question: URLSearchParams) => string | undefined) => {
  const page = { closed: false, location: { href: 'about:blank' }, close: jest.fn() };
  jest.spyOn(window, 'open').mockImplementation((address) => {
    const question = new URL(String(address)).searchParams;
    const end = answer(question);
    if (end === undefined) page.closed = true;
    else page.location.href = question.get('redirect_uri') + end;
    return page as never;
  });
  return page;
};

afterEach(() => jest.restoreAllMocks());

test('the provider’s answer to this very question is a token', async () => {
  const page = openWindow((question) => `#access_token=t&state=${question.get('state')}`);
  expect(await signInWithGoogle(options)).toEqual({ access_token: 't' });
  expect(page.close).toHaveBeenCalled();
  const address = new URL(String(jest.mocked(window.open).mock.calls[0]?.[0]));
  expect(address.origin).toBe('https://accounts.google.com');
  expect(address.searchParams.get('redirect_uri')).toBe(`${location.origin}/signed-in.html`);
});

test.each([
  ['closes the window', () => undefined],
  ['refuses', (state: string) => `#error=access_denied&state=${state}`],
  ['refuses in the other notation', (state: string) => `?error=access_denied&state=${state}#_=_`],
])('nothing happens when somebody %s', async (_, answer) => {
  openWindow((question) => answer(question.get('state') ?? ''));
  expect(await signInWithGoogle(options)).toBeUndefined();
});

test.each([
  ['an answer to somebody else’s question', '#access_token=t&state=other'],
  ['an answer without a token', '#error=server_error'],
])('%s signs nobody in', async (_, answer) => {
  openWindow((question) =>
    answer.includes('state') ? answer : `${answer}&state=${question.get('state')}`,
  );
  await expect(signInWithGoogle(options)).rejects.toThrow();
});

test('a provider that is off opens no window', async () => {
  openWindow(() => undefined);
  await expect(signInWithApple(options)).rejects.toThrow('not set up');
  expect(window.open).not.toHaveBeenCalled();
});
