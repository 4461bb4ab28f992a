import { setPortfolio } from '@korvane/portfolio';
import { defaultPosition } from '@korvane/portfolio/src/record/position';
import { act, fireEvent, render, screen, within } from '@testing-library/react';
import { PortfolioContextProviderMobile } from '../../../components/PortfolioContextProviderMobile';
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

test("hidden amounts don't affect the order that other users see", async () => {
  const [rows, options] = await show(true);
  expect(rows).toEqual(['Little20.00%', 'Oversold0.00%', 'Much1.00%']);
  expect(options).toEqual(['Since buy', 'Daily trend', 'Relative return']);
});
