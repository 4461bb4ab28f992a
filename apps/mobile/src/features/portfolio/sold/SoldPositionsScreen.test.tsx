import { setPortfolio } from '@korvane/portfolio';
import { defaultPosition } from '@korvane/portfolio/src/record/position';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Providers, Screens, store } from '../../../testing/application';
import { SoldPositionsScreen } from './SoldPositionsScreen';

const SOLD = { name: 'SOLD', component: SoldPositionsScreen, initialParams: { uuid: 'P' } };

const setSold = (total: string[], partial: string[]) => {
  const toPositions = (titles: string[]) =>
    titles.map((title) => ({ ...defaultPosition, isin: title, title }));
  const sold = { total: toPositions(total), partial: toPositions(partial) };
  act(() => void store.dispatch(setPortfolio({ uuid: 'P', sold })));
};

test('when the open list becomes empty, the other one is shown', () => {
  setSold(['Siemens'], ['NVIDIA']);
  render(<Screens screens={[SOLD]} />, { wrapper: Providers });
  fireEvent.click(screen.getByRole('tab', { name: 'Partially sold' }));
  expect(screen.getByRole('tabpanel').textContent).toContain('NVIDIA');
  setSold(['Siemens'], []);
  expect(screen.getByRole('tabpanel').textContent).toContain('Siemens');
});

test('a withdrawal from an account is not shown as a sale', () => {
  const account = { ...defaultPosition, category: 'cash' as const, title: 'Savings' };
  const sold = { total: [], partial: [account, { ...defaultPosition, title: 'NVIDIA' }] };
  store.dispatch(setPortfolio({ uuid: 'P', sold }));
  render(<Screens screens={[SOLD]} />, { wrapper: Providers });
  expect(screen.getByText('NVIDIA')).toBeTruthy();
  expect(screen.queryByText('Savings')).toBeNull();
});
