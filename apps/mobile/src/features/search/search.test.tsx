/*
 * Runs the search and results screens against the sandbox, with a simple screen in place of the
 * instrument details and mocked price subscriptions. Most tests open the search, type a text and
 * wait for rows or messages. The control calls make chosen operations fail once, so that a retry
 * gets a normal answer.
 */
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
afterEach(() => jest.restoreAllMocks());

/**
 * Replaces the live prices, so that subscriptions can be counted.
 */
const pricing = { subscribe: jest.fn(), unsubscribe: jest.fn() };

/**
 * Shows the symbol as text, which lets a test see that the right instrument was opened.
 */
const Details = ({ route }: { route: { params: { symbol: string } } }) => route.params.symbol;

/**
 * Waits for a text that proves the first requests are over. The test of failing suggestions passes
 * the text of the retry button instead.
 */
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
/**
 * Replaces the whole text of the field, as a change event does, and doesn't wait for an answer.
 */
const type = (text: string) =>
  fireEvent.change(screen.getByTestId('SEARCH_MAIN_INPUT'), { target: { value: text } });

test('typing quickly sends one request, and a selected result is remembered until it is removed', async () => {
  await openSearch();
  // Set up after the screen has loaded, so the requests for the suggestions aren't counted. The
  // spy still passes requests on to the sandbox.
  const fetch = jest.spyOn(globalThis, 'fetch');
  // The three changes follow each other without a pause, so only the last text may lead to
  // requests.
  for (const text of ['a', 'ap', 'apple']) type(text);
  await screen.findByText('Securities');
  const [apple] = await findRows();
  expect(apple?.textContent).toContain('Apple');
  // One request for instruments and people, and one for posts.
  expect(fetch).toHaveBeenCalledTimes(2);

  fireEvent.click(apple as HTMLElement);
  await screen.findByText('US0378331005');
  act(() => navigate(GLOBAL));
  // The last searches appear when the field is empty.
  type('');
  await screen.findByText('Last searches');
  expect(store.getState().tracking.lastSearches).toHaveLength(1);
  fireEvent.click(screen.getByTestId('SEARCH_REMOVE_BUTTON'));
  await waitFor(() => expect(screen.queryByText('Last searches')).toBeNull());
});

test('the list of all results loads page by page', async () => {
  await openSearch();
  type('a');
  fireEvent.click(await screen.findByRole('button', { name: 'Show All: Securities' }));
  // Tried again until further rows have been added to the first ones.
  await waitFor(async () => expect((await findRows()).length).toBeGreaterThan(5 + 5));
});

test('finds people and posts, and the Enter key opens the tab with results', async () => {
  await openSearch();
  type('sofia marino');
  // Pressed before the answer has arrived, which contains only people.
  fireEvent.keyDown(screen.getByTestId('SEARCH_MAIN_INPUT'), { key: 'Enter' });
  // Enter passes instruments if no category is known, so the people tab proves that the screen
  // waited for the answer.
  await waitFor(() =>
    expect(screen.getByTestId('SEARCH_TAB_PEOPLE').getAttribute('aria-selected')).toBe('true'),
  );
  fireEvent.click(screen.getByTestId('SEARCH_TAB_POSTS'));
  act(() => navigate(GLOBAL));
  // The text isn't typed again: the search screen still has it after the return. The query also
  // fails if more than one person is found.
  const sofia = await screen.findByTestId('SEARCH_SUGGESTED_PROFILES');
  expect(sofia.textContent).toContain('@sofia.marino');
  type('patience');
  const [post] = await screen.findAllByTestId('SEARCH_SUGGESTED_ACTIVITIES');
  expect(post?.textContent).toContain('#patience');
  // The matching word is highlighted in an element of its own.
  within(post as HTMLElement).getByText('patience');
});

test('a failed search offers a retry, and the number of results is announced', async () => {
  // One network failure is enough, since the retry has to succeed.
  await control('answers', { operation: 'globalSearch', kind: 'network', times: 1 });
  await openSearch();
  type('tesla');
  fireEvent.click(await screen.findByText('Try again'));
  const [tesla] = await findRows();
  expect(within(tesla as HTMLElement).getByText('TSLA')).toBeTruthy();
  // Accepts one result as well as several, as the number depends on the data of the sandbox.
  await screen.findByText(/^Showing \d+ results? for “tesla”$/);

  type('nobody knows it');
  await screen.findByText('No results found for “nobody knows it”');
});

test('popular searches and top movers can be loaded again after a failure', async () => {
  // Both lists fail on their first request.
  for (const operation of ['getMostSearched', 'getTopMovers']) {
    await control('answers', { operation, kind: 'network', times: 1 });
  }
  await openSearch('Try again');
  expect(screen.queryByText('Top movers')).toBeNull();
  // The query demands exactly one retry button, and pressing it has to load both lists.
  fireEvent.click(screen.getByText('Try again'));
  await screen.findByText('Most searched Stocks');
  await screen.findByText('Top movers');
});

test('prices of top movers are unsubscribed when the screen is left', async () => {
  await openSearch();
  await screen.findByText('Top movers');
  await waitFor(() => expect(pricing.subscribe).toHaveBeenCalledTimes(6));
  // Makes sure that the six calls counted below come from leaving the screen.
  expect(pricing.unsubscribe).not.toHaveBeenCalled();
  act(() => navigate(DETAILS, { symbol: 'US0378331005' }));
  await waitFor(() => expect(pricing.unsubscribe).toHaveBeenCalledTimes(6));
});
