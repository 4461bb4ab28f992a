import { ConnectionFlow, FeatureType } from '@korvane/gql';
import { setUpApi } from '@korvane/testing/client';
import { act, renderHook, waitFor } from '@testing-library/react';
import { cacheResolvers } from './cache-resolvers';
import { getBics, getMappedFeatures, getOverview, type ListedFeature } from './features';
import { usePortfolioImportSearch } from './use-portfolio-import-search';

type Asked = { operationName: string; variables: { search: string; page: number; limit: number } };

const createSource = (slug: string) => ({
  __typename: 'PortfolioImportOption',
  slug,
  name: slug,
  category: 'BROKERS',
  features: [{ __typename: 'ManualFeature', type: 'MANUAL' }],
});

/**
 * An API with 20 providers for each search, of which one is a placeholder. The first request for a
 * second page fails.
 */
const setUp = () => {
  let isBroken = true;
  const { wrapper, requests } = setUpApi(
    ({ operationName, variables: { search, page, limit } }: Asked) => {
      if (operationName !== 'getPortfolioImportOptions') return { data: { location: null } };
      if (search === 'broken') throw new Error('cut');
      if (page === 2 && isBroken) {
        isBroken = false;
        throw new Error('cut');
      }
      const slugs = Array.from({ length: 20 }, (_, index) => (index ? search + index : 'N/a'));
      const options = slugs.slice(limit * (page - 1), limit * page).map(createSource);
      return { data: { options: search === 'gone' ? [null, ...options.slice(1)] : options } };
    },
    { cacheResolvers },
  );
  const hook = renderHook(({ search }) => usePortfolioImportSearch(ConnectionFlow.CREATE, search), {
    wrapper,
    initialProps: { search: 'a' },
  });
  const fetchMore = () => act(() => hook.result.current.fetchMore());
  const expectCount = (count: number) =>
    waitFor(() => expect(hook.result.current.options).toHaveLength(count));
  return { ...hook, requests, fetchMore, expectCount };
};

test('loads a list page by page to its end, also after a failed page', async () => {
  const { result, requests, rerender, fetchMore, expectCount } = setUp();
  // The first page isn't loaded yet, so this does nothing.
  await fetchMore();
  await expectCount(9);

  await fetchMore();
  await waitFor(() => expect(result.current.isPageMissing).toBe(true));
  await fetchMore();
  await expectCount(19);
  expect(result.current.isPageMissing).toBe(false);
  await fetchMore();
  await fetchMore();

  rerender({ search: 'b' });
  await waitFor(() => expect(result.current.options[0]?.slug).toBe('b1'));
  // A list can report its end twice at the same moment.
  await act(() => Promise.all([result.current.fetchMore(), result.current.fetchMore()]));
  await expectCount(19);
  const asked = requests.flatMap(({ variables: { search, page } }) => (page ? search + page : []));
  expect(asked).toEqual(['a1', 'a2', 'a2', 'a3', 'b1', 'b2']);
});

test('a page with an entry that no longer exists isn’t the last one', async () => {
  const { result, rerender, fetchMore, expectCount } = setUp();
  rerender({ search: 'gone' });
  await waitFor(() => expect(result.current.options[0]?.slug).toBe('gone1'));
  // The first request for the second page fails.
  await fetchMore();
  await fetchMore();
  await expectCount(18);
});

test('a search that fails shows no results of the search before', async () => {
  const { result, rerender, expectCount } = setUp();
  await expectCount(9);
  rerender({ search: 'broken' });
  await waitFor(() => expect(result.current.error).toBeDefined());
  expect(result.current.options).toEqual([]);
});

const { OPENBANKING, MANUAL, PDF, CSV, PLAID } = FeatureType;
const manual = { type: MANUAL };
const bank = (is_supported: boolean) => ({
  type: OPENBANKING,
  is_supported,
  recommended: null,
  location: null,
  bics: [{ id: 1, bic: 'ONE' }],
  overview: { access: null, updates: null },
});
const accurate = { badge: 'accurate', disabled: false };

test.each([
  [
    [bank(true), manual],
    [{ disabled: false }, accurate],
  ],
  [[bank(false), manual], [accurate]],
  [
    [{ type: PDF }, { type: CSV }, manual],
    [{ disabled: false }, { disabled: false }, { disabled: false }],
  ],
])('offers the ways of importing %j as %j', (features, expected) => {
  const mapped = getMappedFeatures<ListedFeature>(features);
  expect(mapped).toHaveLength(expected.length);
  expect(mapped).toMatchObject(expected);
});

test('only connected providers have branches and an overview', () => {
  expect(getBics([manual, bank(true)])).toEqual([{ id: 1, bic: 'ONE' }]);
  expect(getOverview([bank(true)])).toEqual({ access: null, updates: null });
  const plaid = { ...bank(true), type: PLAID };
  expect([getBics([manual]), getOverview([plaid, manual])]).toEqual([[], {}]);
});
