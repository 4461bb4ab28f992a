import { ClientAuth } from '@korvane/auth';
import { getBaseDashboard, getDashboard } from '@korvane/portfolio';
import { bindShareSheet } from '@korvane/sharing';
import { Logger, sleep } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { openPortfolio } from '../../../components/transactions/testing';
import { connectSandbox, control, Providers, Screens, store } from '../../../testing/application';
import { SharePrompt } from '../sharing-prompt/SharePrompt';
import { SharedPortfolioScreen } from './SharedPortfolioScreen';

connectSandbox();
beforeEach(() => void jest.spyOn(Logger, 'error').mockImplementation());
afterEach(() => jest.restoreAllMocks());

const draw = (content: React.ReactNode) => render(content, { wrapper: Providers });

const EVERYTHING = ['DAHSBOARD_SHOW_ABSOLUTE_CHECKBOX', 'DASHBOARD_SHARE_USERNAME_CHECKBOX'];

/** Shares a portfolio as its owner, and returns the link. */
const shareWith = async (...choices: string[]) => {
  const open = jest.fn(async (_: { url: string }) => ({ success: true }));
  const unbind = bindShareSheet(open);
  const uuid = await openPortfolio();
  const { unmount } = draw(<SharePrompt onShare={jest.fn()} uuid={uuid} />);
  for (const choice of choices) fireEvent.click(screen.getByTestId(choice));
  fireEvent.click(screen.getByTestId('DASHBOARD_SHARE_BUTTON'));
  await waitFor(() => expect(open).toHaveBeenCalled());
  unmount();
  unbind();
  const [{ url }] = open.mock.calls[0] ?? [{ url: '' }];
  return { url, uuid };
};

/** Opens a link as a guest, and records the responses of the server. */
const visit = async (link: string) => {
  act(() => ClientAuth.logout());
  const answers: string[] = [];
  const ask = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    const response = await ask(...request);
    answers.push(await response.text());
    return response;
  });
  const code = /\/dashboard\/(\w+)/.exec(link)?.[1] ?? link;
  const screens = [{ name: 'S', component: SharedPortfolioScreen, initialParams: { code } }];
  draw(<Screens screens={screens} />);
  return { answers, code };
};

const resolveShort = async (url: string) => {
  const response = await fetch(new URL(url).pathname);
  return String(response.headers.get('location'));
};

test("a shared link shows the portfolio's returns, but by default neither amounts nor the owner's name", async () => {
  // The default settings.
  const { url, uuid } = await shareWith();
  const own = getDashboard(store.getState(), uuid);
  const { answers } = await visit(await resolveShort(url));
  await screen.findByText('Investing since');
  await screen.findByTestId('PORTFOLIO_SCREEN_POSITIONS');
  expect(screen.getByText('Received Dividends').parentElement?.textContent).toBe(
    'Received Dividends',
  );
  const seen = document.body.textContent;
  expect(seen).toContain('Apple');
  expect(seen).toMatch(/\d %|\d%/);
  expect(seen).not.toMatch(/[€$]|Clara|clara/);

  const told = answers.join();
  expect(told).toContain('Apple');
  expect(told).not.toMatch(/clara|brandt/i);
  const amounts = [own.capital_invested, own.dividends_received, own.total];
  const units = own.positions.map((position) => position.units);
  // Integers could be in the response by chance.
  const secrets = [...amounts, ...units].filter((secret) => !Number.isInteger(secret));
  const numbers = new Set(told.match(/\d+\.\d+/g)?.map(Number));
  expect(secrets.length).toBeGreaterThan(5);
  expect(secrets.filter((secret) => numbers.has(secret))).toEqual([]);
});

test('with all options chosen, the shared portfolio shows amounts and name, and the view is counted', async () => {
  const { url, uuid } = await shareWith(...EVERYTHING);
  const { answers, code } = await visit(await resolveShort(url));
  expect(await screen.findByText('Clara Brandt')).toBeTruthy();
  const { total } = getDashboard(store.getState(), uuid);
  expect(getDashboard(store.getState(), code).total / total).toBeCloseTo(1, 2);
  expect(screen.queryByTestId('TRANSACTIONS_SECTION')).toBeNull();
  await waitFor(() => expect(answers.join()).toContain('"analyticsEventTrack":true'));
});

test('if the user shares twice, only the later settings are used', async () => {
  const open = jest.fn(async (_: { url: string }) => ({ success: true }));
  const unbind = bindShareSheet(open);
  const uuid = await openPortfolio();
  draw(<SharePrompt onShare={jest.fn()} uuid={uuid} />);
  await control('answers', { operation: 'shareDashboard', kind: 'delay', ms: 300, times: 1 });
  const share = () => fireEvent.click(screen.getByTestId('DASHBOARD_SHARE_BUTTON'));
  fireEvent.click(screen.getByTestId('DAHSBOARD_SHOW_ABSOLUTE_CHECKBOX'));
  share();
  fireEvent.click(screen.getByTestId('DAHSBOARD_SHOW_RELATIVE_CHECKBOX'));
  share();
  await waitFor(() => expect(open).toHaveBeenCalled());
  await sleep(500);
  expect(open).toHaveBeenCalledTimes(1);
  unbind();

  const code = /\/dashboard\/(\w+)/.exec(
    await resolveShort(open.mock.calls[0]?.[0].url ?? ''),
  )?.[1];
  await act(() => store.dispatch(getBaseDashboard({ uuid: code ?? '' })));
  expect(getDashboard(store.getState(), code ?? '').is_covered).toBe(true);
});

test("the user's own portfolio is not shown as a shared one", async () => {
  await openPortfolio();
  const screens = [
    { name: 'S', component: SharedPortfolioScreen, initialParams: { code: 'aggregated' } },
  ];
  draw(<Screens screens={screens} />);
  expect(await screen.findByTestId('NOT_FOUND_SCREEN')).toBeTruthy();
});

test('an unknown code shows "not found" without a retry button', async () => {
  await visit('abcdefghij');
  expect(await screen.findByTestId('NOT_FOUND_SCREEN')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});

test('a portfolio that is no longer shared shows "not found", but stays visible while offline', async () => {
  const { url } = await shareWith(...EVERYTHING);
  const { code } = await visit(await resolveShort(url));
  await screen.findByText('Clara Brandt');
  const reload = () => act(() => store.dispatch(getBaseDashboard({ uuid: code })));

  await control('answers', { operation: 'getSharedDashboard', kind: 'network', times: 1 });
  await reload();
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('Clara Brandt')).toBeTruthy();

  const setOnline = (isOnline: boolean) => {
    jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
    act(() => void dispatchEvent(new Event(isOnline ? 'online' : 'offline')));
  };
  setOnline(false);
  await control('answers', { operation: 'getSharedDashboard', kind: 'network', times: 1 });
  await reload();
  expect(screen.getByText('Clara Brandt')).toBeTruthy();
  setOnline(true);
  expect(screen.getByText('Clara Brandt')).toBeTruthy();
});
