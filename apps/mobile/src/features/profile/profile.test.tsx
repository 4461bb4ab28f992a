import { ClientAuth } from '@korvane/auth';
import { ADD_WATCHLIST_ITEM_MUTATION } from '@korvane/markets';
import { CREATE_TRANSACTION, refreshPortfolios } from '@korvane/portfolio';
import { GET_PROFILE_DETAILS, UPDATE_PROFILE } from '@korvane/profile';
import { useUploadProfileAvatar, useUploadProfileBackground } from '@korvane/profile/editing';
import { gql } from '@korvane/query';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { initConfirmation } from '../../components/sheets/init-confirmation';
import { findKeptEdit } from '../../hooks/use-kept-edit';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import { navigate, navigationRef } from '../../navigation/service';
import {
  connectSandbox,
  control,
  getToken,
  Providers,
  queryClient,
  Screens,
  signIn,
  store,
} from '../../testing/application';
import { answerBack } from '../../utils/back-handlers';
import { GRAPHQL_URL } from '../../utils/config';
import { ProfileEditScreen } from './edit/ProfileEditScreen';
import { MyProfileScreen } from './MyProfileScreen';
import { ModerateImages } from './moderation/ModerateImages';
import { ProfileScreen } from './ProfileScreen';

connectSandbox();
initConfirmation();
afterEach(() => jest.restoreAllMocks());

const { MY_PROFILE_EDIT, PROFILE } = ROUTE.SHARED_ROUTES.PROFILE;
const { MY_PROFILE } = ROUTE.MAIN.MY_PROFILE;

const open = (username: string) => {
  const screens = [{ name: PROFILE, component: ProfileScreen, initialParams: { username } }];
  return render(<Screens screens={screens} />, { wrapper: Providers });
};

/** Clicks the tab until it is selected, because a click during the first rendering may be lost. */
const expectTab = (tab: string, text: string | RegExp) =>
  waitFor(() => {
    const button = screen.getByTestId(`PROFILE_SCREEN_${tab}_TAB`);
    if (button.getAttribute('aria-selected') !== 'true') fireEvent.click(button);
    expect(screen.getByRole('tabpanel').textContent).toMatch(text);
  });

/** Accepts the demo account's request to follow the private account. */
const acceptDemo = async () => {
  const headers = { Authorization: `Token ${await getToken('private@example.com')}` };
  const { data } = await queryClient.query<{ profile: { subscribing: { id: number } } }, object>(
    gql`
      query getAsked {
        profile: getProfile(username: "clara.brandt") {
          subscribing {
            id
          }
        }
      }
    `,
    { context: { headers }, fetchPolicy: 'no-cache' },
  );
  await queryClient.mutate(
    gql`
      mutation accept($id: Int!) {
        updatePendingFollower(id: $id, payload: { status: "accepted" }) {
          id
        }
      }
    `,
    { context: { headers }, variables: { id: data?.profile.subscribing.id } },
  );
};

/** The parts of a page beside the name and the tabs, by their test IDs. */
const BLOCKS = {
  edit: 'PROFILE_SCREEN_EDIT_PROFILE_BUTTON',
  settings: 'PROFILE_SCREEN_APP_SETTINGS_BUTTON',
  counts: 'PROFILE_SCREEN_COUNTS',
  steps: 'PROFILE_SCREEN_GETTING_STARTED_COUNTER',
  follow: 'PROFILE_SCREEN_FOLLOW_BUTTON',
  text: 'PROFILE_SCREEN_DESCRIPTION',
};

const CLOSED = [
  'Follow this profile to see its portfolio.',
  'Follow this profile to see its watchlist.',
];
const UNBLOCK = 'Unblock it to see its portfolio and watchlist.';

test.each<[string, string | undefined, string, string, string, (string | RegExp)[]]>([
  ['own', 'demo', 'clara.brandt', 'edit counts steps text', '', [/Apple.*%/, /NVIDIA/]],
  ['followed', 'demo', 'amelie.roux', 'counts follow text', 'Following', [/%/, /€/]],
  ['public', 'new', 'gretaspart', 'counts follow text', 'Follow', [/%/, /€/]],
  ['private', 'new', 'henrik.lund', 'follow', 'Follow', CLOSED],
  ['pending', 'demo', 'henrik.lund', 'follow', 'Pending', CLOSED],
  ['accepted', 'demo', 'henrik.lund', 'counts follow', 'Following', [/%/, /Allianz/]],
  ['blocked', 'demo', 'brunofalk', 'follow', 'Unblock user', [UNBLOCK, UNBLOCK]],
  ['blocking', 'blocked', 'clara.brandt', 'counts follow text', 'Follow', [/Apple.*%/, /NVIDIA/]],
  ['private to a moderator', 'moderator', 'henrik.lund', 'follow', 'Follow back', CLOSED],
  ['public to a guest', undefined, 'clara.brandt', 'counts follow text', 'Follow', [/Apple/, /€/]],
  ['private to a guest', undefined, 'henrik.lund', 'follow', 'Follow', CLOSED],
])('%s: shows what the viewer may see', async (relation, viewer, username, blocks, label, tabs) => {
  if (relation === 'accepted') await acceptDemo();
  if (viewer) await signIn(`${viewer}@example.com`);
  const ask = jest.spyOn(globalThis, 'fetch');
  open(username);
  await screen.findByTestId('USER_PROFILE_SCREEN');
  await waitFor(() => {
    const shown = Object.entries(BLOCKS).filter(
      ([, testID]) => screen.queryAllByTestId(testID).length,
    );
    expect(shown.map(([name]) => name).filter((name) => name !== 'settings')).toEqual(
      blocks.split(' '),
    );
  });
  if (relation === 'blocked') await expectTab('ACTIVITY', 'You blocked this profile');
  const button = screen.queryByTestId(BLOCKS.follow);
  expect(button?.textContent ?? '').toBe(label);

  await expectTab('PORTFOLIO', tabs[0] ?? '');
  await expectTab('WATCHLIST', tabs[1] ?? '');
  const isClosed = typeof tabs[0] === 'string';
  const asked = ask.mock.calls.some(([, request]) =>
    /getProfile(Dashboard|Watchlist)/.test(String(request?.body)),
  );
  expect(asked).toBe(!isClosed);
});

test('a profile that couldn’t be loaded isn’t reported as missing', async () => {
  // Several times, because a late request of the test before may take one of the answers.
  await control('answers', { operation: 'getProfileDetails', kind: 'network', times: 9 });
  open('amelie.roux');
  const button = await screen.findByRole('button', { name: 'Try again' });
  await control('reset');
  fireEvent.click(button);
  await screen.findByText('Amélie Roux');
});

test('a profile that becomes private while it is open says so after a request to follow it', async () => {
  await signIn('new@example.com');
  open('clara.brandt');
  await expectTab('PORTFOLIO', /%/);
  const Authorization = `Token ${await getToken('demo@example.com')}`;
  const query =
    'mutation { updateProfile(username: "clara.brandt", payload: { is_public: false }) { id } }';
  // Not through the application's client, which would send the reader's token.
  await fetch(GRAPHQL_URL, {
    method: 'POST',
    headers: { Authorization, 'Content-Type': 'application/json' },
    body: JSON.stringify({ query }),
  });
  fireEvent.click(screen.getByTestId(BLOCKS.follow));
  await expectTab('PORTFOLIO', CLOSED[0] ?? '');
  await expectTab('WATCHLIST', CLOSED[1] ?? '');
});

test('a profile says that it has no posts after the last one was deleted', async () => {
  await signIn('new@example.com');
  open('jonas.keller');
  await screen.findAllByTestId('postItem');
  const { data } = await queryClient.query<{ posts: { results: { code: string }[] } }, object>(
    gql`{ posts: getActivities(profile: "jonas.keller") { results { code } } }`,
    { fetchPolicy: 'no-cache' },
  );
  const remove = gql`mutation ($code: String!) { deleteActivity(code: $code) }`;
  for (const { code } of data?.posts.results ?? []) {
    await act(() => queryClient.mutate(remove, { variables: { code } }));
  }
  await expectTab('ACTIVITY', 'No activities yet');
});

test('a followed member is only unfollowed after a question', async () => {
  await signIn('demo@example.com');
  open('amelie.roux');
  const button = await screen.findByTestId(BLOCKS.follow);
  await waitFor(() => expect(button.textContent).toBe('Following'));
  fireEvent.click(button);
  const yes = await screen.findByText('Yes');
  expect(button.textContent).toBe('Following');
  fireEvent.click(yes);
  await waitFor(() => expect(button.textContent).toBe('Follow back'));
});

const type = (field: string, text: string) =>
  fireEvent.change(screen.getByTestId(field), { target: { value: text } });

test('a new username is shown everywhere at once, and the old one is not found', async () => {
  await signIn('demo@example.com');
  const screens = [
    { name: MY_PROFILE, component: MyProfileScreen },
    { name: MY_PROFILE_EDIT, component: ProfileEditScreen },
    { name: PROFILE, component: ProfileScreen },
  ];
  render(<Screens screens={screens} />, { wrapper: Providers });
  await screen.findByTestId('POST_PINNED_ITEM');

  act(() => navigate(MY_PROFILE_EDIT));
  type('FULL_NAME_INPUT', '  Clara   Sophie Brandt ');
  type('USERNAME_INPUT', 'clara');
  await waitFor(() => expect(screen.getByTestId('USERNAME_INPUT_SAVE')).toBeTruthy());
  // One button saves all that was changed.
  fireEvent.click(screen.getByTestId('FULL_NAME_INPUT_SAVE'));
  await waitFor(() => expect(screen.queryByTestId('USERNAME_INPUT_SAVE')).toBeNull());

  act(() => navigate(MY_PROFILE));
  await waitFor(() =>
    expect(screen.getByTestId('PROFILE_SCREEN_USER_NAME').textContent).toBe('@clara'),
  );
  expect(screen.getByTestId('PROFILE_SCREEN_FULL_NAME').textContent).toBe('Clara Sophie Brandt');
  const post = await screen.findByTestId('POST_PINNED_ITEM');
  expect(post.textContent).toContain('@clara');
  expect(document.body.textContent).not.toContain('@clara.brandt');

  act(() => navigate(PROFILE, { username: 'clara.brandt' }));
  await screen.findByTestId('NOT_FOUND_SCREEN');
});

test('the settings can be pressed while the own profile is loading', async () => {
  await signIn('demo@example.com');
  const options = { headerShown: true };
  const screens = [{ name: MY_PROFILE, component: MyProfileScreen, options }];
  render(<Screens screens={screens} />, { wrapper: Providers });
  const button = screen.getByTestId(BLOCKS.settings);
  await screen.findByTestId('PROFILE_SCREEN_SHARE_BUTTON');
  // A replaced button would lose the press that has begun.
  expect(screen.getByTestId(BLOCKS.settings)).toBe(button);
});

const OWN_SCREENS = [
  { name: MY_PROFILE, component: MyProfileScreen },
  { name: MY_PROFILE_EDIT, component: ProfileEditScreen },
];
const Own = () => <NativeStack screens={OWN_SCREENS} />;
const Tabs = createBottomTabNavigator();
const Main = () => (
  <Tabs.Navigator screenOptions={{ headerShown: false }}>
    <Tabs.Screen component={Own} name="Own tab" />
  </Tabs.Navigator>
);

test.each([
  ['the back button', () => void answerBack()],
  ['the open tab', () => void fireEvent.click(screen.getByText('Own tab'))],
])(
  'after a press on %s, a typed biography is only discarded after a question',
  async (_, press) => {
    await signIn('demo@example.com');
    const stored = { username: 'clara.brandt', profile: { description: 'I plant bulbs.\n' } };
    await queryClient.mutate(UPDATE_PROFILE, { variables: stored });
    render(<Screens screens={[{ name: 'MAIN', component: Main }]} />, { wrapper: Providers });
    fireEvent.click(await screen.findByTestId('PROFILE_SCREEN_EDIT_PROFILE_BUTTON'));
    await screen.findByTestId('BIO_INPUT');
    expect(answerBack()).toBe(false);
    type('BIO_INPUT', 'I plant trees.');
    act(press);
    fireEvent.click(await screen.findByRole('button', { name: 'Discard input' }));
    expect(navigationRef.current?.getCurrentRoute()?.name).toBe(MY_PROFILE);
  },
);

/** Creates a portfolio with one purchase, and returns its UUID. */
const buy = async (isin: string) => {
  const { data } = await queryClient.mutate<{ created: { id: number; uuid: string } }, object>(gql`
    mutation begin {
      created: createDashboard(payload: { name: "First" }) {
        id
        uuid
      }
    }
  `);
  const payload = {
    dashboard: data?.created.id ?? 0,
    isin,
    price: 200,
    price_currency: 'EUR',
    timestamp: '2024-03-04T10:00:00Z',
    transaction_type: 'BUYING',
    units: 3,
  };
  await queryClient.mutate(CREATE_TRANSACTION, {
    variables: { payload },
  });
  return data?.created.uuid ?? '';
};

const CHANGED_ELSEWHERE = {
  renamed: `updateProfile(username: "clara.brandt", payload: { username: "clara" }) { id }`,
  suspended: 'suspendProfile(user_id: ID) { email }',
};

test.each([
  ['renamed', 'demo', true],
  ['suspended', 'moderator', false],
] as const)(
  'a member who was %s on another device sees the effect on their own profile',
  async (how, who, isIn) => {
    await signIn('demo@example.com');
    const change = CHANGED_ELSEWHERE[how].replace('ID', `${store.getState().auth.user?.id}`);
    const Authorization = `Token ${await getToken(`${who}@example.com`)}`;
    await fetch('/', {
      method: 'POST',
      headers: { Authorization, 'Content-Type': 'application/json' },
      body: JSON.stringify({ query: `mutation { ${change} }` }),
    });
    render(<Screens screens={[{ name: MY_PROFILE, component: MyProfileScreen }]} />, {
      wrapper: Providers,
    });
    await waitFor(() => expect(ClientAuth.isLoggedIn()).toBe(isIn));
    if (isIn) await screen.findByText('@clara');
  },
);

test('a member without a username can open the settings, and choose a username', async () => {
  await signIn('fresh@example.com');
  const options = { headerShown: true };
  render(<Screens screens={[{ name: MY_PROFILE, component: MyProfileScreen, options }]} />, {
    wrapper: Providers,
  });
  expect(await screen.findByTestId(BLOCKS.settings)).toBeTruthy();
  fireEvent.change(await screen.findByRole('textbox', { name: 'Username' }), {
    target: { value: 'mira.n' },
  });
  const button = screen.getByRole('button', { name: 'Next' });
  await waitFor(() => expect(button.getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(button);
  await screen.findByText('@mira.n');
});

test('a member whose profile can’t be loaded can open the settings, for instance to sign out', async () => {
  await signIn('demo@example.com');
  await control('answers', { operation: 'getProfileDetails', kind: 'network', times: 9 });
  const options = { headerShown: true };
  render(<Screens screens={[{ name: MY_PROFILE, component: MyProfileScreen, options }]} />, {
    wrapper: Providers,
  });
  await screen.findByRole('button', { name: 'Try again' });
  expect(screen.getByTestId(BLOCKS.settings)).toBeTruthy();
});

test('the checklist of a new member crosses out each step as soon as it is completed', async () => {
  await signIn('new@example.com');
  render(<Screens screens={[{ name: MY_PROFILE, component: MyProfileScreen }]} />, {
    wrapper: Providers,
  });
  const counter = await screen.findByTestId('PROFILE_SCREEN_GETTING_STARTED_COUNTER');
  const getSteps = () =>
    [...(counter.parentElement?.parentElement?.parentElement?.children ?? [])]
      .slice(1)
      .map(({ textContent }) => textContent);
  const [PICTURE, PORTFOLIO, WATCHLIST, WORDS] = [
    'Upload a profile picture',
    'Add your portfolio',
    'Individualise your watchlist',
    'Add a description',
  ];
  await waitFor(() => expect(getSteps()).toEqual([PICTURE, PORTFOLIO, WATCHLIST, WORDS]));
  fireEvent.click(screen.getByTestId('PROFILE_SCREEN_SHOW_MORE_BUTTON'));
  expect(getSteps()).toEqual([PICTURE, PORTFOLIO]);
  fireEvent.click(screen.getByTestId('PROFILE_SCREEN_SHOW_MORE_BUTTON'));

  await expectTab('WATCHLIST', 'Edit the default watchlist to complete your profile.');
  const variables = { isin: 'DE0008404005' };
  await act(() => queryClient.mutate(ADD_WATCHLIST_ITEM_MUTATION, { variables }));
  await waitFor(() => expect(getSteps()).toEqual([PICTURE, PORTFOLIO, WORDS, WATCHLIST]));
  expect(counter.textContent?.trim()).toBe('1/4');
  await expectTab('WATCHLIST', /Allianz/);

  const uuid = await buy(variables.isin);
  await act(() => refreshPortfolios([uuid], { ...store, queryClient }));
  await waitFor(() => expect(getSteps()).toEqual([PICTURE, WORDS, PORTFOLIO, WATCHLIST]));
});

test.each([
  ['demo', 'Edit: Profile image', 'Delete', 'avatar'],
  ['demo', 'Edit: Cover image', 'Delete', 'background'],
  ['moderator', 'Profile image: Options', 'Delete profile image', 'avatar'],
  ['moderator', 'Profile image: Options', 'Delete background image', 'background'],
] as const)('as %s, "%s" and "%s" delete the %s only', async (who, menu, option, picture) => {
  const username = 'clara.brandt';
  await signIn('demo@example.com');
  const { result } = renderHook(
    () => [useUploadProfileAvatar({ username }), useUploadProfileBackground({ username })],
    { wrapper: Providers },
  );
  const file = new Blob([Buffer.from('\x89PNG\r\n\x1a\n', 'latin1')]);
  for (const upload of result.current) await act(async () => void (await upload({ file })));
  await signIn(`${who}@example.com`);
  const readThumbnail = async () => {
    const options = { variables: { username }, fetchPolicy: 'network-only' } as const;
    const { data } = await queryClient.query(GET_PROFILE_DETAILS, options);
    return data?.profile?.thumbnail;
  };
  render(
    who === 'demo' ? (
      <Screens screens={[{ name: MY_PROFILE_EDIT, component: ProfileEditScreen }]} />
    ) : (
      <ModerateImages profile={{ username, thumbnail: await readThumbnail() }} />
    ),
    { wrapper: Providers },
  );
  fireEvent.click(await screen.findByRole('button', { name: menu }));
  await waitFor(() => expect(screen.getByRole<HTMLElement>('dialog').inert).toBe(false));
  fireEvent.click(screen.getByRole('menuitem', { name: option }));
  if (who === 'moderator') fireEvent.click(await screen.findByRole('button', { name: 'Delete' }));
  await waitFor(async () => {
    const { avatar, background } = (await readThumbnail()) ?? {};
    const left = { avatar: Boolean(avatar?.small), background: Boolean(background?.small) };
    expect(left).toEqual({ avatar: true, background: true, [picture]: false });
  });
});

test('after an absence, the own posts are those that another device has left', async () => {
  await signIn('demo@example.com');
  open('clara.brandt');
  await screen.findAllByTestId('postItem');
  const changeElsewhere = async (change: string) => {
    const mutation = gql(`mutation { ${change} }`);
    const client = queryClient.getGraphqlClient();
    const { data } = await client.mutate<{ post?: { code: string } }>({ mutation });
    const back = Date.now() + 600_000;
    const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
    visibility.mockRestore();
    const clock = jest.spyOn(Date, 'now').mockReturnValue(back);
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
    clock.mockRestore();
    return data?.post?.code;
  };
  const text = '{ ops: [{ insert: "From the laptop" }] }';
  const payload = `{ activity_type: "OPINION", description_delta: ${text} }`;
  const code = await changeElsewhere(`post: createActivity(payload: ${payload}) { code }`);
  const countNew = () =>
    screen.getAllByTestId('postItem').filter((post) => post.textContent.includes('From the laptop'))
      .length;
  await waitFor(() => expect(countNew()).toBe(1));
  await changeElsewhere(`deleteActivity(code: "${code}")`);
  await waitFor(() => expect(countNew()).toBe(0));
});

test('typed text comes back after the session has ended, until its author saves it or leaves the screen', async () => {
  const open = async (email: string) => {
    await signIn(email);
    const screens = [{ name: MY_PROFILE_EDIT, component: ProfileEditScreen }];
    const { unmount } = render(<Screens screens={screens} />, { wrapper: Providers });
    const [name, bio] = ['FULL_NAME_INPUT', 'BIO_INPUT'].map((id) =>
      screen.getByTestId<HTMLInputElement>(id),
    );
    await waitFor(() => expect(name?.value).not.toBe(''));
    return { close: () => act(unmount), read: () => [name?.value, bio?.value] };
  };
  const first = await open('demo@example.com');
  const [name, bio] = first.read();
  expect(bio).not.toBe('');
  type('BIO_INPUT', '');
  act(() => ClientAuth.logout());
  first.close();

  const other = await open('new@example.com');
  type('BIO_INPUT', 'Other');
  act(() => ClientAuth.logout());
  other.close();

  const restored = await open('demo@example.com');
  expect(restored.read()).toEqual([name, '']);
  restored.close();
  const later = await open('demo@example.com');
  expect(later.read()).toEqual([name, bio]);

  type('BIO_INPUT', 'Older');
  act(() => ClientAuth.logout());
  later.close();
  const last = await open('demo@example.com');
  expect(last.read()).toEqual([name, 'Older']);
  type('BIO_INPUT', 'Newer');
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  // The page may be reloaded now, and the screen is never left.
  await waitFor(() => expect(findKeptEdit('profile')).toBeUndefined());
  expect(last.read()).toEqual([name, 'Newer']);
});
