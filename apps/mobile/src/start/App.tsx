import { AuthProvider, ClientAuth } from '@korvane/auth';
import { QueryProvider } from '@korvane/query';
import { initI18n } from '@korvane/translations';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { AppNavigator } from '../navigation/AppNavigator';
import { queryClient } from './clients';
import { initAuth } from './init-auth';
import { persistor, store } from './store';
import { ThemeWrapper } from './ThemeWrapper';

initI18n(store.getState().settings.locale);

export const App = () => (
  <Provider store={store}>
    <PersistGate persistor={persistor} onBeforeLift={initAuth}>
      <AuthProvider value={ClientAuth}>
        <QueryProvider queryClient={queryClient}>
          <ThemeWrapper>
            <SafeAreaProvider>
              <AppNavigator />
            </SafeAreaProvider>
          </ThemeWrapper>
        </QueryProvider>
      </AuthProvider>
    </PersistGate>
  </Provider>
);
