import { isActivityAnAdCampaign } from '@korvane/activities';
import { AdBannerPage } from '@korvane/gql';
import { askSandbox } from '@korvane/testing/sandbox';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { useFeedPostQuery } from '../../features/feed/use-feed-post-query';
import { DashboardBanner } from '../../features/portfolio/page/DashboardBanner';
import { UserAnalytic } from '../../hooks/use-create-event';
import { connectSandbox, control, Providers, Screens, signIn } from '../../testing/application';
import { ActivityTab } from '../post-list/activity-tab';
import { adSession } from './ad-trackers';
import { SingleSlotAdService } from './banner/single-slot-ad-service';

connectSandbox();

/** Simulates whether the banner is visible, because the test environment has no layout. */
let look: (isIntersecting: boolean) => void = () => {};
globalThis.IntersectionObserver = class {
  constructor(callback: (entries: { isIntersecting: boolean }[]) => void) {
    look = (isIntersecting) => callback([{ isIntersecting }]);
  }
  observe() {}
  disconnect() {
    look = () => {};
  }
} as never;

type Told = { name: string; told: { page?: string } };

const readEvents = async (name: string): Promise<Told[]> => {
  const events: Told[] = JSON.parse(await (await askSandbox('/sandbox/event-log')).text());
  return events.filter((event) => event.name === name && event.told.page === 'DASHBOARD');
};

const FeedPage = ({ children }: { children: ReactNode }) => (
  <Providers>
    <NavigationContainer>{children}</NavigationContainer>
  </Providers>
);

const showFeed = () =>
  renderHook(() => useFeedPostQuery({ type: ActivityTab.RECENT, active: true }), {
    wrapper: FeedPage,
  });

const loadAll = async ({ result }: ReturnType<typeof showFeed>) => {
  await waitFor(() => expect(result.current.loading).toBe(false));
  for (let length = 0; length !== result.current.data?.length; ) {
    length = result.current.data?.length ?? 0;
    await act(() => result.current.fetchMore());
    await waitFor(() => expect(result.current.isFetchMore).toBe(false));
  }
  return result.current.data ?? [];
};

test('advertisements have fixed positions in the feed and replace no posts', async () => {
  await signIn('new@example.com');
  const { codes } = JSON.parse(await (await control('posts', { count: 35 })).text());
  const list = await loadAll(showFeed());
  const places = list.flatMap((one, index) => (isActivityAnAdCampaign(one) ? index + 1 : []));
  expect(places.slice(0, 6)).toEqual([2, 7, 14, 21, 28, 35]);
  const shown = list.map(({ code }) => code);
  expect(new Set(shown).size).toBe(shown.length);
  expect(codes.filter((code: string) => !shown.includes(code))).toEqual([]);
});

test.each([
  ['fail', null],
  ['are none', { count: 1, results: [null] }],
])('if the advertisements %s, all posts are shown', async (_, ads) => {
  await signIn('new@example.com');
  const { codes } = JSON.parse(await (await control('posts', { count: 35 })).text());
  globalThis.fetch = (async (address: string, request: RequestInit) => {
    const answer = await askSandbox(address, request);
    const { data, ...rest } = JSON.parse(await answer.text());
    const errors = data?.ads && !ads && [{ message: 'No advertisements today', path: ['ads'] }];
    const text = JSON.stringify({
      ...rest,
      ...(errors && { errors }),
      data: { ...data, ...(data?.ads && { ads: ads && { ...data.ads, ...ads } }) },
    });
    return { ...answer, text: async () => text };
  }) as never;
  const list = await loadAll(showFeed());
  globalThis.fetch = askSandbox as never;
  expect(
    list
      .slice(0, 35)
      .map(({ code }) => code)
      .toSorted(),
  ).toEqual(codes.toSorted());
});

const Portfolio = () => <DashboardBanner active />;

test('a banner counts once it was visible, opens its link and can be hidden', async () => {
  await signIn('demo@example.com');
  adSession.new();
  render(<Screens screens={[{ name: 'PORTFOLIO', component: Portfolio }]} />, {
    wrapper: Providers,
  });
  await screen.findByText('Promoted');
  act(() => look(true));
  act(() => look(false));
  await new Promise((resolve) => setTimeout(resolve, 1100));
  expect(await readEvents('activity_visited')).toEqual([]);
  act(() => look(true));
  await waitFor(async () => expect(await readEvents('activity_visited')).toHaveLength(1));

  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  fireEvent.click(screen.getByTestId('BANNER_AD'));
  await waitFor(() => expect(open.mock.calls[0]?.[0]).toMatch(/\/advertisers\/\d$/));
  await waitFor(async () => expect(await readEvents('ad_clicked')).toHaveLength(1));
  fireEvent.click(screen.getByTestId('BANNER_AD_OPTIONS'));
  fireEvent.click(await screen.findByTestId('BANNER_AD_HIDE_BUTTON'));
  await waitFor(() => expect(screen.queryByText('Promoted')).toBeNull());
});

test('each page gets its own advertisement, and one on two pages counts once', async () => {
  await signIn('demo@example.com');
  const slot = new SingleSlotAdService();
  const getRequest = (instrument_symbol: string) => ({
    page: AdBannerPage.INSTRUMENT,
    session: 'noon',
    instrument_symbol,
  });
  const other = getRequest('B');
  const first = await slot.getNextAd(getRequest('A'));
  const [shown, shared] = await Promise.all([slot.getNextAd(other), slot.getNextAd(other)]);
  expect(shown).toBe(shared);
  expect(shown?.uniqId).not.toBe(first?.uniqId);

  const view = () =>
    shown && slot.markViewed(shown, { event_name: UserAnalytic.ACTIVITY_VISITED }, {}, other);
  await view();
  const next = await slot.getNextAd(other);
  expect(next?.uniqId).not.toBe(shown?.uniqId);
  await view();
  expect(await slot.getNextAd(other)).toBe(next);
});
