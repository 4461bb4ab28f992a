import { Auth, AuthProvider, createSimpleAuthStrategy } from '@korvane/auth';
import { GetOnboardingDocument } from '@korvane/gql';
import { GraphqlClient, QueryClient, QueryProvider } from '@korvane/query';
import { sleep } from '@korvane/utils';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { createTrackerAppOpens } from './app-opens';

test.each([
  ['the very first start', 0, null, 'COMPLETED', 1],
  ['a later start of a guest', 3, null, 'COMPLETED', 0],
  ['a user in the middle of the onboarding', 3, 'token', 'PROFILE', 0],
  ['a user who finishes the onboarding meanwhile', 3, 'token', 'PROFILE COMPLETED', 0],
  ['a user who has finished the onboarding before', 3, 'token', 'COMPLETED', 1],
  ['a user without a record of the onboarding', 3, 'token', 'none', 1],
])('%s', async (_, opens, token, statuses, expected) => {
  const auth = new Auth(createSimpleAuthStrategy(token));
  const queryClient = new QueryClient(new GraphqlClient(''));
  const track = jest.fn();
  const useTrackOpenApp = createTrackerAppOpens({ useTrack: () => track, useOpens: () => opens });
  renderHook(useTrackOpenApp, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <AuthProvider value={auth}>
        <QueryProvider queryClient={queryClient}>{children}</QueryProvider>
      </AuthProvider>
    ),
  });
  for (const status of statuses.split(' ')) {
    await act(async () => {
      // `CoreDataGate` loads the user a moment later.
      queryClient.getCache().writeQuery({
        query: GetOnboardingDocument,
        data: {
          onboarding: status === 'none' ? null : { __typename: 'Onboarding', status },
        } as never,
      });
      await sleep(20);
    });
  }
  expect(track).toHaveBeenCalledTimes(expected);
});
