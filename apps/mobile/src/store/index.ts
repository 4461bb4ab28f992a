import type { Auth } from '@korvane/auth';
import type { QueryClient } from '@korvane/query';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import auth from './auth-slice';
import dashboard from './dashboard-slice';
import drafts from './drafts-slice';
import { FeatureOnboardingReducer } from './feature-onboarding-slice';
import helpers from './helpers-slice';
import { startPersistence, withRestore } from './persistence';
import { services } from './services';
import settings from './settings-slice';
import tracking from './tracking-slice';

export const rootReducer = combineReducers({
  auth,
  dashboard,
  settings,
  tracking,
  helpers,
  drafts,
  featureOnboarding: FeatureOnboardingReducer,
});

export type RootState = ReturnType<typeof rootReducer>;

/** Creates the store, and starts to restore and store its state. */
export const createStore = (
  preloadedState: Partial<RootState> = {},
  authClient: Auth,
  queryClient: QueryClient,
) => {
  const store = configureStore({
    reducer: withRestore(rootReducer),
    preloadedState: preloadedState as never,
    middleware: (getDefault) =>
      getDefault({
        thunk: {
          extraArgument: { getAuthClient: () => authClient, getQueryClient: () => queryClient },
        },
        // In development, these checks would go through every position at each change of a price.
        serializableCheck: false,
        immutableCheck: { ignoredPaths: ['dashboard'] },
      }),
  });
  const persistor = startPersistence(store);
  Object.assign(services, { store, persistor });
  return { store, persistor };
};

export type AppStore = ReturnType<typeof createStore>['store'];
