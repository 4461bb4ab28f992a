/** @jest-environment node */
import { gql, QueryClientCache } from '@korvane/query';
import { ListTracker } from '@korvane/utils';
import { initAdvertising } from '../advertising';
import { cacheResolvers } from '../cache-resolvers';

/**
 * The rule that merges the feed inserts these advertisements, so `toFeed` puts this selection
 * before the feed.
 */
const ADS = 'ads: getADCampaigns(offset: 0) { results { id activity { code } } }';
const toFeed = (fields = '') =>
  gql(`
  query ($offset: Int, $limit: Int) {
    ${fields}
    feed: getActivityFeed(offset: $offset, limit: $limit, ordering: "recent") {
      hasMore @client
      collapsed @client
      results {
        code
      }
    }
  }
`);
/**
 * The limit of 2 is what tells a full page from a short one in the tests below: `xy` may have more
 * posts behind it, `b` can't.
 */
const LIST = gql`
  query {
    list: getActivities(profile: "clara", offset: 0, limit: 2) {
      count
      hasMore @client
      results {
        code
      }
    }
  }
`;
/**
 * Differs from `LIST` in its limit and in the absence of `results`. Both have to end up in the
 * same cached list.
 */
const COUNT = gql`
  query {
    list: getActivities(profile: "clara", offset: 0, limit: 0) {
      count
    }
  }
`;

/**
 * Each call gives a new cache with the real type and query rules, so no list is carried from one
 * test to the next.
 */
const createCache = () =>
  new QueryClientCache({
    typePolicies: { ...cacheResolvers.types, Query: { fields: cacheResolvers.queries } },
  });
/**
 * The text `ab` becomes two posts with the codes `a` and `b`, and an empty text becomes an empty
 * page.
 */
const toPosts = (codes: string) => [...codes].map((code) => ({ __typename: 'Activity', code }));

type Feed = { results: { code: string }[]; hasMore: boolean; collapsed: number };

/** A feed whose posts have single letters as codes. */
const openFeed = () => {
  // Both functions below share this one cache, so the order of the `receive` calls is the order in
  // which the answers arrive.
  const cache = createCache();
  return {
    receive(
      codes: string,
      { ads = '', ...variables }: { ads?: string; [name: string]: unknown } = {},
    ) {
      // Each letter of `ads` becomes a campaign for the post with that code. The ids count from 0
      // again in each call.
      const campaigns = [...ads].map((code, id) => ({
        __typename: 'ADCampaign',
        id,
        activity: { __typename: 'Activity', code },
      }));
      // The query doesn't declare `skipAds` or `fromBackground`; they are only passed along as
      // variables. The spread comes last, so an explicit `offset: undefined` replaces the default
      // 0.
      cache.writeQuery({
        query: toFeed(ads && ADS),
        variables: { offset: 0, limit: 3, skipAds: !ads, ...variables },
        data: {
          ads: { __typename: 'ADCampaignListResponse', results: campaigns },
          feed: { __typename: 'ActivityListResponse', results: toPosts(codes) },
        },
      });
    },
    // Joins the codes into one text, so that a single comparison covers order, duplicates and
    // missing posts. A feed that isn't cached gives an empty text.
    read() {
      const data = cache.readQuery<{ feed: Feed }>({ query: toFeed() });
      const { results = [], ...state } = data?.feed ?? {};
      return { ...state, codes: results.map(({ code }) => code).join('') };
    },
  };
};

// One test passes its own advertising functions, so the setup is repeated without arguments after
// each test.
afterEach(() => initAdvertising());

test('a refetch in the background only counts new posts, a later one shows them', () => {
  const { read, receive } = openFeed();
  receive('abc');
  receive('de', { offset: 3 });
  // The second page has 2 posts for a limit of 3, so it is the last one.
  expect(read()).toMatchObject({ codes: 'abcde', collapsed: 0, hasMore: false });
  receive('xya', { fromBackground: true });
  // `x` and `y` stand above the known `a`, which makes 2 collapsed posts, while the list itself
  // stays as it was.
  expect(read()).toMatchObject({ codes: 'abcde', collapsed: 2 });
  receive('xya');
  // The same page without `fromBackground` replaces the whole list. It is full again with 3 posts,
  // so more may follow.
  expect(read()).toMatchObject({ codes: 'xya', collapsed: 0, hasMore: true });
  // The member unfollows all profiles, and then follows one.
  receive('', { fromBackground: true });
  // An empty page can't be collapsed into a number of new posts: it has to clear the list even
  // from the background.
  expect(read()).toMatchObject({ codes: '', collapsed: 0 });
  receive('xy', { fromBackground: true });
  // Nothing is on display that new posts could push away, so they appear at once instead of being
  // counted.
  expect(read()).toMatchObject({ codes: 'xy', collapsed: 0 });
});

test('a page that was requested before the list started again leaves no gap', () => {
  const { read, receive } = openFeed();
  receive('abc');
  // Meanwhile, other members have published posts.
  receive('abc', { offset: 3 });
  // The page before repeated `a`, `b` and `c`, so 6 posts were received but only 3 are held.
  // Offset 6 still continues the list, although it is larger than the list's length.
  receive('def', { offset: 6 });
  expect(read().codes).toBe('abcdef');
  receive('xyz');
  // The list has started again with 3 posts. Adding a page from offset 9 would hide the posts in
  // between, so it has to be ignored.
  receive('gh', { offset: 9 });
  expect(read()).toMatchObject({ codes: 'xyz', hasMore: true });
  // Offset 3 follows directly after `xyz`, so this page is accepted, and with 2 of 3 posts it ends
  // the list.
  receive('ab', { offset: 3 });
  expect(read()).toMatchObject({ codes: 'xyzab', hasMore: false });
  // The composer adds a new post at the top.
  receive('nxyzab', { offset: undefined, limit: undefined });
  expect(read()).toMatchObject({ codes: 'nxyzab', hasMore: false });
});

test('advertisements are inserted among the new posts of a page, by its position in the list', () => {
  // Puts the advertisements after the first new post, so `abc` with `X` becomes `aXbc`. The
  // default for `first` covers a page without new posts.
  const injectAdsToFeed = jest.fn(({ feed: [first = '', ...others], ads }) => [
    first,
    ...ads,
    ...others,
  ]);
  initAdvertising({
    injectAdsToFeed,
    getAdsOffset: () => 0,
    getAdsSession: () => '',
    readAdByActivity: () => null,
    adTrackers: { list: new ListTracker(), viewed: new ListTracker() },
  });
  const { read, receive } = openFeed();
  receive('abc', { ads: 'X' });
  expect(read().codes).toBe('aXbc');
  // The API's offset doesn't include advertisements, and other members have published posts.
  receive('cde', { ads: 'Y', offset: 3 });
  // The list holds `aXbc`, so the position is 4 although the API's offset is 3. `c` is already
  // loaded, which leaves `d` and `e` as the new posts.
  expect(injectAdsToFeed).toHaveBeenLastCalledWith({ feed: ['d', 'e'], ads: ['Y'], offset: 4 });
  expect(read().codes).toBe('aXbcdYe');
  // Offset 5 counts the posts `a` to `e` without `X` and `Y`. This page has no advertisements and
  // is added as it is.
  receive('fg', { offset: 5 });
  expect(read().codes).toBe('aXbcdYefg');
});

// Each row has a description, the loaded codes, the refetched page and the expected list. With
// `ac`, the missing `b` would have stood between two posts of the page, so it is gone, while `d`
// and `e` lie behind the page and stay. With `da`, `d` has only moved to the top, so nothing
// between is dropped.
test.each([
  ['new posts above the loaded ones', 'abc', 'xa', 'xabc'],
  ['only new posts if there may be a gap', 'abc', 'xy', 'xy'],
  ['no deleted posts', 'abc', 'b', 'b'],
  ['no deleted posts among more than a page', 'abcde', 'ac', 'acde'],
  ['all others if an old one was bookmarked again', 'abcde', 'da', 'dabce'],
])('after a refetch in the background, a list shows %s', (_, held, page, shown) => {
  const cache = createCache();
  const receive = (codes: string, variables = {}) => {
    const list = { __typename: 'ActivityListResponse', count: 3, results: toPosts(codes) };
    // The loaded posts must survive a refetch in the background even though the write asks to
    // overwrite.
    cache.writeQuery({ query: LIST, variables, data: { list }, overwrite: true });
  };
  receive(held);
  receive(page, { fromBackground: true });
  const results = [...shown].map((code) => ({ code }));
  expect(cache.readQuery({ query: LIST })).toMatchObject({ list: { results } });
});

test.each([
  ['have left its top', 'ace'],
  ['were added at its end', 'abc'],
])('after a refetch in the background, a complete list can load posts that %s', (_, top) => {
  const cache = createCache();
  const query = gql`
    query ($offset: Int) {
      list: getActivities(ordering: "trending_global", offset: $offset, limit: 3) {
        hasMore @client
        results {
          code
        }
      }
    }
  `;
  const receive = (codes: string, variables: object) => {
    const list = { __typename: 'ActivityListResponse', results: toPosts(codes) };
    cache.writeQuery({ query, variables, data: { list } });
    return cache.readQuery<{ list: Feed }>({ query })?.list.hasMore;
  };
  receive('abc', { offset: 0 });
  expect(receive('de', { offset: 3 })).toBe(false);
  // The list was complete with `abcde`. A full first page of 3 doesn't tell whether posts now
  // follow after `e`, so `hasMore` has to become true again, even if the page is the same `abc` as
  // before.
  expect(receive(top, { offset: 0, fromBackground: true })).toBe(true);
});

test('a post opens from a list at once, unless it was deleted', () => {
  const cache = createCache();
  const query = gql`{ post: getActivity(code: "a") { code } }`;
  const list = { __typename: 'ActivityListResponse', count: 1, results: toPosts('a') };
  cache.writeQuery({ query: LIST, data: { list } });
  // The query for the single post was never written. Its result comes from the post that the list
  // brought into the cache.
  expect(cache.readQuery({ query })).toEqual({ post: toPosts('a')[0] });
  // The list still refers to post `a`, but a stored `null` must win over it, or a deleted post
  // would open again.
  cache.writeQuery({ query, data: { post: null } });
  expect(cache.readQuery({ query })).toEqual({ post: null });
});

test('a query for the number of posts keeps the loaded ones', () => {
  const cache = createCache();
  const __typename = 'ActivityListResponse';
  cache.writeQuery({
    query: LIST,
    data: { list: { __typename, count: 2, results: toPosts('ab') } },
  });
  cache.writeQuery({ query: COUNT, data: { list: { __typename, count: 7 } }, overwrite: true });
  // 2 of 7 posts are loaded, so `hasMore` is true.
  const expected = { count: 7, hasMore: true, results: [{ code: 'a' }, { code: 'b' }] };
  expect(cache.readQuery({ query: LIST })).toMatchObject({ list: expected });
});

test('the tree of a text is built only once, also after reactions to the post', () => {
  const cache = createCache();
  const query = gql`{ post: getActivity(code: "a") { description_delta count_comments } }`;
  const post = { ...toPosts('a')[0], description_delta: { ops: [{ insert: 'Hello\n' }] } };
  // Sends the same text with another number of comments, as an answer after a reaction would.
  const receive = (count_comments: number) =>
    cache.writeQuery({ query, data: { post: { ...post, count_comments } } });
  const read = () =>
    cache.readQuery<{ post: { text: object[] } }>({
      query: gql`{ post: getActivity(code: "a") { count_comments text: deltaRenderTree @client } }`,
    })?.post;
  receive(1);
  const before = read();
  receive(2);
  expect(read()).toMatchObject({ count_comments: 2, text: [{ type: 'paragraph' }] });
  // `toBe` compares identity: a tree that was built again with equal content would fail here.
  expect(read()?.text).toBe(before?.text);
});

test('numbers that arrive as texts are converted', () => {
  const cache = createCache();
  const query = gql`
    query {
      post: getActivity(code: "a") {
        code
        votes {
          count
        }
        transaction {
          id
          price
          units
          gains {
            relative
          }
        }
      }
    }
  `;
  // Writes the same post with its figures as texts or as numbers, and returns what was written for
  // the comparison.
  const write = (toFigure: (value: number) => number | string) => {
    const gains = { __typename: 'ActivityGains', relative: toFigure(0.125) };
    // `units` is null in both forms and must stay null, whereas a plain `Number(null)` would give
    // 0.
    const trade = { id: 7, price: toFigure(12.5), units: null, gains };
    const votes = [8, 15].map((count) => ({ __typename: 'ActivityVote', count: toFigure(count) }));
    const transaction = { __typename: 'ActivityTransaction', ...trade };
    const post = { __typename: 'Activity', code: 'a', votes, transaction };
    cache.writeQuery({ query, data: { post } });
    return { post };
  };
  write(String);
  // This read must come before the second write, which stores real numbers and would hide a
  // missing conversion.
  const read = cache.readQuery({ query });
  expect(read).toEqual(write(Number));
});
