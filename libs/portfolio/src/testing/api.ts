import { instrumentsCacheResolvers } from '@korvane/instruments';
import { mergeCacheResolvers } from '@korvane/query';
import { type Answer, answerRequests, delayAnswers, type Request } from '@korvane/testing';
import { setUpClient } from '@korvane/testing/client';
import { createSlice } from '@reduxjs/toolkit';
import { cacheResolvers } from '../cache-resolvers';
import { createDashboardSlice } from '../store/dashboard-slice';
import { initialDashboardState } from '../store/dashboard-state';

/** The store and the API client of a signed-in member, set up as in the application. */
export const setUpPortfolioClient = (headers?: () => Record<string, string>) => {
  const settings = createSlice({
    name: 'settings',
    initialState: { currency: 'EUR' },
    reducers: { setCurrency: (_, { payload }: { payload: string }) => ({ currency: payload }) },
  });
  const client = setUpClient({
    cacheResolvers: mergeCacheResolvers(instrumentsCacheResolvers, cacheResolvers),
    headers,
    reducers: {
      dashboard: createDashboardSlice(initialDashboardState).reducer,
      settings: settings.reducer,
    },
  });
  return { ...client, setCurrency: settings.actions.setCurrency };
};

/**
 * The same with an API that answers with this function. If it throws, the request fails as without
 * a network.
 */
export const setUpPortfolioApi = (answer: (request: Request) => Answer | Promise<Answer>) => ({
  ...setUpPortfolioClient(),
  requests: answerRequests(answer),
});

/** An API whose answers the test sends when it wants to, in any order. */
export const setUpSlowApi = () => {
  const { answer, waiting } = delayAnswers();
  return { ...setUpPortfolioApi(answer), waiting };
};
