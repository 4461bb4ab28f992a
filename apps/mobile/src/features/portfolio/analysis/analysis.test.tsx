import { setCoveredByUser } from '@korvane/portfolio';
import { FeatureFlagsProvider } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { navigationRef } from '../../../navigation/service';
import { getUnleashClient } from '../../../store/feature-flags';
import { connectSandbox, Providers, Screens, signIn, store } from '../../../testing/application';
import { PortfolioAnalysis } from './PortfolioAnalysis';
import { PortfolioAnalysisStack } from './PortfolioAnalysisStack';

connectSandbox();

const Portfolio = () => <PortfolioAnalysis uuid="aggregated" />;

test('an analysis is created, loaded and opened again', async () => {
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
  const create = async () =>
    fireEvent.click(await screen.findByText('Start analyzing your portfolio with AI'));
  await create();
  await screen.findByText(/^\d+\/100$/);
  await screen.findByText('Show more');
  expect(screen.getAllByText('1 / 100 Analysis used')).toHaveLength(2);

  // The analysis is also completed if the user leaves the screen.
  act(() => navigationRef.current?.goBack());
  await create();
  await waitFor(() => expect(screen.queryByText('Show more')).toBeNull());
  act(() => navigationRef.current?.goBack());
  fireEvent.click(await screen.findByText('Show more', {}, { timeout: 8000 }));
  await screen.findByText(/^\d+\/100$/);
  fireEvent.click(screen.getByRole('button', { name: /^Diversification/ }));
  const share = (await screen.findByText('USA')).closest('[data-testid="RATIO"]');
  const [, ratio] = /^USA([\d.]+)%\$\d+(?:\.\d+)?$/.exec(share?.textContent ?? '') ?? [];
  expect(Number(ratio)).toBeGreaterThan(0);
  act(() => void store.dispatch(setCoveredByUser({ uuid: 'aggregated', value: true })));
  expect(share?.textContent).toBe(`USA${ratio}%`);
  act(() => void store.dispatch(setCoveredByUser({ uuid: 'aggregated', value: false })));
  act(() => navigationRef.current?.goBack());
  expect(screen.getAllByText('2 / 100 Analysis used')).toHaveLength(2);
  fireEvent.click(screen.getByRole('button', { name: /^Fees/ }));
  expect((await screen.findByText('Costs')).parentElement?.textContent).toMatch(/^Costs[\d.]+$/);
});
