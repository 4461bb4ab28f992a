import { AUTH_REDUCER_KEY, authReducer } from '@korvane/auth';
import { keyValueStorage } from '@korvane/platform';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { persistReducer, persistStore } from 'redux-persist';
import { settingsReducer } from './settings-slice';

const rootReducer = combineReducers({
  [AUTH_REDUCER_KEY]: authReducer,
  settings: settingsReducer,
});

export type RootState = ReturnType<typeof rootReducer>;

const persistence = {
  key: 'root',
  version: 12,
  storage: keyValueStorage,
  timeout: 10_000,
  // The token isn't among them: it belongs into the secure storage.
  whitelist: ['settings'],
};

export const store = configureStore({
  reducer: persistReducer(persistence, rootReducer),
  // The persistence dispatches functions, which the container's own check would refuse.
  middleware: (getDefault) => getDefault({ serializableCheck: false }),
});

export const persistor = persistStore(store);
