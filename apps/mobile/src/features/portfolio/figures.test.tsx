import { ClientAuth } from '@korvane/auth';
import { GET_TIMESERIES_QUERY } from '@korvane/instruments';
import {
  CREATE_TRANSACTION,
  getBaseDashboard,
  prefetchDashboards,
  shareDashboard,
  switchPeriod,
  useDashboards,
} from '@korvane/portfolio';
import { CREATE_DASHBOARD } from '@korvane/portfolio/src/documents/dashboards';
import { ReturnPeriod, ReturnType } from '@korvane/settings';
import { TimeseriesPeriod } from '@korvane/utils';
import {
  act,
  fireEvent,
  render,
  renderHook,
  screen,
  waitFor,
  within,
} from '@testing-library/react';
import type { ComponentType } from 'react';
import { GlobalBottomSheetProvider } from '../../components/sheets/GlobalBottomSheetProvider';
import { setSettings } from '../../store/settings-slice';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  signIn,
  store,
} from '../../testing/application';
import { SIZE, simulateLayout } from '../../testing/layout';
import { InstrumentDetailsScreen } from '../instrument/InstrumentDetailsScreen';
import { useCurrencyChange } from '../portfolio-settings/general/use-currency-change';
import { ProfileScreen } from '../profile/ProfileScreen';
import { usePictureTexts } from '../rewind/use-picture-texts';
import { getDayMoment } from '../transactions/form/model/day-moment';
import { PortfolioAnalyticsScreen } from './allocation/PortfolioAnalyticsScreen';
import { PortfolioDividendsScreen } from './dividends/PortfolioDividendsScreen';
import { Portfolio } from './page/Portfolio';
import { PortfolioPerformanceScreen } from './performance/PortfolioPerformanceScreen';
import { SharedPortfolioScreen } from './shared/SharedPortfolioScreen';
import { SoldPositionsScreen } from './sold/SoldPositionsScreen';

connectSandbox();

beforeAll(simulateLayout);
beforeEach(() =>
  show({ returnType: ReturnType.ABSOLUTE, portfolioChartType: ReturnType.ABSOLUTE }),
);

const show = (settings: Parameters<typeof setSettings>[0]) =>
  act(() => void store.dispatch(setSettings(settings)));

const FUND = 'IE00B4L5Y983';
/**
 * The time that the form stores for a trade of today. In the sandbox's time zone, it never belongs to
 * a later day than here, so that the trade doesn't count as a future one.
 */
const TODAY = new Date(getDayMoment(Date.now())).toISOString();
type Trade = [type: string, units: number, price: number, time: string, taxes?: number];

/** Enters trades into a new portfolio, and returns its uuid. */
const enter = async (isin: string, ...trades: Trade[]) => {
  const variables = { payload: { name: 'Story' } };
  const created = await queryClient.mutate(CREATE_DASHBOARD, { variables });
  const { id = 0, uuid = '' } = created.data?.dashboard ?? {};
  for (const [transaction_type, units, price, timestamp, taxes = 0] of trades) {
    const payload = {
      dashboard: id,
      isin,
      price,
      price_currency: 'EUR',
      taxes,
      taxes_currency: 'EUR',
      timestamp,
      transaction_type,
      units,
    };
    await queryClient.mutate(CREATE_TRANSACTION, { variables: { payload } });
  }
  await prefetchDashboards(queryClient);
  await act(() => store.dispatch(getBaseDashboard({ uuid })));
  return uuid;
};

/**
 * The first story in `docs/figures.md` within one day, so that no other price matters, and a
 * dividend.
 */
const enterStory = async (now = TODAY) => {
  await control('clock', { now });
  await signIn('new@example.com');
  await control('quotes', { isin: FUND, currency: 'EUR', value: 118.8 });
  await control('quotes', { isin: FUND, currency: 'USD', value: 150 });
  return enter(
    FUND,
    ['BUYING', 10, 100, now],
    ['BUYING', 10, 110, now],
    ['SELLING', 5, 132, now],
    ['DIVIDEND', 1, 20, now, 5],
  );
};

const Page = ({ route }: { route?: { params?: { uuid: string } } }) => (
  <Portfolio subscribe={false} uuid={route?.params?.uuid ?? ''} />
);

const open = (component: ComponentType, initialParams: object) =>
  render(
    <GlobalBottomSheetProvider>
      <Screens screens={[{ name: 'SCREEN', component, initialParams }]} />
    </GlobalBottomSheetProvider>,
    { wrapper: Providers },
  );

/** Reads all amounts and percentages, with the sign that screen readers announce. */
const readFigures = () =>
  screen
    .queryAllByText(/€\d|\d%/)
    .map((figure) => figure.getAttribute('aria-label') ?? figure.textContent)
    .join(' ');

const findFigures = (figures: string) => waitFor(() => expect(readFigures()).toBe(figures));

test('the page of the portfolio shows the figures of the story', async () => {
  open(Page, { uuid: await enterStory() });
  const trades =
    '€20.00 Received x1 Dividends at €20.00 €660.00 Sold x5 at €132.00 €1,100.00 Bought x10 at €110.00 €1,000.00 Bought x10 at €100.00';
  await findFigures(
    `+€357.00 €1,782.00 +€207.00 +€357.00 +25.05% €15.00 €1,782.00 100% +€207.00 25% +€135.00 ${trades}`,
  );
  expect(screen.getByTestId('SECURITY_PRICE').textContent).toBe('€1,782.00');
  show({ returnType: ReturnType.RELATIVE, portfolioChartType: ReturnType.RELATIVE });
  await findFigures(
    `+25.05% €1,782.00 +13.14% +€357.00 +25.05% €15.00 €1,782.00 100% +13.14% 25% +25.71% ${trades}`,
  );
});

test('the screens behind that page show the same figures', async () => {
  const uuid = await enterStory();
  show({ returnType: ReturnType.RELATIVE });
  for (const [Screen, figures] of [
    [
      PortfolioPerformanceScreen,
      '25.05% €1,575.00 +13.14% €207.00 +1.27% €20.00 +25.71% €135.00 €0.00 -€5.00 +€357.00 +25.05%',
    ],
    [PortfolioDividendsScreen, '€15.00 €15.00 €15.00 0.8418% 0.9524% €15.00'],
    [SoldPositionsScreen, '25% +25.71%'],
    [PortfolioAnalyticsScreen, '100% 100% +13.14%'],
  ] as const) {
    const { unmount } = open(Screen as ComponentType, { uuid, initialTab: 'types' });
    await findFigures(figures);
    unmount();
  }
});

test('the page of the instrument shows the figures of the position', async () => {
  await enterStory();
  open(InstrumentDetailsScreen as ComponentType, { symbol: FUND });
  // The largest sectors of the fund.
  await waitFor(() => expect(readFigures()).toMatch('33.2% 16.1%'));
  fireEvent.click(await screen.findByTestId('SECURITY_PORTFOLIOTAB_SWITCHER'));
  await waitFor(() =>
    expect(readFigures()).toMatch(
      '€1,782.00 +€207.00 +(13.14%) +€135.00 +(25.71%) +€357.00 €1,575.00 €105.00 €0.00 €0.00 €15.00 0.952%',
    ),
  );
});

test('the review of the year, the shared portfolio and the profile show the same returns', async () => {
  const uuid = await enterStory();
  const year = TODAY.slice(0, 4);
  const period = { startDate: `${year}-01-01`, endDate: `${year}-12-31` };
  const review = renderHook(() => usePictureTexts(period), { wrapper: Providers });
  await waitFor(() => {
    expect(review.result.current('performance')).toMatch(/, \+25\.05%$/);
    expect(review.result.current('dividends-chart')).toMatch(/, €15\.00$/);
  });
  review.unmount();

  const payload = { covered: false };
  const code = await shareDashboard({ queryClient, store }, uuid, { payload });
  act(() => ClientAuth.logout());
  const shared = open(SharedPortfolioScreen as ComponentType, { code });
  await waitFor(() => expect(readFigures()).toMatch(/^€20\.00 22\.59% /));
  shared.unmount();

  open(ProfileScreen as ComponentType, { username: 'jonas.keller' });
  await waitFor(() => {
    const tab = screen.getByTestId('PROFILE_SCREEN_PORTFOLIO_TAB');
    if (tab.getAttribute('aria-selected') !== 'true') fireEvent.click(tab);
    // For others, units are rounded after a random factor, which can change the last digit.
    expect(readFigures()).toMatch(/^100% \+13\.1[45]%$/);
  });
});

test('dividends are compared with those of the year before', async () => {
  await signIn('new@example.com');
  const [before, last] = [2, 1].map((years) => new Date().getFullYear() - years);
  const uuid = await enter(
    FUND,
    ['BUYING', 10, 100, `${before}-01-05T12:00:00Z`],
    ['DIVIDEND', 1, 20, `${before}-06-05T12:00:00Z`],
    ['DIVIDEND', 1, 30, `${last}-06-05T12:00:00Z`],
  );
  open(PortfolioDividendsScreen as ComponentType, { uuid });
  const header = await screen.findByTestId(`PORTFOLIO_DIVIDENDS_SCREEN_TAB_SECTION_HEADER_${last}`);
  expect(header.textContent).toBe(`${last}€30.0050.00%`);
});

const touch = (chart: HTMLElement, pointerId: number, clientX: number) =>
  act(async () => fireEvent.pointerDown(chart, { pointerId, clientX }));

test('the chart shows value and return at a point, and the return between two points', async () => {
  open(Page, { uuid: await enterStory() });
  fireEvent.click(await screen.findByTestId('PORTFOLIO_CHART_OPTION_all'));
  const chart = await screen.findByRole('slider');
  const press = async (key: string) => {
    await act(async () => fireEvent.keyDown(chart, { key }));
    const [change] = screen.getAllByTestId('TOGGLEABLE_RETURN');
    return `${screen.getByTestId('SECURITY_PRICE').textContent} ${change?.textContent}`;
  };
  expect(await press('Home')).toBe('€1,000.00 Absolute€0.00');
  expect(await press('ArrowRight')).toBe('€1,782.00 Absolute€357.00');
  expect(chart.getAttribute('aria-label')).toMatch(/lowest €1,000.00, highest €1,782.00$/);
  show({ portfolioChartType: ReturnType.RELATIVE });
  expect(chart.getAttribute('aria-label')).toMatch(/lowest 0%, highest \+25.05%$/);
  expect(await press('Home')).toBe('€1,000.00 Relative0.00%');
  expect(await press('ArrowRight')).toBe('€1,782.00 Relative25.05%');
  await press('Escape');

  await touch(chart, 1, 0);
  await touch(chart, 2, SIZE.width);
  await waitFor(() => expect(chart.textContent).toMatch(/^€1,000.00.*\+€357.00\+25.05%€1,782.00/));
});

test('the return of a day is measured against the last close, and the others against the purchase', async () => {
  await control('clock', { now: '2026-03-04T12:00:00Z' });
  await signIn('new@example.com');
  const variables = { isin: FUND, currency: 'EUR', period: 'intraday' };
  const { data } = await queryClient.query(GET_TIMESERIES_QUERY, { variables });
  const close = data?.eod?.value ?? 0;
  await control('quotes', { isin: FUND, currency: 'EUR', value: close * 1.1 });
  const uuid = await enter(FUND, ['BUYING', 2, close / 2, '2025-03-04T12:00:00Z']);
  show({ returnType: ReturnType.RELATIVE, portfolioChartType: ReturnType.RELATIVE });
  open(Page, { uuid });
  const readReturns = () =>
    screen.getAllByTestId('TOGGLEABLE_RETURN').map((part) => /[\d.]+%/.exec(part.textContent)?.[0]);
  // Of the portfolio, its only position and its only kind of investment.
  await waitFor(() => expect(readReturns()).toEqual(['10.00%', '10.00%', '120.00%']));
  show({ periods: { positions: ReturnPeriod.ALLTIME } });
  fireEvent.click(screen.getByTestId('PORTFOLIO_CHART_OPTION_all'));
  await waitFor(() => expect(readReturns()).toEqual(['120.00%', '120.00%', '120.00%']));
});

test.each([
  ['a fund', FUND, ['€#', '+€#', '+#%', '€#']],
  ['a bond', 'US91282CJZ59', ['#%', '-#', '-#%', '#%']],
])(
  'two fingers on the chart of %s show two prices, and the change from one to the other',
  async (_, symbol, units) => {
    await control('clock', { now: '2026-03-04T12:00:00Z' });
    open(InstrumentDetailsScreen as ComponentType, { symbol });
    const chart = await screen.findByRole('slider');
    await touch(chart, 1, 0);
    await touch(chart, 2, SIZE.width);
    const texts = await within(chart).findAllByText(/^[+-]?€?[\d.]+%?$/);
    const shown = texts.map(({ textContent }) => textContent);
    expect(shown.map((text) => text.replace(/[\d.]+/, '#'))).toEqual(units);
    const [from = 0, change, percent, to = 0] = shown.map((text) =>
      Number(text.replaceAll(/[€%]/g, '')),
    );
    expect(change).toBeCloseTo(to - from, 1);
    expect(percent).toBeCloseTo((to / from - 1) * 100, 1);
  },
);

/** Collects all amounts that the page contains from now on, also for a moment. */
const collectAmounts = () => {
  const seen = new Set<string>();
  const read = () => {
    const amounts = document.body.innerHTML.match(/[€$][\d,.]*\d/g) ?? [];
    for (const amount of amounts) seen.add(amount);
  };
  read();
  const observer = new MutationObserver(read);
  observer.observe(document.body, {
    attributes: true,
    characterData: true,
    childList: true,
    subtree: true,
  });
  return { seen, stop: () => observer.disconnect() };
};

test.each([
  ['page', Page, 'getDashboard', '€357.00'],
  ['performance', PortfolioPerformanceScreen, 'getPortfolioPerformance', '€357.00'],
  ['dividends', PortfolioDividendsScreen, 'getDashboardDividends', '€15.00'],
  ['instrument', InstrumentDetailsScreen, 'timeSeries', '€118.80'],
])(
  'no amount of the %s is shown with the sign of another currency, and the period stays',
  async (_, Screen, operation, amount) => {
    // On other days, two prices in different currencies may have the same number by chance.
    const uuid = await enterStory('2026-03-04T12:00:00Z');
    const { result } = renderHook(() => [useDashboards(), useCurrencyChange()] as const, {
      wrapper: Providers,
    });
    open(Screen as ComponentType, { uuid, symbol: FUND });
    const read = () => document.body.innerHTML;
    await waitFor(() => expect(read().includes(amount)).toBe(true));
    await act(() => store.dispatch(switchPeriod({ uuid, period: TimeseriesPeriod.YEAR })));
    const { seen, stop } = collectAmounts();
    await control('answers', { operation, kind: 'error', times: 3 });
    await act(() => result.current[1]('USD'));
    await waitFor(() => {
      const retry = screen.queryByRole('button', { name: 'Try again' });
      if (retry) fireEvent.click(retry);
      expect([read().includes(amount), /\$[1-9]/.test(read())]).toEqual([false, true]);
    });
    stop();
    const wrong = [...seen].filter(
      (text) => /^\$.*[1-9]/.test(text) && seen.has(text.replace('$', '€')),
    );
    expect(wrong).toEqual([]);
    expect(store.getState().dashboard.dashboards[uuid]?.timespan).toBe(TimeseriesPeriod.YEAR);
  },
);
