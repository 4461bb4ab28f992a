import { useAnswerOnFollowRequest, usePendingFollowers } from '@korvane/notifications';
import { GET_PROFILE_DETAILS, type ProfileSearchListType, useProfile } from '@korvane/profile';
import { sleep } from '@korvane/utils';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { FollowButton } from '../../../components/people/FollowButton';
import { initConfirmation } from '../../../components/sheets/init-confirmation';
import { ROUTE } from '../../../navigation/route';
import { navigationRef } from '../../../navigation/service';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  signIn,
} from '../../../testing/application';
import { ProfileRecommendationsScreen } from './ProfileRecommendationsScreen';
import { ProfileSearchScreen } from './ProfileSearchScreen';
import { useProfileRecomendations } from './use-profile-recomendations';

connectSandbox();
initConfirmation();

const { PROFILE, PROFILE_LIST, PROFILE_RECOMMENDATIONS } = ROUTE.SHARED_ROUTES.PROFILE;
const NOTIFICATIONS = ROUTE.SHARED_ROUTES.NOTIFICATIONS.LIST;

type Props = { route: { name: string; params: { username: string } } };

const Person = ({ route }: Props) => {
  const { username } = route.params;
  const { profile } = useProfile({ variables: { username } });
  if (!profile) return null;
  const { user_id, ...listed } = profile;
  // Profiles in lists have no `user_id`.
  const shown = route.name === PROFILE_LIST ? listed : profile;
  return <FollowButton profile={shown} promptTestID="OPTIONS" showMenu />;
};

const show = (username: string, name: string = PROFILE) =>
  render(<Screens screens={[{ name, component: Person, initialParams: { username } }]} />, {
    wrapper: Providers,
  });

const findButton = (name: string) => screen.findByRole('button', { name });

test.each([
  ['demo@example.com', 'amelie.roux', PROFILE, ['Remove', 'Report', 'Block', 'Mute']],
  ['demo@example.com', 'amelie.roux', PROFILE_LIST, ['Remove', 'Block', 'Mute']],
  ['moderator@example.com', 'jonas.keller', PROFILE, ['Report', 'Block', 'Suspend']],
  ['moderator@example.com', 'jonas.keller', PROFILE_LIST, ['Block']],
])('the menu of %s for %s on %s: %j', async (email, username, route, actions) => {
  await signIn(email);
  show(username, route);
  fireEvent.click(await screen.findByTestId('OPTIONS'));
  await waitFor(() => {
    const rows = screen.getAllByTestId(/^FOLLOW_PROMPT_OPTIONS/);
    expect(rows.map((row) => row.textContent?.split(' ')[0])).toEqual(actions);
  });
});

/** The relations between the member and a profile, as the server has them. */
const readRelations = async (username: string) => {
  const options = { fetchPolicy: 'no-cache', variables: { username } } as const;
  const { data } = await queryClient.query(GET_PROFILE_DETAILS, options);
  const { blocked, following, subscribing } = data?.profile ?? {};
  return {
    isBlocked: Boolean(blocked),
    following: following?.status,
    isMuted: following?.send_notification === false,
    isFollower: Boolean(subscribing),
  };
};

const RELATIONS = {
  Follow: {},
  'Follow back': { isFollower: true },
  Following: { following: 'accepted' },
  Pending: { following: 'pending' },
  'Unblock user': { isBlocked: true },
};

test.each<[username: string, shown: (keyof typeof RELATIONS)[]]>([
  ['nele.p', ['Follow', 'Following', 'Follow']],
  ['henrik.lund', ['Pending', 'Follow back', 'Pending']],
  ['brunofalk', ['Unblock user', 'Follow', 'Following']],
])('pressing the button of %s changes the relation: %j', async (username, shown) => {
  await signIn('demo@example.com');
  show(username);
  for (const [index, text] of shown.entries()) {
    await findButton(text);
    const expected = { following: undefined, isBlocked: false, ...RELATIONS[text] };
    await waitFor(async () => expect(await readRelations(username)).toMatchObject(expected));
    if (index < shown.length - 1) fireEvent.click(await findButton(text));
  }
});

test('the menu of a member mutes, removes and blocks them', async () => {
  await signIn('demo@example.com');
  show('amelie.roux');
  const choose = async (action: RegExp, change: object, confirmation?: string) => {
    const before = await readRelations('amelie.roux');
    fireEvent.click(await screen.findByTestId('OPTIONS'));
    fireEvent.click(await screen.findByRole('button', { name: action }));
    if (confirmation) fireEvent.click(await findButton(confirmation));
    await waitFor(async () =>
      expect(await readRelations('amelie.roux')).toEqual({ ...before, ...change }),
    );
    fireEvent.keyDown(window, { key: 'Escape' });
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  };
  await choose(/^Mute/, { isMuted: true });
  await choose(/^Unmute/, { isMuted: false });
  await choose(/^Remove/, { isFollower: false });
  await choose(/^Block/, { isBlocked: true, following: undefined }, 'Block');
});

test('a guest can’t follow, and a refused follow is undone', async () => {
  const { unmount } = show('nele.p');
  fireEvent.click(await findButton('Follow'));
  await act(() => sleep(100));
  expect(screen.queryByRole('button', { name: 'Following' })).toBeNull();
  unmount();

  await signIn('demo@example.com');
  await control('answers', { operation: 'createdFollower', kind: 'delay', ms: 200 });
  await control('answers', { operation: 'createdFollower', kind: 'error', status: 400 });
  show('nele.p');
  fireEvent.click(await findButton('Follow'));
  await findButton('Following');
  fireEvent.click(await findButton('Following'));
  await findButton('Follow');
  fireEvent.click(await findButton('Follow'));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Following' })).toBeNull());
});

test('a dismissed suggestion doesn’t come back with the next page', async () => {
  await signIn('demo@example.com');
  const { result } = renderHook(useProfileRecomendations, { wrapper: Providers });
  const getIds = () => result.current.data.map(({ id }) => id);
  const reachEnd = () =>
    act(async () => {
      await result.current.fetchMoreData();
      await sleep(50);
    });
  await waitFor(() => expect(getIds()).toHaveLength(10));
  for (let known = 0; known < getIds().length; ) {
    known = getIds().length;
    await reachEnd();
  }

  const ids = getIds();
  act(() => result.current.deleteSuggestion(ids.at(-1) ?? 0));
  await reachEnd();
  expect(getIds()).toEqual(ids.slice(0, -1));
});

const openFollowers = async (username: string, type?: ProfileSearchListType) => {
  const { data } = await queryClient.query(GET_PROFILE_DETAILS, { variables: { username } });
  const initialParams = { profileId: String(data?.profile?.id), type };
  const screens = [
    { name: PROFILE_LIST, component: ProfileSearchScreen, initialParams },
    { name: NOTIFICATIONS, component: Requests },
  ];
  render(<Screens screens={screens} />, { wrapper: Providers });
  return () => screen.queryAllByText(/^@/).map((name) => name.textContent);
};

test('a late answer to an earlier search is ignored', async () => {
  await signIn('demo@example.com');
  const read = await openFollowers('clara.brandt');
  await waitFor(() => expect(read().length).toBeGreaterThan(5));
  const field = screen.getByRole('textbox', { name: 'Search' });

  await control('answers', { operation: 'getProfiles', kind: 'delay', ms: 1200 });
  fireEvent.change(field, { target: { value: 'a' } });
  await act(() => sleep(600));
  fireEvent.change(field, { target: { value: 'amelie.roux' } });
  await waitFor(() => expect(read()).toEqual(['@amelie.roux']));
  await act(() => sleep(1000));
  expect(read()).toEqual(['@amelie.roux']);

  fireEvent.change(field, { target: { value: 'nobody at all' } });
  await screen.findByText('"nobody at all"');
  // Screen readers don't hear the number of the former results either.
  expect(screen.queryByText(/^Showing .*nobody at all/)).toBeNull();
});

const Requests = () => {
  const [request] = usePendingFollowers().data;
  const { id = 0, follower } = request ?? {};
  const answer = useAnswerOnFollowRequest(id, follower?.username ?? '');
  return (
    <Text onPress={() => answer('accepted')} role="button">
      Accept {follower?.username}
    </Text>
  );
};

test('an accepted follower joins the others in the list that was opened before', async () => {
  await signIn('private@example.com');
  const read = await openFollowers('henrik.lund');
  await waitFor(() => expect(read().length).toBeGreaterThan(1));
  const others = read();
  act(() => navigationRef.current?.navigate(NOTIFICATIONS));
  fireEvent.click(await findButton('Accept clara.brandt'));
  await waitFor(async () =>
    expect(await readRelations('clara.brandt')).toMatchObject({ isFollower: true }),
  );
  act(() => navigationRef.current?.goBack());
  await waitFor(() => expect(read()).toHaveLength(others.length + 1));
  expect(read()).toEqual(expect.arrayContaining(['@clara.brandt', ...others]));
});

const openSuggestions = async () => {
  const screens = [{ name: PROFILE_RECOMMENDATIONS, component: ProfileRecommendationsScreen }];
  render(<Screens screens={screens} />, { wrapper: Providers });
};

test.each([
  ['getProfiles', () => openFollowers('clara.brandt')],
  ['getFollowSuggestions', openSuggestions],
])(
  'after %s has failed, a list offers a retry instead of appearing empty',
  async (operation, open) => {
    await signIn('demo@example.com');
    await control('answers', { operation, kind: 'error', status: 500 });
    await open();
    fireEvent.click(await findButton('Try again'));
    await waitFor(() => expect(screen.queryAllByText(/^@/).length).toBeGreaterThan(5));
  },
);
