import { ClientAuth } from '@korvane/auth';
import { gql } from '@korvane/query';
import { Toast } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { ProfileList } from '../../components/people/ProfileList';
import { ROUTE } from '../../navigation/route';
import { goBack } from '../../navigation/service';
import { setProgressCreationState } from '../../store/helpers-slice';
import { setFeedFilter } from '../../store/settings-slice';
import { TEST_IDS } from '../../test-ids';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  signIn,
  store,
} from '../../testing/application';
import { useProfileRecomendations } from '../profile/people/use-profile-recomendations';
import { FeedScreen } from './FeedScreen';

const SECOND = 1000;

connectSandbox();
afterEach(() => act(() => void store.dispatch(setFeedFilter(undefined))));

const start = () =>
  render(<Screens screens={[{ name: ROUTE.MAIN.HOME.FEED, component: FeedScreen }]} />, {
    wrapper: Providers,
  });
const findPosts = () => screen.findAllByTestId('postItem');
const getSelected = () =>
  screen.getAllByRole('tab').find((tab) => tab.getAttribute('aria-selected') === 'true');

const leaveFor = (milliseconds: number) => {
  let visibility: DocumentVisibilityState = 'hidden';
  const state = jest.spyOn(document, 'visibilityState', 'get').mockImplementation(() => visibility);
  const clock = jest.spyOn(Date, 'now');
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  const back = Date.now() + milliseconds;
  clock.mockImplementation(() => back);
  visibility = 'visible';
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  clock.mockRestore();
  state.mockRestore();
};

test('a guest can read the feed, also if it has failed until they return', async () => {
  await control('answers', { operation: 'getActivityFeed', kind: 'error', status: 500, times: 2 });
  start();
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull());
  await screen.findByRole('button', { name: 'Try again' });
  leaveFor(SECOND);
  expect((await findPosts()).length).toBeGreaterThan(1);
  expect(screen.getAllByRole('tab').map((tab) => tab.textContent)).toEqual(['Trending', 'Recent']);
});

test('after a pause of minutes, the list stays in place, and a button loads the new posts', async () => {
  store.dispatch(setFeedFilter('recent'));
  start();
  const [first] = await findPosts();
  await control('posts', { count: 3 });
  leaveFor(299 * SECOND);
  leaveFor(301 * SECOND);
  const pill = await screen.findByRole('button', { name: 'Show 3 more posts' });
  expect(screen.getAllByTestId('postItem')[0]).toBe(first);
  const error = jest.spyOn(Toast, 'error').mockImplementation();
  await control('answers', { operation: 'getActivityFeed', kind: 'error', status: 500 });
  fireEvent.click(pill);
  await waitFor(() => expect(error).toHaveBeenCalled());
  fireEvent.click(await screen.findByRole('button', { name: 'Show 3 more posts' }));
  await waitFor(() => expect(screen.getAllByTestId('postItem')[0]).not.toBe(first));
  expect(screen.queryByRole('button', { name: /more post/ })).toBeNull();
});

test('the last selected tab opens again, until the member signs out', async () => {
  await signIn('demo@example.com');
  const { unmount } = start();
  const getButton = () => screen.queryByRole('button', { name: 'Create post' });
  expect(getButton()).not.toBeNull();
  fireEvent.click(await screen.findByTestId(TEST_IDS.ACTIVITY_TABS.BOOKMARK));
  expect(getButton()).toBeNull();
  // A post that is being sent appears in another tab.
  const setProgress = (progress: number) =>
    act(() => void store.dispatch(setProgressCreationState({ progress })));
  setProgress(50);
  expect(getButton()).not.toBeNull();
  setProgress(0);
  unmount();
  start();
  expect(getSelected()).toBe(screen.getByTestId(TEST_IDS.ACTIVITY_TABS.BOOKMARK));
  act(() => ClientAuth.logout());
  await waitFor(() => expect(getSelected()?.textContent).toBe('Trending'));
});

const People = () => <ProfileList data={useProfileRecomendations().data} />;
const mark = (field: string, code: string) =>
  act(() => queryClient.mutate(gql(`mutation { ${field}(code: "${code}") }`)));
const getFirst = () =>
  screen.getByRole('tabpanel').querySelector('[data-testid=postItem]')?.textContent;

test('a tab loads again after the member has changed follows or bookmarks elsewhere', async () => {
  await signIn('new@example.com');
  const screens = [
    { name: ROUTE.MAIN.HOME.FEED, component: FeedScreen },
    {
      name: ROUTE.SHARED_ROUTES.PROFILE.PROFILE_RECOMMENDATIONS,
      component: People,
    },
  ];
  render(<Screens screens={screens} />, { wrapper: Providers });
  const { BOOKMARK, FOLLOWING, TRENDING } = TEST_IDS.ACTIVITY_TABS;
  const open = async (tab: string) => fireEvent.click(await screen.findByTestId(tab));
  await open(FOLLOWING);
  fireEvent.click(await screen.findByRole('button', { name: 'Discover people' }));
  const [follow] = await screen.findAllByTestId(TEST_IDS.INVESTORS_SCREEN.FOLLOW_BUTTON);
  fireEvent.click(follow as HTMLElement);
  act(() => goBack());
  await waitFor(() => expect(getFirst()).toBeTruthy());

  await open(BOOKMARK);
  await waitFor(() => expect(getFirst()).toBeTruthy());
  const before = getFirst();
  await open(TRENDING);
  const [code = ''] = JSON.parse(await (await control('posts', { count: 1 })).text()).codes;
  await mark('bookmarkActivity', code);
  await open(BOOKMARK);
  await waitFor(() => expect(getFirst()).not.toBe(before));
  await mark('deleteBookmarkActivity', code);
  await waitFor(() => expect(getFirst()).toBe(before));
});
