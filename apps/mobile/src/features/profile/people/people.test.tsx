import { GET_PROFILE_DETAILS, type ProfileSearchListType, useProfile } from '@korvane/profile';
import { sleep } from '@korvane/utils';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { FollowButton } from '../../../components/people/FollowButton';
import { ROUTE } from '../../../navigation/route';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  signIn,
} from '../../../testing/application';
import { ProfileSearchScreen } from './ProfileSearchScreen';
import { useProfileRecomendations } from './use-profile-recomendations';

connectSandbox();

const { PROFILE, PROFILE_LIST } = ROUTE.SHARED_ROUTES.PROFILE;

type Props = { route: { params: { username: string } } };

const Person = ({ route: { params } }: Props) => {
  const { username } = params;
  const { profile } = useProfile({ variables: { username } });
  return profile && <FollowButton profile={profile} promptTestID="OPTIONS" showMenu />;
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
])('the menu of %s for %s on %s: %j', async (email, username, route, actions) => {
  await signIn(email);
  show(username, route);
  fireEvent.click(await screen.findByTestId('OPTIONS'));
  await waitFor(() => {
    const rows = screen.getAllByTestId(/^FOLLOW_PROMPT_OPTIONS/);
    expect(rows.map((row) => row.textContent?.split(' ')[0])).toEqual(actions);
  });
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
  render(
    <Screens screens={[{ name: PROFILE_LIST, component: ProfileSearchScreen, initialParams }]} />,
    { wrapper: Providers },
  );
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
});

test('a list that couldn’t be loaded offers a retry instead of appearing empty', async () => {
  await signIn('demo@example.com');
  await control('answers', { operation: 'getProfiles', kind: 'error', status: 500 });
  const read = await openFollowers('clara.brandt');
  fireEvent.click(await findButton('Try again'));
  await waitFor(() => expect(read().length).toBeGreaterThan(5));
});
