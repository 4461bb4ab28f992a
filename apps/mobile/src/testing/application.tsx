import { AuthProvider, ClientAuth, GET_TOKEN } from '@korvane/auth';
import { QueryProvider } from '@korvane/query';
import { control, startSandbox } from '@korvane/testing/sandbox';
import { I18nextProvider, initI18n, resources } from '@korvane/translations';
import { NavigationContainer, NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ThemeWrapper } from '../components/ThemeWrapper';
import { useFetchUser } from '../features/auth/use-fetch-user';
import { NativeStack } from '../navigation/NativeStack';
import type { ScreenDescription } from '../navigation/screen-description';
import { navigationRef } from '../navigation/service';
import { ControlProvider } from '../start/ControlProvider';
import { queryClient } from '../start/clients';
import { initAuth } from '../start/init-auth';
import { createStore } from '../store';

export { control, queryClient };

export const { store } = createStore({}, ClientAuth, queryClient);

const i18n = initI18n({ lng: 'en', resources });

/** The providers for all screens. */
export const Providers = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <AuthProvider value={ClientAuth}>
      <QueryProvider queryClient={queryClient}>
        <I18nextProvider i18n={i18n}>
          <ThemeWrapper>
            <ControlProvider>{children}</ControlProvider>
          </ThemeWrapper>
        </I18nextProvider>
      </QueryProvider>
    </AuthProvider>
  </Provider>
);

const FOCUSED = { isFocused: () => true, addListener: () => () => {} } as never;

/** The providers for a hook of a screen that has the focus. */
export const OnScreen = ({ children }: { children: ReactNode }) => (
  <Providers>
    <NavigationContext value={FOCUSED}>{children}</NavigationContext>
  </Providers>
);

type Props = { screens: ScreenDescription[]; initialRouteName?: string };

/** A navigator with the given screens instead of the application's own. */
export const Screens = (props: Props) => (
  <NavigationContainer
    ref={(container) => {
      navigationRef.current = container;
    }}
  >
    <NativeStack options={{ headerShown: false }} {...props} />
  </NavigationContainer>
);

export const PASSWORD = 'Invest2026!';

/** Returns a token from the server, without signing in the application. */
export const getToken = async (email: string) => {
  const variables = { payload: { email, password: PASSWORD } };
  const { data } = await queryClient.query(GET_TOKEN, { variables });
  return data?.getToken?.token ?? '';
};

/** Signs in with an account, as the sign-in screen does. */
export const signIn = async (email: string) => {
  const { result, unmount } = renderHook(() => useFetchUser(), { wrapper: Providers });
  const token = await getToken(email);
  await act(() => result.current({ token }));
  unmount();
};

/**
 * Starts a sandbox for the tests of a file. Before each test, its data is reset and the user signed
 * out.
 */
export const connectSandbox = () => {
  let stop: () => void;
  beforeAll(async () => {
    stop = await startSandbox();
    await initAuth(store);
  });
  beforeEach(() => control('reset'));
  afterEach(() => act(() => ClientAuth.logout()));
  afterAll(() => stop());
};

/**
 * Removes the idempotency keys from all requests, as for an API without them. Returns how to undo
 * it.
 */
export const leaveOutKeys = () => {
  const send = fetch;
  const sending = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((address, options) =>
      send(address, { ...options, headers: { ...options?.headers, 'idempotency-key': '' } }),
    );
  return () => sending.mockRestore();
};
