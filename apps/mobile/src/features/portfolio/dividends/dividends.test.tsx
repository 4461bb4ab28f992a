import { beginPage, getDashboardOverview, select, setCoveredByUser } from '@korvane/portfolio';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import { sumBy } from 'es-toolkit/math';
import type { ComponentProps } from 'react';
import { PortfolioContextProviderMobile } from '../../../components/PortfolioContextProviderMobile';
import { openPortfolio } from '../../../components/transactions/testing';
import {
  connectSandbox,
  control,
  getToken,
  Providers,
  queryClient,
  Screens,
  store,
} from '../../../testing/application';
import { DividendsTabFooter } from './DividendsTabFooter';
import { PortfolioDividends } from './PortfolioDividends';
import { PortfolioDividendsScreen } from './PortfolioDividendsScreen';

connectSandbox();

type Figures = Omit<ComponentProps<typeof DividendsTabFooter>, 'route'>;

/** The preview on a portfolio's page, with a button that opens the screen. */
const Preview = ({ route }: { route?: { params?: { uuid?: string } } }) => (
  <PortfolioContextProviderMobile uuid={route?.params?.uuid}>
    <PortfolioDividends />
  </PortfolioContextProviderMobile>
);

const open = async (initialRouteName = 'PREVIEW') => {
  const initialParams = { uuid: await openPortfolio() };
  const screens = [
    { name: 'PREVIEW', component: Preview, initialParams },
    { name: 'PORTFOLIO_DIVIDENDS', component: PortfolioDividendsScreen, initialParams },
  ];
  render(<Screens initialRouteName={initialRouteName} screens={screens} />, { wrapper: Providers });
  return initialParams.uuid;
};

const showMore = async () => fireEvent.click(await screen.findByTestId('DIVIDENDS_BUTTON'));

const readAmount = (text: string | null | undefined) =>
  Number(/€([\d,.]+)/.exec(text ?? '')?.[1]?.replaceAll(',', ''));

/** Reads the labels of the bars. */
const readBars = (tab: HTMLElement) =>
  within(tab)
    .getAllByLabelText(/: €/)
    .map((bar) => bar.getAttribute('aria-label') ?? '');

test('the months add up to their year, the years to the total, and the list has the same amounts as the chart', async () => {
  await open();
  await showMore();
  const alltime = await screen.findByRole('tabpanel');
  const bars = readBars(alltime);
  const [year = '', total] =
    bars
      .filter((bar) => readAmount(bar) > 0)
      .at(-2)
      ?.split(': ') ?? [];
  const header = await within(alltime).findByTestId(
    `PORTFOLIO_DIVIDENDS_SCREEN_TAB_SECTION_HEADER_${year}`,
  );
  const listed = within(header).getByTestId('DIVIDENDS_TOTAL_VALUE').textContent;
  expect(readAmount(listed)).toBe(readAmount(total));

  fireEvent.click(screen.getByRole('tab', { name: year }));
  const months = readBars(await screen.findByRole('tabpanel', { name: year }));
  expect(months).toHaveLength(12);
  const sum = months.reduce((all, month) => all + readAmount(month), 0);
  expect(sum).toBeCloseTo(readAmount(total), 1);
});

test.each([
  ['2025', 'Net received €24.00'],
  ['2026', 'Yearly total€60.00'],
])('the total of %s counts only paid dividends as received', (route, text) => {
  const toYear = (amount: number, paidAmount: number | null) => ({ amount, paidAmount });
  const byYear = { 2025: toYear(24, 24), 2026: toYear(60, null) };
  const figures = {
    dividendsInsights: { alltime: { byYear } },
    kpis: { total: 24, total_brutto: 30 },
  };
  render(<DividendsTabFooter {...(figures as never as Figures)} route={route} />, {
    wrapper: Providers,
  });
  const total = screen.getByTestId('PORTFOLIO_DIVIDENDS_SCREEN_PORTFOLIO_KPI_TOTAL');
  expect(total.textContent).toBe(text);
});

test("hidden amounts are not in the page's HTML", async () => {
  const uuid = await open();
  act(() => void store.dispatch(setCoveredByUser({ uuid, value: true })));
  expect((await screen.findByTestId('DIVIDENDS_SECTION')).outerHTML).not.toContain('€');
  await showMore();
  const alltime = await screen.findByRole('tabpanel');
  expect(alltime.outerHTML).toContain('Apple');
  expect(alltime.outerHTML).not.toContain('€');
});

test('the screen shows at once what is known, and then a dividend from another device', async () => {
  const uuid = await open();
  await act(async () => {
    store.dispatch(select(uuid));
    await store.dispatch(beginPage(uuid));
  });
  await screen.findByTestId('DIVIDENDS_SECTION');
  const { id } = getDashboardOverview(queryClient, uuid);
  const payload = `{ dashboard: ${id}, isin: "US0378331005", price: 1, price_currency: "EUR",
    timestamp: "2024-02-01T12:00:00Z", transaction_type: "DIVIDEND", units: 1000 }`;
  const answer = await fetch('/', {
    method: 'POST',
    headers: {
      Authorization: `Token ${await getToken('demo@example.com')}`,
      'Content-Type': 'application/json',
    },
    body: JSON.stringify({ query: `mutation { createTransaction(payload: ${payload}) { id } }` }),
  });
  expect(await answer.text()).toContain('"createTransaction":');

  await showMore();
  const alltime = await screen.findByRole('tabpanel');
  const readTotal = () => sumBy(readBars(alltime), readAmount);
  const known = readTotal();
  await waitFor(() => expect(readTotal()).toBeGreaterThan(known + 500));
});

test.each([
  ['PREVIEW', 'DIVIDENDS_BUTTON'],
  ['PORTFOLIO_DIVIDENDS', 'DIVIDENDS_BAR_CHART'],
])('%s can be reloaded after a failed request', async (place, testId) => {
  await control('answers', { operation: 'getDashboardDividends', kind: 'error', times: 1 });
  await open(place);
  fireEvent.click(await screen.findByText('Try again'));
  expect(await screen.findByTestId(testId)).toBeTruthy();
});
