import type { Auth } from '@korvane/auth';
import type { QueryClient } from '@korvane/query';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { persistReducer, persistStore } from 'redux-persist';
import auth from './auth-slice';
import dashboard from './dashboard-slice';
import drafts from './drafts-slice';
import featureOnboarding from './feature-onboarding-slice';
import helpers from './helpers-slice';
import { createPersistence } from './persistence';
import { services } from './services';
import settings from './settings-slice';
import { STORED_SLICES } from './stored-fields';
import tracking from './tracking-slice';

export const rootReducer = combineReducers({
  auth,
  dashboard,
  settings,
  tracking,
  helpers,
  drafts,
  featureOnboarding,
});

export type RootState = ReturnType<typeof rootReducer>;

/** The one store of the process, and what restores it. */
export const createStore = (
  preloadedState: Partial<RootState> = {},
  authClient: Auth,
  queryClient: QueryClient,
) => {
  const store = configureStore({
    reducer: persistReducer<RootState>(
      createPersistence(STORED_SLICES, (action) => store.dispatch(action)),
      rootReducer,
    ),
    preloadedState: preloadedState as never,
    middleware: (getDefault) =>
      getDefault({
        thunk: {
          extraArgument: { getAuthClient: () => authClient, getQueryClient: () => queryClient },
        },
        // The persistence dispatches functions, which the container's own check would refuse.
        serializableCheck: false,
        // Nor should it walk through every position whenever a price moves.
        immutableCheck: { ignoredPaths: ['dashboard'] },
      }),
  });
  services.store = store;
  // At once, so that whatever changes from now on is known as a change to other windows.
  const persistor = persistStore(store, null, () => void persistor.flush());
  return { store, persistor };
};

export type AppStore = ReturnType<typeof createStore>['store'];
