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

test('an analysis is asked for, waited for, and there to be read again', async () => {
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
  await screen.findByText(/^Portfolio Score \d+\/100$/);
  await screen.findByText('Show more');

  // Who doesn't wait for a new one finds it later.
  act(() => navigationRef.current?.goBack());
  await create();
  await waitFor(() => expect(screen.queryByText('Show more')).toBeNull());
  act(() => navigationRef.current?.goBack());
  fireEvent.click(await screen.findByText('Show more', {}, { timeout: 8000 }));
  await screen.findByText(/^Portfolio Score \d+\/100$/);
  fireEvent.click(screen.getByText(/^Diversification [\d.]+\/10$/));
  await screen.findByText(/^USA - \$[\d.]+$/);
  act(() => void store.dispatch(setCoveredByUser({ uuid: 'aggregated', value: true })));
  screen.getByText('USA');
});
