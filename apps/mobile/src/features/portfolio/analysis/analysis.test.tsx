/*
 * Drives the analysis screens through a sandboxed backend and checks what the user sees while an
 * analysis is requested, loaded, lost, refused or abandoned by a logout. The tests start with
 * `openPortfolio`, which signs in and renders the portfolio and analysis screens, and mostly go on
 * with `create`, which presses the start button. `control('answers', …)` sets how answers to a
 * named operation behave, so it has to run before the request it is meant for. Steps between the
 * screens go through `navigationRef`, and `store` switches the hiding of amounts.
 */
import { ClientAuth } from '@korvane/auth';
import { CREATE_ANALYSIS, GET_ANALYSIS_INFO, setCoveredByUser } from '@korvane/portfolio';
import { FeatureFlagsProvider, Logger, sleep } from '@korvane/utils';
import {
  act,
  cleanup,
  fireEvent,
  render,
  renderHook,
  screen,
  waitFor,
} from '@testing-library/react';
import { navigationRef } from '../../../navigation/service';
import { getUnleashClient } from '../../../store/feature-flags';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  signIn,
  store,
} from '../../../testing/application';
import { PortfolioAnalysis } from './PortfolioAnalysis';
import { PortfolioAnalysisStack } from './PortfolioAnalysisStack';
import { useCreatePortfolioAnalysis } from './use-portfolio-analysis';

connectSandbox();

const Portfolio = () => <PortfolioAnalysis uuid="aggregated" />;

/**
 * The sign-in is awaited before rendering, so the screens mount with a session in place.
 */
const openPortfolio = async () => {
  await signIn('demo@example.com');
  render(
    <FeatureFlagsProvider FeatureFlagsSyncComponent={() => null} unleashClient={getUnleashClient()}>
      <Screens
        screens={[
          { name: 'PORTFOLIO', component: Portfolio },
          { name: 'PORTFOLIO_ANALYSIS', component: PortfolioAnalysisStack },
        ]}
      />
    </FeatureFlagsProvider>,
    { wrapper: Providers },
  );
};

/**
 * Keeps only digits and points, so 'Costs$1,234.50' becomes 1234.5. The text must hold a single
 * number and no other point.
 */
const readNumber = (text: string) => Number(text.replaceAll(/[^\d.]/g, ''));

const create = async () =>
  fireEvent.click(await screen.findByText('Start analyzing your portfolio with AI'));

test('an analysis is created, loaded and opened again', async () => {
  await openPortfolio();
  await create();
  await screen.findByText(/^\d+\/100$/);
  await screen.findByText('Show more');
  expect(screen.getAllByText('1 / 100 Analysis used')).toHaveLength(2);

  // The former analysis doesn't open while a new one is requested.
  act(() => navigationRef.current?.goBack());
  // The delay keeps the second request running while 'Show more' of the former analysis is pressed
  // below.
  await control('answers', { operation: 'createAnalysis', kind: 'delay', ms: 500 });
  await create();
  act(() => navigationRef.current?.goBack());
  fireEvent.click(screen.getByText('Show more'));
  expect(screen.queryByText(/^\d+\/100$/)).toBeNull();
  // The new one is also completed if the user leaves the screen.
  await waitFor(() => expect(screen.queryByText('Show more')).toBeNull());
  act(() => navigationRef.current?.goBack());
  // The status is polled every 3000 ms, so this wait leaves room for two polls.
  fireEvent.click(await screen.findByText('Show more', {}, { timeout: 8000 }));
  await screen.findByText(/^\d+\/100$/);
  fireEvent.click(screen.getByRole('button', { name: /^Diversification/ }));
  const share = (await screen.findByText('USA')).closest('[data-testid="RATIO"]');
  // 'USA40%$4,000.00' gives the ratio '40' and the amount '4,000.00'. If the row is missing or has
  // another form, `ratio` is undefined, and the next check fails on NaN.
  const [, ratio, amount = ''] =
    /^USA([\d.]+)%\$([\d,]+\.\d\d)$/.exec(share?.textContent ?? '') ?? [];
  expect(Number(ratio)).toBeGreaterThan(0);
  // Derives the value of the whole portfolio from one row: 4000 / (40 / 100) = 10000. The fees are
  // compared with it further down.
  const worth = readNumber(amount) / (Number(ratio) / 100);
  act(() => void store.dispatch(setCoveredByUser({ uuid: 'aggregated', value: true })));
  // With the cover on, the ratio stays and the amount goes. The element found earlier is read
  // again, so the row has to be updated in place.
  expect(share?.textContent).toBe(`USA${ratio}%`);
  // The cover is taken off again, because the costs below are read as an amount.
  act(() => void store.dispatch(setCoveredByUser({ uuid: 'aggregated', value: false })));
  act(() => navigationRef.current?.goBack());
  expect(screen.getAllByText('2 / 100 Analysis used')).toHaveLength(2);
  fireEvent.click(screen.getByRole('button', { name: /^Fees/ }));
  const costs = (await screen.findByText('Costs')).parentElement;
  expect(costs?.textContent).toMatch(/^Costs\$[\d,]+\.\d\d$/);
  const part = screen.getByText(/^[\d.]+% of Portfolio Value$/).textContent;
  const paid = readNumber(costs?.textContent ?? '') / worth;
  // With costs of $25.00 and a worth of 10000, `paid` is 0.0025 and the screen should say about
  // 0.25%. One digit of precision allows for a difference below 0.05, which absorbs the rounding
  // of the displayed numbers.
  expect(Number.parseFloat(part)).toBeCloseTo(100 * paid, 1);
  act(() => void store.dispatch(setCoveredByUser({ uuid: 'aggregated', value: true })));
  expect(costs?.textContent).toBe('Costs');

  // Only the answer is lost.
  act(() => navigationRef.current?.goBack());
  await control('answers', { operation: 'createAnalysis', kind: 'network', done: true });
  await create();
  await screen.findByText(/^\d+\/100$/);
  // `createAnalysis` finds another creation time than that of the former analysis, takes the
  // request as accepted and queries the counter again. Without that query it would stay at 2.
  await waitFor(() => expect(screen.getAllByText('3 / 100 Analysis used')).toHaveLength(2));
});

test.each(['first', 'second'])(
  'the loss of the %s answer doesn’t end the wait for an analysis',
  async (lost) => {
    await openPortfolio();
    const asked = { operation: 'getLastAnalysis', times: 1 };
    const lose = () => control('answers', { ...asked, kind: 'network' });
    if (lost === 'first') {
      // This request is sent again, because the analysis is created meanwhile.
      await control('answers', { ...asked, kind: 'delay', ms: 500 });
      await lose();
    }
    await create();
    await screen.findByText('1 / 100 Analysis used');
    // The counter has shown by now that the analysis exists, so the loss hits a later request for
    // it.
    if (lost === 'second') await lose();
    // `usePortfolioAnalysis` gives up after two lost answers in a row, so a single one leaves it
    // loading.
    await screen.findByText(/^\d+\/100$/);
  },
);

const GONE_WRONG = /^Something went wrong with your portfolio analysis/;

/**
 * Returns a function, so the failure is set up when a test calls `prepare` and not while the table
 * is built.
 */
const failNext = (operation: string, times: number) => () =>
  control('answers', { kind: 'error', operation, times });

/**
 * Unlike the lost answer in the first test, this has no `done`: no newer analysis is found
 * afterwards, and the request counts as failed.
 */
const NEVER = { kind: 'network', operation: 'createAnalysis' };

/**
 * Creates all analyses that are left, past the screen's own hook: with 1 of 100 used, it sends 99
 * mutations at once. Without data both numbers are 0 and nothing is sent.
 */
const useUpMonth = async () => {
  const { data } = await queryClient.query(GET_ANALYSIS_INFO);
  const { total = 0, used = 0 } = data?.info ?? {};
  const create = () => queryClient.mutate(CREATE_ANALYSIS, { variables: { payload: {} } });
  await Promise.all(Array.from({ length: total - used }, create));
};

/** Reports the next analysis as failed, until it is asked for again. */
const breakDown = () => {
  // Kept before the spy takes its place; calling `globalThis.fetch` inside the mock would call the
  // mock itself.
  const ask = globalThis.fetch;
  let created = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    const answer = await ask(address, options);
    const request = String(options?.body);
    if (request.includes('"createAnalysis"')) created += 1;
    // Answers are changed only between the first and the second creation seen by the mock. A new
    // attempt raises `created` to 2, and the answers pass through as they are.
    if (created !== 1 || !request.includes('getLastAnalysis')) return answer;
    // A response body can be read only once, so the changed text is handed on through a `text`
    // method of its own.
    const text = (await answer.text()).replace(/"(IN_PROGRESS|COMPLETED)"/, '"FAILED"');
    return { ...answer, text: async () => text };
  });
};

test.each([
  ['isn’t accepted', failNext('createAnalysis', 1), GONE_WRONG, 'Try again'],
  ['never arrives', () => control('answers', NEVER), GONE_WRONG, 'Try again'],
  ['fails on the server', breakDown, GONE_WRONG, 'Try again'],
  ['can’t be read', failNext('getLastAnalysis', 2), /^Whoops/, 'Try again'],
  ['is one too many', useUpMonth, /^You used all of your available/, 'Show last analysis'],
])(
  'if an analysis %s, the screen says so and offers help, and the former one doesn’t take its place',
  async (_, prepare, text, help) => {
    jest.spyOn(Logger, 'error').mockImplementation();
    await openPortfolio();
    await create();
    await screen.findByText(/^\d+\/100$/);
    act(() => navigationRef.current?.goBack());

    // Runs after the first analysis is complete, so there is a former one that could wrongly be
    // shown, and `breakDown` starts counting with the next creation.
    await prepare();
    await create();
    await screen.findByText(text);
    expect(screen.queryByText(/^\d+\/100$/)).toBeNull();
    // For `breakDown`, `fetch` is a spy already and has recorded calls, so they are cleared before
    // counting.
    const ask = jest.spyOn(globalThis, 'fetch').mockClear();
    await act(() => sleep(1200));
    // While the screen waits for an analysis, it asks more often. One late request may be left.
    expect(ask.mock.calls.length).toBeLessThan(2);
    fireEvent.click(screen.getByText(help));
    await screen.findByText(/^\d+\/100$/);
    jest.restoreAllMocks();
  },
);

test('the next member doesn’t wait for the analysis of the former one', async () => {
  await openPortfolio();
  await control('answers', { operation: 'createAnalysis', kind: 'silence' });
  await create();
  // Unmounts the first member's screens before the logout. The request itself is kept outside the
  // components and outlives them.
  cleanup();
  act(() => ClientAuth.logout());
  await openPortfolio();
  const { result } = renderHook(() => useCreatePortfolioAnalysis('aggregated'), {
    wrapper: Providers,
  });
  // The entry would still be 'running' if the 'logged-out' listener hadn't emptied the requests.
  expect(result.current.request).toBeUndefined();
});
