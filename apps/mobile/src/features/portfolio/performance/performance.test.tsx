import { type PerformanceTree, setCoveredByUser, stubYearPerformance } from '@korvane/portfolio';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import { PortfolioContextProviderMobile } from '../../../components/PortfolioContextProviderMobile';
import { openPortfolio } from '../../../components/transactions/testing';
import { connectSandbox, control, Providers, Screens, store } from '../../../testing/application';
import { LIGHT_THEME } from '../../../theme/themes';
import { getColor } from './get-color';
import { PerformanceHeatMap } from './PerformanceHeatMap';
import { PortfolioPerformance } from './PortfolioPerformance';
import { PortfolioPerformanceScreen } from './PortfolioPerformanceScreen';

connectSandbox();

/** The preview on a portfolio's page, with a button that opens the screen. */
const Preview = ({ route }: { route?: { params?: { uuid?: string } } }) => (
  <PortfolioContextProviderMobile uuid={route?.params?.uuid}>
    <PortfolioPerformance />
  </PortfolioContextProviderMobile>
);

const open = async () => {
  const initialParams = { uuid: await openPortfolio() };
  const screens = [
    { name: 'PREVIEW', component: Preview, initialParams },
    { name: 'PERFORMANCE', component: PortfolioPerformanceScreen },
  ];
  render(<Screens screens={screens} />, { wrapper: Providers });
  return initialParams.uuid;
};

const showMore = async () =>
  fireEvent.click(await screen.findByTestId('PORTFOLIO_SCREEN_REALIZED_RETURNS_BUTTON'));

const findTab = (name: string) => screen.findByRole('tabpanel', { name });

/** Reads the label of the last figure in a row. */
const hear = (row: HTMLElement) =>
  within(row).getAllByRole('img').at(-1)?.getAttribute('aria-label') ?? '';
const hearTotal = (tab: HTMLElement, id: 'TOTAL_RETURN' | 'TTWROR') =>
  hear(within(tab).getByTestId(`PORTFOLIO_PERFORMANCE_SCREEN_${id}`));

const readNumber = (text: string) => Number(text.replace('−', '-').replaceAll(/[^\d.-]/g, ''));

/** Reads the percentages from the labels of a chart. */
const readChart = (tab: HTMLElement) =>
  within(tab)
    .getAllByRole('img', { name: /^[^€]+: .*%$/ })
    .map((cell) => cell.getAttribute('aria-label')?.split(': ') ?? [])
    .map(([name = '', percent = '']) => [name, readNumber(percent)] as const);

const grow = (returns: readonly (readonly [string, number])[]) =>
  (returns.reduce((all, [, percent]) => all * (1 + percent / 100), 1) - 1) * 100;

test('the preview, the screen and all charts show the same returns', async () => {
  await open();
  const preview = await screen.findByTestId('PORTFOLIO_SCREEN_REALIZED_RETURNS_VALUE');
  await waitFor(() => expect(preview.textContent).toContain('€'));
  const total = hear(preview);
  await showMore();
  const alltime = await findTab('Alltime');
  expect(hearTotal(alltime, 'TOTAL_RETURN')).toBe(total);
  const ttwror = readNumber(hearTotal(alltime, 'TTWROR'));
  const years = readChart(alltime);
  expect(grow(years)).toBeCloseTo(ttwror, 0);

  const [year = '', ofYear = 0] = years.at(-2) ?? [];
  fireEvent.click(screen.getByRole('tab', { name: year }));
  const tab = await findTab(year);
  const months = readChart(tab);
  expect(months).toHaveLength(12);
  expect(grow(months)).toBeCloseTo(ofYear, 0);
  expect(readNumber(hearTotal(tab, 'TTWROR'))).toBeCloseTo(ofYear, 1);
});

test.each([
  [-0.05, 'VeryLow', '-5'],
  [-0.02, 'Lower', '-2'],
  [0, 'Neutral', '0'],
  [0.02, 'High', '2'],
  [0.05, 'VeryHigh', '5'],
] as const)(
  'the color of the heat map for a return of %d is "%s", and the text %s',
  (ttwror, band, percent) => {
    const { insights } = stubYearPerformance('EUR');
    const period = { insights: { ...insights, ttwror }, timeseries: [{ date: '', ttwror }] };
    const palette = LIGHT_THEME.palette as Parameters<typeof getColor>[1];
    const color = palette[`performanceHeatmapChartHeat${band}`];
    expect(getColor(period, palette)[0]).toBe(color);
    const data = { byYear: { 2024: { byQuarter: { 1: period } } } } as unknown as PerformanceTree;
    render(<PerformanceHeatMap data={data} period="2024" />, { wrapper: Providers });
    expect(screen.getByLabelText(`Q1 2024: ${percent} %`)).toBeTruthy();
  },
);

test("hidden amounts are not in the page's HTML", async () => {
  const uuid = await open();
  act(() => void store.dispatch(setCoveredByUser({ uuid, value: true })));
  const preview = await screen.findByTestId('PORTFOLIO_SCREEN_REALIZED_RETURNS');
  await waitFor(() => expect(preview.textContent).toContain('%'));
  await showMore();
  const alltime = await findTab('Alltime');
  expect(preview.outerHTML + alltime.outerHTML).not.toContain('€');
  expect(hearTotal(alltime, 'TTWROR')).toContain('%');
});

test('the performance can be reloaded after a failed request', async () => {
  await control('answers', { operation: 'getPortfolioPerformance', kind: 'error', times: 1 });
  await open();
  fireEvent.click(await screen.findByText('Try again'));
  await waitFor(() =>
    expect(screen.getByTestId('PORTFOLIO_SCREEN_REALIZED_RETURNS').textContent).toContain('%'),
  );
});
