import { ACTIVITY, GET_ACTIVITY_FEED } from '@korvane/activities';
import { getFullName } from '@korvane/profile';
import { useFragment } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import { ROUTE } from '../../navigation/route';
import { navigationRef } from '../../navigation/service';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  signIn,
} from '../../testing/application';
import { readAmounts } from '../../testing/read-page';
import { PostContainer } from './PostContainer';
import { getOptions } from './poll-options';
import type { PostRecord } from './post-types';

connectSandbox();
afterEach(() => jest.restoreAllMocks());

const LIST = 'MAIN_HOME';
const { POST_DETAILS } = ROUTE.SHARED_ROUTES.ACTIVITY;
const Page = () => null;
const TEXTS = { languages: ['en'], skipTranslated: false };

/** The posts of the list: their codes in the cache, with fields that the test changes. */
let shown: { code: string; change: Partial<PostRecord> }[] = [];

const List = () => shown.map((post) => <Post {...post} key={post.code} />);

const Post = ({ code, change }: (typeof shown)[number]) => {
  const from = { __typename: 'Activity', code };
  const { data } = useFragment({ from, fragment: ACTIVITY, variables: TEXTS });
  return data && <PostContainer item={{ ...data, ...change }} />;
};

const show = (...posts: [post: PostRecord, change?: Partial<PostRecord>][]) => {
  shown = posts.map(([{ code }, change = {}]) => ({ code, change }));
  const screens = [
    { name: LIST, component: List },
    { name: POST_DETAILS, component: Page },
    { name: ROUTE.POST_CREATION.stack, component: Page },
  ];
  render(<Screens screens={screens} />, { wrapper: Providers });
};

/** Loads posts, and returns them as the cache contains them. */
const findPosts = async () => {
  const query = GET_ACTIVITY_FEED;
  const variables = { limit: 60, ordering: 'recent', ...TEXTS };
  await queryClient.query(query, { variables, fetchPolicy: 'network-only' });
  return queryClient.getCache().readQuery({ query, variables })?.feed?.results ?? [];
};
const findPost = async (isWanted: (post: PostRecord) => boolean) => {
  const post = (await findPosts()).find(isWanted);
  if (!post) throw new Error('There is no such post');
  return post;
};
const isForeignPoll = ({ activity_type, isAuthor, profile_vote, securities }: PostRecord) =>
  activity_type === 'INVESTMENT_DECISION' &&
  !isAuthor &&
  !profile_vote &&
  (securities?.length ?? 0) > 1;
const getRoute = () => navigationRef.current?.getCurrentRoute();

test.each([
  ['nothing', null],
  ['an option that its author has removed', 'XY0000000000'],
])('after a vote for %s, a vote is counted before the server has answered', async (_, former) => {
  await signIn('demo@example.com');
  const poll = await findPost(isForeignPoll);
  const cache = queryClient.getCache();
  const id = cache.identify({ __typename: 'Activity', code: poll.code });
  cache.modify({ id, fields: { profile_vote: () => former } });
  const before = (poll.votes ?? []).reduce((sum, { count }) => sum + count, 0);
  jest.spyOn(Logger, 'error').mockImplementation();
  show([poll]);
  const vote = async () => {
    const [first] = await screen.findAllByTestId('POST_VOTE_BUTTON');
    fireEvent.click(first as HTMLElement);
  };
  const getCount = () => screen.getByTestId('POST_VOTES_COUNT').textContent;

  await control('answers', { operation: 'createActivityVote', kind: 'delay', ms: 2000 });
  await vote();
  await waitFor(() => expect(getCount()).toBe(`${before + 1} Votes`), { timeout: 1000 });
  expect(screen.getAllByRole('progressbar')).toHaveLength(poll.securities?.length ?? 0);
  const shares = screen
    .getAllByText(/^[\d.]+%$/)
    .map((share) => Number.parseFloat(share.textContent));
  expect(shares.reduce((sum, share) => sum + share, 0)).toBeCloseTo(100, 0);
  await waitFor(async () => {
    const stored = (await findPosts()).find(({ code }) => code === poll.code);
    expect(stored?.profile_vote).toBe(poll.securities?.[0]?.instrument?.symbol);
  });
});

test('a guest has no menu, is asked to sign in to vote, and can open the post', async () => {
  const poll = await findPost(isForeignPoll);
  show([poll]);
  const [first] = await screen.findAllByTestId('POST_VOTE_BUTTON');
  expect(screen.queryByTestId('activityControl')).toBeNull();
  fireEvent.click(first as HTMLElement);
  expect([getRoute()?.name, screen.queryByRole('progressbar')]).toEqual([LIST, null]);
  const name = getFullName(poll.profile ?? {});
  const post = screen.getByRole('article', { name });
  fireEvent.keyDown(post, { key: 'Enter' });
  fireEvent.keyUp(post, { key: 'Enter' });
  expect(getRoute()).toMatchObject({ name: POST_DETAILS, params: { code: poll.code } });
});

test('a post that can’t be rendered doesn’t affect the others, and a missing shared post shows a note', async () => {
  const log = jest.spyOn(Logger, 'error').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  const [broken, sharing] = await findPosts();
  if (!broken || !sharing) throw new Error('There are no posts');
  show(
    [broken, { media: [null] as never }],
    [sharing, { activity_type: 'SHARED', reposted: null }],
  );
  await screen.findByRole('alert');
  expect(screen.getAllByTestId('postItem')).toHaveLength(1);
  expect(screen.getByRole('alert').textContent).toBe('Shared content no longer available');
  expect(log.mock.calls[0]?.[1]).toMatchObject({ activity_code: broken.code });
});

test('below a post, the latest comment is shown that wasn’t deleted', async () => {
  const post = await findPost(({ last_comments }) => last_comments?.length === 2);
  const [latest, before] = post.last_comments ?? [];
  if (!latest || !before) throw new Error('There are no comments');
  show([post, { last_comments: [{ ...latest, deleted: true, message: '' }, before] }]);
  const comment = await screen.findByTestId('POST_COMMENT_TEXT');
  expect(comment.textContent).toContain(before.message?.slice(0, 10));
  expect(screen.queryByText('Comment was deleted')).toBeNull();
});

test('shows four of seven pictures as tiles, and the last one opens the viewer', async () => {
  const post = await findPost(({ media }) => Boolean(media?.length));
  const [picture] = post.media ?? [];
  const media = Array.from({ length: 7 }, (_, id) => ({ ...picture, id: id + 1 }));
  show([post, { media: media as PostRecord['media'] }]);
  const tiles = await screen.findAllByTestId('ACTIVITY_ATTACHMENT');
  expect(tiles.map((tile) => tile.textContent)).toEqual(['', '', '', '+3']);

  fireEvent.click(tiles[3] as HTMLElement);
  const viewer = await screen.findByRole('dialog');
  const getPlace = () => within(viewer).getByRole('slider').getAttribute('aria-valuetext');
  expect(getPlace()).toBe('4 / 7');
  fireEvent.keyDown(viewer, { key: 'ArrowRight' });
  expect(getPlace()).toBe('5 / 7');
  fireEvent.keyDown(viewer, { key: 'Escape' });
  expect([screen.queryByRole('dialog'), getRoute()?.name]).toEqual([null, LIST]);
});

test.each([
  [{ covered_amount: false, prevent_show_amount: false }, ['€300.00', 'x3']],
  [{ covered_amount: true, prevent_show_amount: false }, []],
  [{ covered_amount: false, prevent_show_amount: true }, []],
])('a transaction with %j shows and reads out %j', async (hiding, amounts) => {
  const post = await findPost(({ transaction }) => transaction?.transaction_type === 'BUYING');
  const { transaction } = post;
  const trade = { ...transaction, ...hiding, price: 100, price_currency: 'EUR', units: 3 };
  show([post, { transaction: trade as PostRecord['transaction'] }]);
  const card = await screen.findByTestId('POST_TRANSACTION_VIEW');
  // The price of one share is public.
  expect(readAmounts(card).filter((amount) => amount !== '€100.00')).toEqual(amounts);
});

test('sharing a post that shares another one shares the original', async () => {
  await signIn('demo@example.com');
  const post = await findPost(({ reposted }) => Boolean(reposted));
  show([post, { activity_type: 'OPINION', access_type: 'PUBLIC' }]);
  fireEvent.click((await screen.findAllByTestId('activityControl'))[0] as HTMLElement);
  fireEvent.click(await screen.findByTestId('ACTIVITY_CONTROLS_REPOST'));
  await waitFor(() => expect(getRoute()?.name).toBe(ROUTE.POST_CREATION.stack));
  const code = post.reposted?.code;
  expect(getRoute()?.params).toMatchObject({ preSelected: { reposted: { code } } });
});

test.each([
  ['https://www.youtube.com/watch?v=abcdefghijk', 1],
  ['javascript:alert(1)//https://example.com', 0],
])('a link to %s opens %d tabs', async (url, opened) => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  jest.spyOn(Logger, 'error').mockImplementation();
  const [post] = await findPosts();
  const link = { url, title: 'A page', domain: 'example.com', images: [] };
  const preview_links = { results: [link, { url: 'https://gone.example', error: 'x' }] };
  if (post)
    show([post, { preview_links: preview_links as unknown as PostRecord['preview_links'] }]);
  fireEvent.click(await screen.findByTestId('POST_PREVIEW_LINK_BUTTON'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect([open.mock.calls.length, getRoute()?.name]).toEqual([opened, LIST]);
});

test('votes for an instrument that no longer exists don’t count', () => {
  const [apple, sap] = ['A', 'S'].map((symbol) => ({ isin: symbol, instrument: { symbol } }));
  const securities = [apple, sap, { isin: 'Gone', instrument: null }] as never;
  const votes = [
    { isin: 'S', count: 2 },
    { isin: 'Gone', count: 5 },
  ] as never;
  const { allVotes, options } = getOptions(securities, votes);
  expect([allVotes, ...options.map(({ countVotes }) => countVotes)]).toEqual([2, 0, 2]);
});

test('a sale has the same return in the first line of its post and on its card', async () => {
  const [post] = await findPosts();
  const gains = { relative: 0.2571 };
  const trade = { transaction_type: 'SELLING', isin: 'US0378331005', price: 132, units: 5 };
  const transaction = { ...trade, gains, price_currency: 'EUR', timestamp: '2026-03-02T10:00:00Z' };
  const sale = { activity_type: 'SELL_TRANSACTION', data: { gains }, transaction };
  if (post) show([post, sale as unknown as Partial<PostRecord>]);
  const card = await screen.findByTestId('POST_TRANSACTION_VIEW');
  expect(card.textContent).toMatch(/€660\.00.*x5 at €132\.00.*25\.71%$/);
  expect(screen.getAllByLabelText('+25.71%')).toHaveLength(2);
});
