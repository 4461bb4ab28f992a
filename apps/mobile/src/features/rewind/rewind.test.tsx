/*
 * Tests the review screen and its dashboard banners against the sandbox, with the picture requests
 * answered locally. The helpers open a screen or banners once the feature flags have arrived, and
 * the list of requested kinds shows how often pictures were generated. The cases cover failure and
 * retry, a user without data, and the closing of banners across restarts.
 */
import { ClientAuth } from '@korvane/auth';
import {
  FeatureFlagsProvider,
  Logger,
  RuntimeStorageAdapter,
  SessionStorage,
} from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { ROUTE } from '../../navigation/route';
import { getUnleashClient } from '../../store/feature-flags';
import { TEST_IDS } from '../../test-ids';
import {
  connectSandbox,
  control,
  Providers,
  Screens,
  signIn,
  store,
} from '../../testing/application';
import { DashboardRewindBanner } from './banners/DashboardRewindBanner';
import { RewindScreen } from './RewindScreen';

connectSandbox();
afterEach(() => jest.restoreAllMocks());

const PERIOD = { startDate: '2023-01-01', endDate: '2023-12-31' };
const { SHARE } = ROUTE.REWIND;

/** Replaces the pictures, because jsdom can't load those of the sandbox. */
const playPictures = (isThere: (kind: string) => boolean, otherwise = 500) => {
  // Kept before the spy takes its place, so that other requests still reach the sandbox. Calling
  // the global function inside the mock would call the mock again.
  const ask = globalThis.fetch;
  // The caller gets this same array, which keeps growing with later requests.
  const asked: string[] = [];
  URL.createObjectURL = () => 'blob:picture';
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    const { pathname, searchParams } = new URL(String(url), 'http://sandbox');
    if (pathname !== '/rewind-cards-dashboard') return ask(url, options);
    const kind = searchParams.get('kind') ?? '';
    asked.push(kind);
    return { status: isThere(kind) ? 200 : otherwise, blob: async () => new Blob() } as Response;
  });
  return asked;
};

const open = async (children: ReactNode) => {
  const view = render(
    <FeatureFlagsProvider FeatureFlagsSyncComponent={() => null} unleashClient={getUnleashClient()}>
      {children}
    </FeatureFlagsProvider>,
    { wrapper: Providers },
  );
  // The review period comes from a feature flag, so nothing is offered until the flags are there.
  await waitFor(() => expect(getUnleashClient().getAllToggles()).not.toHaveLength(0));
  return view;
};

const openReview = () =>
  open(<Screens screens={[{ name: SHARE, component: RewindScreen, initialParams: PERIOD }]} />);
const seeCards = (count: number) =>
  waitFor(() => expect(screen.queryAllByAltText(/^(My|Me)/)).toHaveLength(count));

test('the pictures are generated once for each user, and again while one of them is missing', async () => {
  // A sandbox started in 2029 has no transactions of 2023.
  await control('reset', { now: '2026-03-04T12:00:00Z' });
  jest.spyOn(Logger, 'error').mockImplementation();
  // Read at each request: 'all' fails every picture, a kind fails just that one, and an empty text
  // fails none.
  let missing = 'all';
  const asked = playPictures((kind) => missing !== 'all' && kind !== missing);
  await signIn('demo@example.com');
  const { unmount } = await openReview();
  await screen.findByText("Rewind couldn't be loaded");

  missing = 'best-asset';
  fireEvent.click(screen.getByText('Try again'));
  // Three of the four pictures are enough to show the review, but the set isn't remembered as
  // complete.
  await seeCards(3);
  unmount();

  missing = '';
  const again = await openReview();
  await seeCards(4);
  // Those who can't see the pictures hear their figures.
  await screen.findByAltText(/^My return, \+\d+\.\d\d%$/);
  await screen.findByAltText(/^My dividends, €\d+\.\d\d$/);
  again.unmount();
  // Four requests each for the failed opening, the retry and the second opening.
  expect(asked).toHaveLength(12);

  const third = await openReview();
  await seeCards(4);
  // The set was complete the last time, so a third opening requests nothing.
  expect(asked).toHaveLength(12);
  third.unmount();

  // Another session token makes the remembered set invalid, which adds four requests to the
  // twelve.
  await act(() => ClientAuth.logout());
  await signIn('moderator@example.com');
  await openReview();
  await waitFor(() => expect(asked).toHaveLength(16));
});

/** Each portfolio's page has a banner. */
const Portfolios = () => (
  <>
    <DashboardRewindBanner />
    <DashboardRewindBanner />
  </>
);

test('a user without data for the year sees a message, and no banner afterwards', async () => {
  // The status 404 stands for missing data, unlike the 500 of the other test, which leads to a
  // retry.
  playPictures(() => false, 404);
  await signIn('new@example.com');
  const { unmount } = await openReview();
  await screen.findByText('There is nothing to review yet');
  expect(screen.queryByText('Try again')).toBeNull();
  unmount();
  await open(<Portfolios />);
  expect(screen.queryByTestId(TEST_IDS.REWIND.BANNER)).toBeNull();
});

test('a closed banner reappears after a restart, and closing it again shows where to find the review', async () => {
  const { BANNER, BANNER_CLOSE_BUTTON } = TEST_IDS.REWIND;
  // The expected hide count and number of sheets after closing a banner for the first and the
  // second time.
  for (const [count, sheets] of [
    [1, 0],
    [2, 1],
  ] as const) {
    // A new, empty session storage imitates the restart. The store isn't replaced, so its hide
    // count goes on from 1 to 2.
    SessionStorage.use(new RuntimeStorageAdapter());
    const { unmount } = await open(<Portfolios />);
    expect(screen.getAllByTestId(BANNER)).toHaveLength(2);
    // Closing one of the two banners has to remove both.
    fireEvent.click(screen.getAllByTestId(BANNER_CLOSE_BUTTON)[0] as Element);
    expect(screen.queryAllByTestId(BANNER)).toHaveLength(0);
    expect(store.getState().tracking.rewindBannerHideCount).toBe(count);
    await waitFor(() => expect(screen.queryAllByText('Go to settings')).toHaveLength(sheets));
    unmount();
  }
  SessionStorage.use(new RuntimeStorageAdapter());
  await open(<Portfolios />);
  // After the second closing, not even a restart brings the banners back.
  expect(screen.queryAllByTestId(BANNER)).toHaveLength(0);
});
