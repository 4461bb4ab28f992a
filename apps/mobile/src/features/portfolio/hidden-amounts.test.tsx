import { select, setCoveredByUser } from '@korvane/portfolio';
import { ReturnType } from '@korvane/settings';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import type { ChartPoint } from '../../components/chart/model/point';
import { PortfolioContextProviderMobile } from '../../components/PortfolioContextProviderMobile';
import { openPortfolio } from '../../components/transactions/testing';
import type { ScreenDescription } from '../../navigation/screen-description';
import { connectSandbox, Providers, Screens, store } from '../../testing/application';
import { isLoading, readAmounts, readPage } from '../../testing/read-page';
import { InstrumentDetailsScreen } from '../instrument/InstrumentDetailsScreen';
import { InstrumentPositionTransactionsScreen } from '../instrument/position/InstrumentPositionTransactionsScreen';
import { PortfolioAnalyticsScreen } from './allocation/PortfolioAnalyticsScreen';
import { PortfolioDividendsScreen } from './dividends/PortfolioDividendsScreen';
import { Portfolio } from './page/Portfolio';
import { DETAILS } from './testing';
import { PortfolioTransactionsScreen } from './transactions/PortfolioTransactionsScreen';
import { useSelectionTexts } from './value/use-selection-texts';
import { ValuesVisibilitySwitcher } from './value/ValuesVisibilitySwitcher';

connectSandbox();

const APPLE = { symbol: 'US0378331005', short_name: 'Apple', category: 'stock', splits: [] };

const Page = ({ route }: { route: { params: { uuid: string } } }) => (
  <Portfolio subscribe={false} uuid={route.params.uuid} />
);

interface Row {
  name: string;
  component: NonNullable<ScreenDescription['component']>;
  last: string | RegExp;
  tab?: string;
}

test.each<Row>([
  { name: 'the page', component: Page, last: /Show more: Dividends.+Received x/ },
  ...DETAILS,
  {
    name: 'the dividends of a year',
    component: PortfolioDividendsScreen,
    last: 'YoY growth',
    tab: String(new Date().getFullYear() - 1),
  },
  {
    name: 'the allocation to types',
    component: PortfolioAnalyticsScreen,
    last: 'Collectibles',
    tab: 'Type',
  },
  { name: 'the transactions', component: PortfolioTransactionsScreen, last: 'Received x' },
  {
    name: 'the position in an instrument',
    component: InstrumentDetailsScreen,
    last: 'Received dividends',
    tab: 'Portfolio',
  },
  {
    name: 'the transactions with an instrument',
    component: InstrumentPositionTransactionsScreen,
    last: 'Bought x',
  },
])(
  '"Hide" hides all amounts of $name, also from screen readers',
  async ({ component, last, tab }) => {
    const uuid = await openPortfolio();
    act(() => void store.dispatch(select(uuid)));
    render(
      <>
        <PortfolioContextProviderMobile uuid={uuid}>
          <ValuesVisibilitySwitcher />
        </PortfolioContextProviderMobile>
        <Screens screens={[{ name: 'S', component, initialParams: { ...APPLE, uuid } }]} />
      </>,
      { wrapper: Providers },
    );
    if (tab) fireEvent.click(await screen.findByRole('tab', { name: tab }));
    const find = () => (tab ? screen.getByRole('tabpanel', { name: tab }) : document.body);
    const press = (text: string) => fireEvent.click(screen.getAllByText(text)[0] as HTMLElement);
    await waitFor(() => {
      expect(readPage(find())).toMatch(last);
      expect(isLoading()).toBe(false);
    });
    const { length } = readAmounts(find());
    expect(length).toBeGreaterThan(1);
    press('Hide');
    const rest = readAmounts(find());
    press('Show');
    expect(rest).toEqual([]);
    expect(readAmounts(find())).toHaveLength(length);
  },
);

test('"Hide" hides the amounts of the points that are selected in the chart', () => {
  const toPoint = (total: number) => ({ total, relative_return: total / 100 - 1, cash_in: 0 });
  const [first, last] = [toPoint(100), toPoint(120)] as unknown as [ChartPoint, ChartPoint];
  const chart = { uuid: 'P', threshold: 100, timeseries: [], returnType: ReturnType.ABSOLUTE };
  const { result } = renderHook(() => useSelectionTexts(chart), {
    wrapper: ({ children }) => (
      <Providers>
        <PortfolioContextProviderMobile uuid="P">{children}</PortfolioContextProviderMobile>
      </Providers>
    ),
  });
  const read = () => {
    const { absolute, relative } = result.current.getSelectionPerformance(first, last);
    return [result.current.getSelectionPointLabel(last), absolute, relative];
  };
  expect(read()).toEqual(['€120.00', '+€20.00', '+20%']);
  act(() => void store.dispatch(setCoveredByUser({ uuid: 'P', value: true })));
  expect(read()).toEqual(['', '', '+20%']);
});
