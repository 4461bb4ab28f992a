import { type Pricing, PricingContext } from '@korvane/instruments';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import { ROUTE } from '../../navigation/route';
import { navigate } from '../../navigation/service';
import { connectSandbox, control, Providers, Screens, store } from '../../testing/application';
import { GlobalSearchScreen } from './GlobalSearchScreen';
import { SearchResultsScreen } from './SearchResultsScreen';

const { GLOBAL, RESULTS } = ROUTE.MAIN.SEARCH;
const { DETAILS } = ROUTE.SHARED_ROUTES.INSTRUMENT;

connectSandbox();
beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.restoreAllMocks());

const pricing = { subscribe: jest.fn(), unsubscribe: jest.fn() };

const Details = ({ route }: { route: { params: { symbol: string } } }) => route.params.symbol;

const openSearch = async (expected = 'Most searched Stocks') => {
  render(
    <PricingContext value={pricing as never as Pricing}>
      <Screens
        screens={[
          { name: GLOBAL, component: GlobalSearchScreen },
          { name: RESULTS, component: SearchResultsScreen },
          { name: DETAILS, component: Details },
        ]}
      />
    </PricingContext>,
    { wrapper: Providers },
  );
  await screen.findByText(expected);
};

const findRows = () => screen.findAllByTestId('SEARCH_SUGGESTED_INSTRUMENTS');
const type = (text: string) =>
  fireEvent.change(screen.getByTestId('SEARCH_MAIN_INPUT'), { target: { value: text } });

test('a quickly typed name asks once; what was chosen is remembered until it is removed', async () => {
  await openSearch();
  const fetch = jest.spyOn(globalThis, 'fetch');
  for (const text of ['a', 'ap', 'apple']) type(text);
  await screen.findByText('Securities');
  const [apple] = await findRows();
  expect(apple?.textContent).toContain('Apple');
  // Posts are asked for by themselves.
  expect(fetch).toHaveBeenCalledTimes(2);

  fireEvent.click(apple as HTMLElement);
  await screen.findByText('US0378331005');
  act(() => navigate(GLOBAL));
  type('');
  await screen.findByText('Last searches');
  expect(store.getState().tracking.lastSearches).toHaveLength(1);
  fireEvent.click(screen.getByTestId('SEARCH_REMOVE_BUTTON'));
  await waitFor(() => expect(screen.queryByText('Last searches')).toBeNull());
});

test('all results of a text come page by page', async () => {
  await openSearch();
  type('a');
  fireEvent.click(await screen.findByTestId('SEARCH_SHOW_ALL_INSTRUMENTS'));
  await waitFor(async () => expect((await findRows()).length).toBeGreaterThan(5 + 5));
});

test('people and posts are found, too, and the search key leads to what there is', async () => {
  await openSearch();
  type('sofia marino');
  // Before there is an answer, which tells that it is about people.
  fireEvent.keyDown(screen.getByTestId('SEARCH_MAIN_INPUT'), { key: 'Enter' });
  await waitFor(() =>
    expect(screen.getByTestId('SEARCH_TAB_PEOPLE').getAttribute('aria-selected')).toBe('true'),
  );
  fireEvent.click(screen.getByTestId('SEARCH_TAB_POSTS'));
  act(() => navigate(GLOBAL));
  const sofia = await screen.findByTestId('SEARCH_SUGGESTED_PROFILES');
  expect(sofia.textContent).toContain('@sofia.marino');
  type('patience');
  const [post] = await screen.findAllByTestId('SEARCH_SUGGESTED_ACTIVITIES');
  expect(post?.textContent).toContain('#patience');
  // What was searched for stands out by itself.
  within(post as HTMLElement).getByText('patience');
});

test('what can’t be asked and what can’t be found are told apart', async () => {
  await control('answers', { operation: 'globalSearch', kind: 'network', times: 1 });
  await openSearch();
  type('tesla');
  fireEvent.click(await screen.findByText('Try again'));
  const [tesla] = await findRows();
  expect(within(tesla as HTMLElement).getByText('TSLA')).toBeTruthy();

  type('nobody knows it');
  await screen.findByText('No results found for “nobody knows it”');
});

test('what others look for can be asked for again', async () => {
  for (const operation of ['getMostSearched', 'getTopMovers']) {
    await control('answers', { operation, kind: 'network', times: 1 });
  }
  await openSearch('Try again');
  expect(screen.queryByText('Top movers')).toBeNull();
  fireEvent.click(screen.getByText('Try again'));
  await screen.findByText('Most searched Stocks');
  await screen.findByText('Top movers');
});

test('nobody is sent the prices of top movers that nobody sees', async () => {
  await openSearch();
  await screen.findByText('Top movers');
  await waitFor(() => expect(pricing.subscribe).toHaveBeenCalledTimes(6));
  expect(pricing.unsubscribe).not.toHaveBeenCalled();
  act(() => navigate(DETAILS, { symbol: 'US0378331005' }));
  await waitFor(() => expect(pricing.unsubscribe).toHaveBeenCalledTimes(6));
});
