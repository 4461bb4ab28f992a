import { waitFor } from '@testing-library/react';
import { getDashboard } from '../store/dashboard-state';
import { setUpPortfolioApi } from '../testing/api';
import { createContents, createPosition } from '../testing/contents';
import { createBaseDashboardSubscription } from './watch-dashboard';

test.each([
  [
    'contents',
    createContents([createPosition('A', 110)]),
    { failed: false, loaded: true, total: 1100 },
  ],
  ['an error', { errors: [{ message: 'broken' }] }, { failed: true, loaded: false }],
])('a watched portfolio is loading until the API answers with %s', async (_, answer, outcome) => {
  const { queryClient, store } = setUpPortfolioApi(() => answer);
  const watched = { uuid: 'P', currency: 'EUR' };
  const subscription = createBaseDashboardSubscription(watched, { ...store, queryClient });
  const read = () => getDashboard(store.getState(), 'P');
  expect(read()).toMatchObject({ failed: false, loading: true });
  await waitFor(() => expect(read()).toMatchObject({ ...outcome, loading: false }));
  subscription.unsubscribe();
});
