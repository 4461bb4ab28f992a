import { AuthProvider, ClientAuth } from '@korvane/auth';
import { PricingProvider } from '@korvane/instruments';
import { type QueryClient, QueryProvider } from '@korvane/query';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ThemeWrapper } from '../components/ThemeWrapper';
import type { AppStore } from '../store';
import type { Persistor } from '../store/persistence';
import { WS_QUOTES_URL } from '../utils/config';
import { ControlProvider } from './ControlProvider';
import { IntlWrapper } from './IntlWrapper';
import { initAuth } from './init-auth';
import { StateGate } from './StateGate';

interface Props {
  store: AppStore;
  persistor: Persistor;
  queryClient: QueryClient;
  children: ReactNode;
}

/** The providers for all screens. Draws nothing before the stored state is restored. */
export const Main = ({ store, persistor, queryClient, children }: Props) => (
  <Provider store={store}>
    <StateGate persistor={persistor} onRestored={() => initAuth(store)}>
      <AuthProvider value={ClientAuth}>
        <QueryProvider queryClient={queryClient}>
          <IntlWrapper>
            <ThemeWrapper>
              <ControlProvider>
                <PricingProvider url={WS_QUOTES_URL}>{children}</PricingProvider>
              </ControlProvider>
            </ThemeWrapper>
          </IntlWrapper>
        </QueryProvider>
      </AuthProvider>
    </StateGate>
  </Provider>
);
