import { AUTH_REDUCER_KEY, createAuthSlice, initialAuthState } from '@korvane/auth';
import { GraphqlClient, QueryClient, QueryProvider } from '@korvane/query';
import {
  getSupportedAppLocale,
  getSystemLocale,
  I18nextProvider,
  initI18n,
  resources,
  useInterfaceLanguage,
} from '@korvane/translations';
import { useMountEffect } from '@korvane/utils';
import { configureStore } from '@reduxjs/toolkit';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { initToast } from '../controls/Toast/init-toast';
import { ToastContainer } from '../controls/Toast/ToastContainer';
import { ErrorBoundary } from '../navigation/ErrorBoundary';
import { SafeAreaView } from '../navigation/SafeAreaView';
import { hideSplash } from '../start/splash';
import { ThemeWrapperView } from '../theme/ThemeWrapperView';
import { APP_VERSION } from '../utils/app-constants';
import { GRAPHQL_URL } from '../utils/config';
import { relayAnalytics } from './application';
import { BrokerPage } from './BrokerPage';
import { useColorScheme } from './use-color-scheme';

// A script in the page has set the language of the application, if both run in the same browser.
const locale = getSupportedAppLocale(document.documentElement.lang || getSystemLocale());
const i18n = initI18n({ lng: locale, resources });

/** Without a token: the page may only use the connection attempt in its address. */
const queryClient = new QueryClient(
  new GraphqlClient(GRAPHQL_URL, {
    name: 'web-form',
    version: APP_VERSION,
    headers: () => ({ 'accept-language': locale }),
  }),
);
const { reducer } = createAuthSlice({ initialState: initialAuthState, reducers: {} });
const store = configureStore({ reducer: { [AUTH_REDUCER_KEY]: reducer } });

initToast();
relayAnalytics();

/** The page for the credentials of a broker. The application shows it in a web view. */
export const WebForm = () => {
  const isReady = useInterfaceLanguage(i18n, locale);
  const scheme = useColorScheme();
  useMountEffect(hideSplash);
  return (
    <Provider store={store}>
      <QueryProvider queryClient={queryClient}>
        <I18nextProvider i18n={i18n}>
          <ThemeWrapperView activeColorScheme={scheme}>
            <SafeAreaProvider initialMetrics={initialWindowMetrics}>
              <SafeAreaView>
                <ErrorBoundary screen_name="WEB_FORM">
                  {isReady && <BrokerPage address={location.pathname + location.search} />}
                </ErrorBoundary>
              </SafeAreaView>
              <ToastContainer />
            </SafeAreaProvider>
          </ThemeWrapperView>
        </I18nextProvider>
      </QueryProvider>
    </Provider>
  );
};
