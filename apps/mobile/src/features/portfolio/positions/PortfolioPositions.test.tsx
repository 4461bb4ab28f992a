import { SortingFilters, setPortfolio } from '@korvane/portfolio';
import { defaultPosition } from '@korvane/portfolio/src/record/position';
import { ReturnPeriod } from '@korvane/settings';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import { PortfolioContextProviderMobile } from '../../../components/PortfolioContextProviderMobile';
import { setSettings } from '../../../store/settings-slice';
import { Providers, store } from '../../../testing/application';
import { PortfolioPositions } from './PortfolioPositions';

const hold = (title: string, units: number, relative: number) => ({
  ...defaultPosition,
  isin: title,
  title,
  units,
  current_value: Math.max(units, 0),
  returns: { ...defaultPosition.returns, intraday: { absolute: units * relative, relative } },
});
const positions = [hold('Little', 7, 0.2), hold('Much', 300, -0.01), hold('Oversold', -2, 0)];

const show = async (shared: boolean) => {
  act(() => void store.dispatch(setPortfolio({ uuid: 'P', positions, is_covered: shared })));
  render(
    <PortfolioContextProviderMobile shared={shared} uuid="P">
      <PortfolioPositions />
    </PortfolioContextProviderMobile>,
    { wrapper: Providers },
  );
  const rows = screen.getAllByTestId('PORTFOLIO_SCREEN_POSITION');
  fireEvent.click(screen.getByTestId('PORTFOLIO_FILTERS_BUTTON'));
  const options = within(await screen.findByRole('dialog')).getAllByRole('radio');
  return [rows, options].map((elements) => elements.map(({ textContent }) => textContent));
};

test('the owner sees positions sorted by value, and a warning for invalid ones', async () => {
  const [rows, options] = await show(false);
  expect(rows).toEqual(['Muchx300€300.00€3.00', 'Littlex7€7.00€1.40', 'Oversold-x2€0.00€0.00']);
  expect(options).toHaveLength(5);
});

test('a renamed asset has its new name at once', async () => {
  await show(false);
  const renamed = positions.map((position) => ({ ...position, title: 'Flat' }));
  act(() => void store.dispatch(setPortfolio({ uuid: 'P', positions: renamed })));
  expect(screen.getAllByText('Flat')).toHaveLength(positions.length);
});

test("hidden amounts don't affect the order that other users see", async () => {
  const [rows, options] = await show(true);
  expect(rows).toEqual(['Little20.00%', 'Oversold0.00%', 'Much1.00%']);
  expect(options).toEqual(['Since buy', 'Daily trend', 'Relative return']);
});

const { ALLTIME, INTRADAY } = ReturnPeriod;

test.each([
  [INTRADAY, SortingFilters.total, 'Relative return', 'CBA'],
  [INTRADAY, SortingFilters.total, 'Absolute return', 'BAC'],
  [INTRADAY, SortingFilters.absoluteReturn, 'Position size', 'ABC'],
  [INTRADAY, SortingFilters.absoluteReturn, 'Since buy', 'CBA'],
  [ALLTIME, SortingFilters.absoluteReturn, 'Daily trend', 'BAC'],
])('positions of the period "%s" by "%s" are sorted again by "%s"', async (...row) => {
  const [period, sorting, name, order] = row;
  const held = [hold('A', 300, 0.01), hold('B', 100, 0.1), hold('C', 7, 0.2)].map(
    (position, index) => ({
      ...position,
      returns: { ...position.returns, all: { absolute: index, relative: 0 } },
    }),
  );
  act(() => {
    store.dispatch(
      setSettings({ periods: { positions: period }, sorting: { positions: sorting } }),
    );
    store.dispatch(setPortfolio({ uuid: 'P', positions: held, is_covered: false }));
  });
  render(
    <PortfolioContextProviderMobile uuid="P">
      <PortfolioPositions />
    </PortfolioContextProviderMobile>,
    { wrapper: Providers },
  );
  fireEvent.click(screen.getByTestId('PORTFOLIO_FILTERS_BUTTON'));
  fireEvent.click(await screen.findByRole('radio', { name }));
  const read = () =>
    screen.getAllByTestId('PORTFOLIO_SCREEN_POSITION').map(({ textContent }) => textContent?.[0]);
  await waitFor(() => expect(read().join('')).toBe(order));
});
