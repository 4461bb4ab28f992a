import { instrumentsCacheResolvers } from '@korvane/instruments';
import { mergeCacheResolvers } from '@korvane/query';
import { type Answer, answerRequests, delayAnswers, type Request } from '@korvane/testing';
import * as testing from '@korvane/testing/client';
import { createSlice } from '@reduxjs/toolkit';
import { cacheResolvers } from '../cache-resolvers';
import { createDashboardSlice } from '../store/dashboard-slice';
import { initialDashboardState } from '../store/dashboard-state';

/** The store and the API client of somebody who is signed in, as the application sets them up. */
export const setUpClient = (headers?: () => Record<string, string>) => {
  const settings = createSlice({
    name: 'settings',
    initialState: { currency: 'EUR' },
    reducers: { setCurrency: (_, { payload }: { payload: string }) => ({ currency: payload }) },
  });
  const client = testing.setUpClient({
    cacheResolvers: mergeCacheResolvers(instrumentsCacheResolvers, cacheResolvers),
    headers,
    reducers: {
      dashboard: createDashboardSlice(initialDashboardState).reducer,
      settings: settings.reducer,
    },
  });
  return { ...client, setCurrency: settings.actions.setCurrency };
};

/** The same with an API that answers with this function. Throwing cuts the line. */
export const setUpApi = (answer: (request: Request) => Answer | Promise<Answer>) => ({
  ...setUpClient(),
  requests: answerRequests(answer),
});

/** An API whose answers the test gives when it wants to, in any order. */
export const setUpSlowApi = () => {
  const { answer, waiting } = delayAnswers();
  return { ...setUpApi(answer), waiting };
};
