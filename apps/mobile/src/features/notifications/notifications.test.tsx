/*
 * Checks the texts, targets and lists of notifications in a rendered DOM. The first tests feed
 * made-up items to `show`, which renders them on a small set of screens; `read` and `press` then
 * examine a row by its type. The later ones sign in to a sandbox, where `control` makes other
 * members act or queries fail, and render the real list.
 */
import type { NotificationType } from '@korvane/notifications';
import { type BaseProfileFragment, GET_MY_PROFILE } from '@korvane/profile';
import { gql } from '@korvane/query';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import { View } from 'react-native';
import { follow, goBack, navigationRef } from '../../navigation/service';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  signIn,
} from '../../testing/application';
import { WEB_APP_URL } from '../../utils/config';
import { NotificationsDetailedScreen } from './details/NotificationsDetailedScreen';
import { Notification } from './Notification';
import { getNotificationProps, type NotificationItem } from './notification-item';
import { OwnNotifications } from './OwnNotifications';
import { getPendingNotifications } from './pending-notifications';
import { toLink, toReacted } from './targets';

connectSandbox();

const createProfile = (first_name: string, id: number) =>
  ({
    id,
    first_name,
    last_name: 'Berg',
    username: first_name.toLowerCase(),
  }) as BaseProfileFragment;
/**
 * `map` passes the index as second argument, so Anna has the ID 0 and Ben the ID 1. Their
 * usernames, 'anna' and 'ben', are the authors of the items below.
 */
const [anna, ben] = ['Anna', 'Ben'].map(createProfile) as [
  BaseProfileFragment,
  BaseProfileFragment,
];

/**
 * The 18 minutes beyond three hours keep the age at '3h' however long the tests run within reason.
 */
const HOURS_AGO = new Date(Date.now() - 3.3 * 3_600_000).toISOString();

/**
 * The line break has to appear as a space in a row: 'Buy low, sell high'.
 */
const delta = { ops: [{ insert: 'Buy low,\nsell high\n' }] };
/**
 * 'US1' is also the symbol of the first item below, while the row's text shows the ticker,
 * '$ACME'.
 */
const owned = {
  code: 'held',
  created: HOURS_AGO,
  description_delta: delta,
  profile: anna,
  securities: [{ isin: 'US1', instrument: { symbol: 'US1', ticker: 'ACME' } }],
};
/** Contains the data of all kinds; each kind uses its part. */
const about = {
  id: 1,
  created: HOURS_AGO,
  context: {
    activity: { code: 'post', description_delta: delta },
    activities: { count: 7, results: [owned] },
    comment: { id: 8, activity: 'post', message: 'Hello <profile:ben>', parent: null },
    profile: createProfile('Clara', 3),
    reactions: { count: 1, results: [{ created: HOURS_AGO, reaction_type: '' }] },
  },
  data: {
    items: [
      { activity: 'other', author: 'ben', activity_comment: 1, symbol: 'US1' },
      { activity: 'post', author: 'anna', activity_comment: '5', root_comment: '4' },
    ],
    action: 'update',
    code: 'post',
    content_type: 'activitycomment',
    field: 'message',
    headline: 'News',
    link: 'https://elsewhere.example/news',
    subhead: 'All is new.',
    textlink: 'Read',
  },
} as unknown as NotificationItem;

const PROFILE = ['USER_PROFILE', { username: 'anna' }];
const POST = ['POST_DETAILS', { code: 'post' }];
/**
 * Comes from Anna's item, the second one, because she is the sender. Its IDs are the strings '4'
 * and '5', but the route needs numbers.
 */
const COMMENT = ['THREAD', { code: 'post', parent: 4, highlighted: 5 }];

/**
 * The three texts follow the names of the senders. The target is that of a notification with one
 * sender; combined ones mostly open their details instead.
 */
type Row = [type: NotificationType, one: string, two: string, many: string, target: unknown[]];

const ROWS: Row[] = [
  [
    'PROFILE_VISITOR',
    'visited your profile',
    'visited your profile',
    '3 others visited your profile',
    PROFILE,
  ],
  [
    'FOLLOWER_ANSWER',
    'is following you',
    'are following you',
    '3 others are following you',
    PROFILE,
  ],
  [
    'FOLLOWER_REQUEST',
    'is following you',
    'are following you',
    '3 others are following you',
    PROFILE,
  ],
  [
    'FOLLOWER_ANSWER_FOR_SENDER',
    'has accepted your follow request',
    'have accepted your follow request',
    '3 others have accepted your follow request',
    PROFILE,
  ],
  [
    'MENTIONED_IN_COMMENT',
    'has mentioned you in a comment',
    'have mentioned you in the comments',
    '3 others have mentioned you in the comments',
    COMMENT,
  ],
  [
    'NEW_COMMENT_IN_ACTIVITY',
    'has commented on your activity',
    'have commented on your activity',
    '3 others have commented on your activity',
    COMMENT,
  ],
  [
    'NEW_THREAD_IN_COMMENT',
    'has answered to your comment',
    'have answered to your comment',
    '3 others have answered to your comment',
    COMMENT,
  ],
  [
    'MENTIONED_IN_ACTIVITY',
    'mentioned you in an activity',
    'have mentioned you in an activity',
    '3 more have mentioned you in an activity',
    POST,
  ],
  [
    'SHARED_ACTIVITY',
    'shared your activity',
    'shared your activity',
    '3 others shared your activity',
    POST,
  ],
  [
    'REACTED_ON_ACTIVITY',
    'reacted on your post: Buy low, sell high',
    'reacted on your post: Buy low, sell high',
    '3 others reacted on your post: Buy low, sell high',
    POST,
  ],
  [
    'REACTED_ON_COMMENT',
    'reacted on your comment: Hello @ben',
    'reacted on your comment: Hello @ben',
    '3 others reacted on your comment: Hello @ben',
    ['THREAD', { code: 'post', parent: 8, highlighted: 8 }],
  ],
  [
    'COMMENTED_ACTIVITY_COMMENTED_BY_X_OTHERS',
    'also commented on the activity of Clara B.',
    'commented on Clara B. activity',
    '3 others also commented on Clara B. activity',
    POST,
  ],
  [
    'COMMENTED_ACTIVITY_COMMENTED_BY_FOLLOWING',
    'also commented on the activity of Clara B.',
    'commented on Clara B. activity',
    '3 others also commented on Clara B. activity',
    POST,
  ],
  [
    'ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED',
    'posted about $ACME: Buy low, sell high',
    'have posted about assets you own',
    '3 others have posted about assets you own',
    ['POST_DETAILS', { code: 'held' }],
  ],
];

const TYPES = ROWS.map(([type]) => type);

/**
 * List reads this while rendering, so `show` has to set it before it calls `render`.
 */
let shown: NotificationItem[] = [];

const List = () =>
  shown.map((item) => (
    <View key={item.type} testID={item.type}>
      <Notification item={getNotificationProps(item)} />
    </View>
  ));
/**
 * An empty destination is enough, as only the name and parameters of the opened route are
 * compared.
 */
const Page = () => null;
const PAGES = ['USER_PROFILE', 'POST_DETAILS', 'THREAD', 'NOTIFICATIONS_DETAILED'];
const SCREENS = [
  { name: 'NOTIFICATIONS', component: List },
  ...PAGES.map((name) => ({ name, component: Page })),
];

/**
 * The result is returned because a test that shows several sets must unmount each before the next.
 * Otherwise, two rows would have the same test ID, and getByTestId would throw.
 */
const show = (items: NotificationItem[]) => {
  shown = items;
  return render(<Screens screens={SCREENS} />, { wrapper: Providers });
};

/** The notification without the controls beside it. */
const getNotice = (type: string) =>
  screen.getByTestId(type).firstElementChild?.firstElementChild as HTMLElement;
/**
 * `\s` matches non-breaking spaces and line breaks too, so the expected texts can be written with
 * plain spaces.
 */
const read = (type: string) => getNotice(type).textContent?.replace(/\s+/g, ' ');

/**
 * Returns the opened route in the form of a target, a name and its parameters. The route must be
 * read before going back, and going back lets the next row be pressed from the list.
 */
const press = (type: string) => {
  fireEvent.click(getNotice(type));
  const { name, params } = navigationRef.current?.getCurrentRoute() ?? {};
  act(() => goBack());
  return [name, params];
};

test('each kind has texts for one, two and more senders, shows its age, and opens its target', () => {
  const one = show(TYPES.map((type) => ({ ...about, type, senders: [anna], count_senders: 1 })));
  expect(TYPES.map(read)).toEqual(ROWS.map(([, text]) => `Anna B. ${text} 3h`));
  expect(TYPES.map(press)).toEqual(ROWS.map(([, , , , target]) => target));
  one.unmount();

  // With `grouped`, Row takes the picture, text and target from the `group` of the kind.
  const group = { ...about, grouped: true, senders: [anna, ben] };
  const two = show(TYPES.map((type) => ({ ...group, type, count_senders: 2 })));
  expect(TYPES.map(read)).toEqual(ROWS.map(([, , text]) => `Anna B. and Ben B. ${text} 3h`));
  two.unmount();

  // The account of the other sender no longer exists.
  const left = show(TYPES.map((type) => ({ ...group, type, senders: [anna], count_senders: 2 })));
  // The wording follows the count of 2, although only one name is left to show.
  expect(TYPES.map(read)).toEqual(ROWS.map(([, , text]) => `Anna B. ${text} 3h`));
  left.unmount();

  // With four senders, only the first is named, and the other three are counted: 'Anna B. and 3
  // others'. Ben is in the data but not in the text.
  show(TYPES.map((type) => ({ ...group, type, count_senders: 4 })));
  expect(TYPES.map(read)).toEqual(ROWS.map(([, , , text]) => `Anna B. and ${text} 3h`));
  expect(press('FOLLOWER_ANSWER')).toEqual([
    'NOTIFICATIONS_DETAILED',
    expect.objectContaining({ count: 4, id: 1, type: 'FOLLOWER_ANSWER' }),
  ]);
  // The group of this kind has toPost as its target, while the other groups in the table open the
  // details.
  expect(press('COMMENTED_ACTIVITY_COMMENTED_BY_X_OTHERS')).toEqual(POST);
});

// In the first case, the answer 8 has the parent 6, which becomes the thread; a comment without a
// parent is its own thread, as in the table above. In the second, the item has no `root_comment`,
// so comment 5 is both the thread and the highlighted one. In the third, the event's own post,
// 'second', takes precedence over 'held' from the context.
test.each<[string, Partial<NotificationItem>, unknown[]]>([
  [
    'a reaction to an answer opens the thread at the answer',
    {
      type: 'REACTED_ON_COMMENT',
      context: {
        contextId: 8,
        comment: { id: 8, activity: 'post', message: '', parent: 6 },
      },
    },
    ['THREAD', { code: 'post', parent: 6, highlighted: 8 }],
  ],
  [
    'a comment on the post opens its own thread',
    {
      type: 'NEW_COMMENT_IN_ACTIVITY',
      data: { items: [{ activity: 'post', author: 'anna', activity_comment: '5' }] },
    },
    ['THREAD', { code: 'post', parent: 5, highlighted: 5 }],
  ],
  [
    'a single event of several posts opens its own post',
    {
      type: 'ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED',
      activity: { ...owned, code: 'second' } as never,
      context: about.context,
    },
    ['POST_DETAILS', { code: 'second' }],
  ],
])('%s', (_, { type = 'CUSTOM', ...item }, target) => {
  // `about` isn't mixed in here, so the target can only come from the fields of the case.
  show([{ type, senders: [anna], count_senders: 1, ...item }]);
  expect(press(type)).toEqual(target);
});

test('the link above the single reactions opens the post or comment', () => {
  expect(toReacted({ ...about, type: 'REACTED_ON_ACTIVITY' })).toEqual(POST);
  // Unlike a pressed row, the link in the header highlights no comment.
  const thread = ['THREAD', { code: 'post', parent: 8 }];
  expect(toReacted({ ...about, type: 'REACTED_ON_COMMENT' })).toEqual(thread);
});

/**
 * The deeds in the sandbox are aimed at the same member who signs in, so that they show up in the
 * rendered list.
 */
const email = 'demo@example.com';

test.each([
  ['Accept', 1],
  ['Reject', 0],
])('"%s" answers a follow request: %i new follower', async (answer, change) => {
  // Done before rendering, so that the first load already contains the request.
  await control('community', { deed: 'Ask to follow me', email });
  await signIn(email);
  const readCount = async () => {
    // Bypasses the cache, so the number comes from the API and the cached data of the rendered
    // list stays untouched.
    const { data } = await queryClient.query(GET_MY_PROFILE, { fetchPolicy: 'no-cache' });
    return data?.profile?.followers_count ?? 0;
  };
  // Only the difference is checked, so the followers that the member already has don't matter.
  const before = await readCount();
  render(<Screens screens={[{ name: 'OWN', component: OwnNotifications }]} />, {
    wrapper: Providers,
  });
  fireEvent.click(await screen.findByRole('button', { name: answer }));
  // The next line reads the count just once, so it depends on this wait: the button disappears
  // after the answer was given.
  await waitFor(() => expect(screen.queryByRole('button', { name: answer })).toBeNull());
  expect(await readCount()).toBe(before + change);
  // An accepted request becomes a notification about a new follower, a rejected one leaves
  // nothing. `queryAllByText` also allows for zero matches, where `findAllByText` would fail.
  await waitFor(() => expect(screen.queryAllByText('is following you')).toHaveLength(change));
});

test('opening a notification marks it as read', async () => {
  await control('community', { deed: 'Mention me in comments', email });
  await signIn(email);
  render(<Screens screens={[{ name: 'OWN', component: OwnNotifications }, ...SCREENS]} />, {
    wrapper: Providers,
  });
  const mention = await screen.findByText('has mentioned you in a comment');
  const row = mention.closest('[role=button]') as HTMLElement;
  // Mentions aren't quiet, so even a single one has the mark while it is unread.
  expect(within(row).queryByRole('img', { name: 'New' })).not.toBeNull();
  fireEvent.click(row);
  act(() => goBack());
  // Row opens the target first and doesn't wait for the request that marks it as read, so the mark
  // may vanish only after the return.
  await waitFor(() => expect(within(row).queryByRole('img', { name: 'New' })).toBeNull());
});

test('a pressed push message shows the newest notification if the list is open already', async () => {
  await signIn(email);
  render(<Screens screens={[{ name: 'OWN', component: OwnNotifications }]} />, {
    wrapper: Providers,
  });
  // Waits until rows are there, which means that the first load is over. The mention that follows
  // can then only come from a later one.
  await screen.findAllByRole('button');
  await control('community', { deed: 'Mention me in comments', email });
  // The route is open already, so no new screen loads the list. The cast is needed because 'OWN'
  // is a route of this test only.
  act(() => follow(['OWN'] as never));
  await screen.findByText('has mentioned you in a comment');
});

test('follow requests that could not be loaded appear in the list when the network is back', async () => {
  await control('community', { deed: 'Ask to follow me', email });
  await control('community', { deed: 'Mention me in comments', email });
  // Set before the list is rendered, so that the first request for followers fails while the
  // notifications still load.
  await control('answers', { operation: 'getPendingFollowers', kind: 'error' });
  await signIn(email);
  render(<Screens screens={[{ name: 'OWN', component: OwnNotifications }]} />, {
    wrapper: Providers,
  });
  // This element is checked again at the end: if the skeleton had replaced the list in between, it
  // would no longer be in the document.
  const mention = await screen.findByText('has mentioned you in a comment');
  // `void` drops the boolean that dispatchEvent returns, which `act` doesn't expect.
  act(() => void dispatchEvent(new Event('online')));
  await screen.findByText('wants to follow you');
  // The list has kept its rows, and with them its place.
  expect(mention.isConnected).toBe(true);
});

test.each([
  ['Comment on my newest post', /has commented on your activity/, 'THREAD'],
  ['Write about what I hold', /posted about\s+\$\w/, 'POST_DETAILS'],
] as const)(
  '"%s": members who did it after the notifications were loaded have complete rows',
  async (deed, text, target) => {
    // Several members have to act before the list loads, as only a combined notification opens the
    // details.
    await control('community', { count: 3, deed, email });
    await signIn(email);
    const screens = [
      { name: 'OWN', component: OwnNotifications },
      { name: 'NOTIFICATIONS_DETAILED', component: NotificationsDetailedScreen },
      { name: target, component: Page },
    ];
    render(<Screens screens={screens} />, { wrapper: Providers });
    const notice = await screen.findByRole('button', { name: /others have/ });
    // The text names one member and counts the rest, so 'and 2 others' stands for three.
    const others = Number(/(\d+) others/.exec(notice.textContent ?? '')?.[1]);
    // The notification on the screen was loaded before this, so its own data lacks the new event.
    await control('community', { deed, email });
    fireEvent.click(notice);
    const getRows = () => screen.getAllByRole<HTMLElement>('button', { name: text });
    // One row for the named member, one for each of the others, and one for the latecomer: with 2
    // others, that makes 4.
    await waitFor(() => expect(getRows()).toHaveLength(others + 2));
    // Gives the code of the post that each row opens, or `false` if it opens another route. A row
    // with incomplete data would have no code and fail the check below.
    const codes = getRows().map((row) => {
      fireEvent.click(row);
      const { name, params } = navigationRef.current?.getCurrentRoute() ?? {};
      act(() => goBack());
      return name === target && (params as { code: string }).code;
    });
    expect(codes.every(Boolean)).toBe(true);
  },
);

test('an unknown kind shows its sender, and opens the post or else the profile', () => {
  // Has no entry in the table of kinds, so findKind returns the fallback.
  const type = 'TEA_TIME' as NotificationType;
  const one = { type, senders: [anna], count_senders: 1 };
  const first = show([{ ...about, ...one }]);
  expect(read(type)).toBe('Anna B. 3h');
  expect(press(type)).toEqual(POST);
  first.unmount();

  // Without `about`, the item has no post, which leaves only the profile of the sender.
  const second = show([one]);
  expect(press(type)).toEqual(PROFILE);
  second.unmount();

  show([{ ...one, senders: [anna, ben], count_senders: 2, grouped: true }]);
  // This item has no `created`, so no age follows the names.
  expect(read(type)).toBe('Anna B. and Ben B. ');
});

test('combines several posts of one member, and several follow requests', () => {
  const type = 'ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED';
  const requests = [anna, ben].map((follower) => ({ id: follower.id, follower }));
  // Two requests were loaded, but there are five in all. They become one combined item, and
  // `others` stays empty.
  const [pending, ...others] = getPendingNotifications(requests, 5, 2);
  // Also narrows the type, as the first element of an array may be undefined.
  if (!pending) throw new Error('There is no request');
  show([{ ...about, type, grouped: true, senders: [anna], count_senders: 1 }, pending]);
  expect(others).toEqual([]);
  expect(read(type)).toBe('Anna B. has posted about assets you own 3h');
  // One member wrote all the posts, so the count for the details is the 7 from the context and not
  // the single sender.
  expect(press(type)).toMatchObject(['NOTIFICATIONS_DETAILED', { count: 7 }]);
  // Five requests less the one that is named leave 4 others.
  expect(read('PENDING_REQUEST')).toBe('Anna B. and 4 others want to follow you');
  expect(press('PENDING_REQUEST')).toMatchObject(['NOTIFICATIONS_DETAILED', { count: 5 }]);
});

type Booked = { getTransactions: { results: { id: number }[] } };

test.each([
  ['a booked transaction', true, 'automatically created transaction 3h'],
  ['one that was deleted', false, 'automatically created transaction was deleted 3h'],
])('%s is called so', async (_, isThere, text) => {
  await signIn('demo@example.com');
  const query = gql`{ getTransactions(limit: 1) { results { id } } }`;
  const { data } = await queryClient.query<Booked, object>(query);
  const type = 'AUTOMATIC_TRANSACTION_CREATED';
  // The first case needs the ID of a transaction that exists, so it is queried. The other relies
  // on there being none with the ID 1.
  const id = isThere ? data?.getTransactions.results[0]?.id : 1;
  show([{ ...about, type, data: { items: [{ id }] } } as NotificationItem]);
  // TransactionRow loads the transaction after the first rendering, so the final text takes a
  // moment. Only the end is compared, as the beginning isn't fixed here.
  await waitFor(() => expect(read(type)).toMatch(new RegExp(`${text}$`)));
});

test('messages of the service and warnings of moderators have their own texts', async () => {
  await signIn('demo@example.com');
  const types = ['CUSTOM', 'WARNING_FROM_MODERATOR'] as const;
  show(types.map((type) => ({ ...about, type, senders: [anna], count_senders: 1 })));
  // `textContent` puts nothing between separate elements, hence 'NewsAll'.
  expect(read('CUSTOM')).toBe('NewsAll is new. Read');
  const decision = 'has edited your comment as it violated our community guidelines.';
  // The text itself is the link in a warning, and the row around it has no target, so `press`
  // wouldn't work here.
  fireEvent.click(screen.getByText(decision, { exact: false }));
  expect(navigationRef.current?.getCurrentRoute()).toMatchObject({
    name: 'POST_DETAILS',
    params: { code: 'post' },
  });
});

// A web address is kept, and a path is appended to the address of the web app. Links with other
// schemes give `undefined`, which Row treats as no target.
test.each([
  ['https://elsewhere.example/news', 'https://elsewhere.example/news'],
  ['/markets', `${WEB_APP_URL}/markets`],
  ['javascript:alert(1)', undefined],
  ['tel:112', undefined],
  ['', undefined],
])('a notification with the link %p opens %p', (link, target) => {
  expect(toLink({ type: 'CUSTOM', data: { link } })).toBe(target);
});
