import { ClientAuth } from '@korvane/auth';
import { AGGREGATED, getBaseDashboard, getDashboard } from '@korvane/portfolio';
import { bindShareSheet } from '@korvane/sharing';
import { Logger, sleep } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { openPortfolio } from '../../../components/transactions/testing';
import {
  connectSandbox,
  control,
  Providers,
  Screens,
  signIn,
  store,
} from '../../../testing/application';
import { isLoading, readAmounts, readPage } from '../../../testing/read-page';
import { SharePrompt } from '../sharing-prompt/SharePrompt';
import { SharingCardsPrompt } from '../sharing-prompt/SharingCardsPrompt';
import { useSharingController } from '../sharing-prompt/use-sharing-controller';
import { DETAILS } from '../testing';
import { SharedPortfolioScreen } from './SharedPortfolioScreen';

connectSandbox();
beforeEach(() => void jest.spyOn(Logger, 'error').mockImplementation());
afterEach(() => jest.restoreAllMocks());

const draw = (content: React.ReactNode) => render(content, { wrapper: Providers });

/** The offer to share all portfolios, which appears after another one was added. */
const Offer = () => {
  const { handleShare, shareProcessing } = useSharingController(AGGREGATED);
  return <SharingCardsPrompt onShare={handleShare} pending={shareProcessing} previews={[]} />;
};

const EVERYTHING = { amounts: true, name: true };

/** Shares one portfolio, or all after the offer, and returns the link with its texts. */
const shareWith = async ({ amounts, name }: typeof EVERYTHING, isOffered = false) => {
  const open = jest.fn(async (_: { url: string }) => ({ success: true }));
  const unbind = bindShareSheet(open);
  const one = await openPortfolio();
  const uuid = isOffered ? AGGREGATED : one;
  if (isOffered) await act(() => store.dispatch(getBaseDashboard({ uuid })));
  const { unmount } = draw(isOffered ? <Offer /> : <SharePrompt onShare={jest.fn()} uuid={uuid} />);
  const choose = (text: RegExp) =>
    fireEvent.click(screen.queryByLabelText(text) ?? screen.getByText(text));
  if (amounts) choose(/^(Absolute Values|Share with absolute value)$/);
  if (name) choose(/^Share (with your )?username$/);
  fireEvent.click(screen.getByTestId('DASHBOARD_SHARE_BUTTON'));
  await waitFor(() => expect(open).toHaveBeenCalled());
  unmount();
  unbind();
  const [shared] = open.mock.calls[0] ?? [{ url: '' }];
  return { ...shared, uuid };
};

/** Opens a link as a guest or as another member, and records the responses of the server. */
const visit = async (link: string, member?: string) => {
  act(() => ClientAuth.logout());
  if (member) await signIn(member);
  const answers: string[] = [];
  const ask = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    const response = await ask(...request);
    answers.push(await response.text());
    return response;
  });
  const code = /\/dashboard\/(\w+)/.exec(link)?.[1] ?? link;
  const screens = [{ name: 'S', component: SharedPortfolioScreen, initialParams: { code } }];
  const { unmount } = draw(<Screens screens={screens} />);
  return { answers, code, unmount };
};

const resolveShort = async (url: string) => {
  const response = await fetch(new URL(url).pathname);
  return String(response.headers.get('location'));
};

const readSections = () =>
  screen.getAllByRole('heading', { level: 2 }).map(({ textContent }) => textContent);

// Guests open one portfolio, and members the aggregated one.
test.each(
  ['a guest', 'another member'].flatMap((viewer) => [
    { viewer, amounts: false, name: false },
    { viewer, amounts: false, name: true },
    { viewer, amounts: true, name: false },
    { viewer, amounts: true, name: true },
  ]),
)(
  '$viewer sees and hears only what is shared: amounts $amounts, name $name',
  async ({ viewer, amounts, name }) => {
    const isMember = viewer !== 'a guest';
    const { uuid, ...shared } = await shareWith({ amounts, name }, isMember);
    const own = getDashboard(store.getState(), uuid);
    const link = await resolveShort(shared.url);
    const { answers, code, unmount } = await visit(link, isMember ? 'new@example.com' : undefined);
    const sections = [
      ...(name ? ['Clara Brandt'] : []),
      'Positions',
      ...(amounts ? ['Performance', 'Dividends'] : []),
      'Analytics',
      'Sold positions',
    ];
    await waitFor(() => {
      expect(isLoading()).toBe(false);
      expect(readSections()).toEqual(sections);
    });
    expect(readPage()).toMatch(/Positions.+\d%/);
    expect(/clara/i.test(readPage())).toBe(name);
    expect(readAmounts().length > 0).toBe(amounts);
    if (amounts) expect(getDashboard(store.getState(), code).total / own.total).toBeCloseTo(1, 2);
    unmount();
    expect(getDashboard(store.getState(), code).positions).toEqual([]);

    // These screens open above the portfolio, and show its contents.
    await act(() => store.dispatch(getBaseDashboard({ uuid: code })));
    for (const { component, last } of DETAILS) {
      const screens = [{ name: 'S', component, initialParams: { uuid: code } }];
      const { unmount } = draw(<Screens screens={screens} />);
      await waitFor(() => {
        expect(readPage()).toContain(last);
        expect(isLoading()).toBe(false);
      });
      expect(readPage()).not.toMatch(/clara/i);
      expect(readAmounts().length > 0).toBe(amounts);
      unmount();
    }

    await waitFor(() => expect(answers.join()).toContain('"analyticsEventTrack":true'));
    const told = [link, ...Object.values(shared), ...answers].join();
    expect(/clara|brandt/i.test(told)).toBe(name);
    const units = own.positions.map((position) => position.units);
    // Shorter numbers could be in the response by chance.
    const secrets = [own.capital_invested, own.dividends_received, ...units].filter(
      (secret) => secret !== Number(secret.toPrecision(5)),
    );
    const numbers = new Set(told.match(/\d+\.\d+/g)?.map(Number));
    expect(secrets.length).toBeGreaterThan(2);
    expect(secrets.filter((secret) => numbers.has(secret))).toEqual(amounts ? secrets : []);
  },
);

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
  const { url } = await shareWith(EVERYTHING);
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
