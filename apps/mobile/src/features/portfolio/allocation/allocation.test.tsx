import { InstrumentCategoryEnum as Category } from '@korvane/gql';
import { setPortfolio } from '@korvane/portfolio';
import { defaultPosition, type Position } from '@korvane/portfolio/src/record/position';
import { act, fireEvent, render, screen, within } from '@testing-library/react';
import { PortfolioContextProviderMobile } from '../../../components/PortfolioContextProviderMobile';
import { Providers, Screens, store } from '../../../testing/application';
import { PortfolioAnalytics } from './PortfolioAnalytics';
import { PortfolioAnalyticsScreen } from './PortfolioAnalyticsScreen';

const hold = (title: string, category: Category, value: number): Position => ({
  ...defaultPosition,
  isin: title,
  title,
  category,
  instrument: { ...defaultPosition.instrument, category } as Position['instrument'],
  current_value: value,
  unrealized_gain_purchase_price: value / 2,
});

const fill = (positions: Position[]) =>
  act(() => void store.dispatch(setPortfolio({ uuid: 'P', positions, total: 1000 })));

const Preview = () => (
  <PortfolioContextProviderMobile uuid="P">
    <PortfolioAnalytics />
  </PortfolioContextProviderMobile>
);

const open = (initialParams?: object) =>
  render(
    <Screens
      initialRouteName={initialParams && 'DASHBOARD_ANALYTICS'}
      screens={[
        { name: 'PREVIEW', component: Preview },
        { name: 'DASHBOARD_ANALYTICS', component: PortfolioAnalyticsScreen, initialParams },
      ]}
    />,
    { wrapper: Providers },
  );

const readRows = () =>
  screen.queryAllByTestId('PORTFOLIO_SCREEN_ANALYTICS_ITEM').map(({ textContent }) => textContent);

/** Jsdom has no layout, so all positions are relative to the corner of the window. */
const touch = (x: number, y: number) => {
  const chart = screen.getAllByTestId('PORTFOLIO_SCREEN_ANALYTICS_CHART').at(-1) as HTMLElement;
  fireEvent.mouseDown(chart, { button: 0, clientX: x, clientY: y });
  fireEvent.mouseUp(chart, { button: 0, clientX: x, clientY: y });
  return chart.textContent;
};

beforeEach(() =>
  fill([
    hold('Apple', Category.STOCK, 450),
    hold('Bitcoin', Category.CRYPTO, 300),
    hold('Siemens', Category.STOCK, 250),
  ]),
);

test('a portfolio that failed to load can be reloaded', () => {
  fill([]);
  open({ uuid: 'P' });
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
  act(() => void store.dispatch(setPortfolio({ uuid: 'P', failed: true })));
  fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});

test('the preview describes a selected slice, and a row opens its group', () => {
  open();
  expect(readRows()).toEqual(['Stocks70%€350.00', 'Crypto30%€150.00']);
  const chart = screen.getByTestId('PORTFOLIO_SCREEN_ANALYTICS_CHART');
  expect(chart.textContent).toBe('Portfolio Value€1,000.00');
  const width = Number.parseFloat(chart.style.width);
  expect(touch(2, width / 2 - 5)).toBe('Crypto30%');
  expect(touch(2, width / 2 - 5)).toBe('Portfolio Value€1,000.00');
  touch(width - 2, width / 2);
  fill([hold('Bitcoin', Category.CRYPTO, 1000)]);
  expect(chart.textContent).toBe('Portfolio Value€1,000.00');

  fireEvent.click(screen.getByText('Crypto'));
  expect(readRows()).toContain('Bitcoin100%€500.00');
});

test('a group is opened and closed by its row or its slice', () => {
  open({ uuid: 'P', initialTab: 'types' });
  const panel = within(screen.getByRole('tabpanel', { name: 'Type' }));
  expect(readRows()).toEqual(['Stocks70%€350.00', 'Crypto30%€150.00']);
  fireEvent.click(panel.getByText('Stocks'));
  expect(readRows()).toEqual(['Apple64.29%€225.00', 'Siemens35.71%€125.00']);

  const width = Number.parseFloat(
    panel.getByTestId('PORTFOLIO_SCREEN_ANALYTICS_CHART').style.width,
  );
  expect(touch(2, width / 2 - 2)).toBe('€450.00of Stocks Value');
  // A new price moves the group to another index, and it stays open.
  fill([hold('Apple', Category.STOCK, 100), hold('Siemens', Category.STOCK, 250)]);
  expect(touch(width / 2, width / 2)).toBe('€350.00of Portfolio Value');
  touch(width / 2, width / 2);
  expect(readRows()).toEqual(['Stocks100%€175.00']);
});
