import { AuthProvider, ClientAuth, GET_TOKEN } from '@korvane/auth';
import { QueryProvider } from '@korvane/query';
import { control, startSandbox } from '@korvane/testing/sandbox';
import { I18nextProvider, initI18n, resources } from '@korvane/translations';
import { NavigationContainer } from '@react-navigation/native';
import { act, configure, renderHook } from '@testing-library/react';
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

// A busy machine takes its time to answer, and nobody waits for what passes.
configure({ asyncUtilTimeout: 10_000 });

export const { store } = createStore({}, ClientAuth, queryClient);

const i18n = initI18n({ lng: 'en', resources });

/** What surrounds every screen, without any of them. */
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

type Props = { screens: ScreenDescription[]; initialRouteName?: string };

/** Some screens in the place of the application's own, which can be navigated like those. */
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

/** Opens a session on the server; the application doesn't know of it yet. */
export const getToken = async (email: string) => {
  const variables = { payload: { email, password: PASSWORD } };
  const { data } = await queryClient.query(GET_TOKEN, { variables });
  return data?.getToken?.token ?? '';
};

/** Signs somebody in, as the sign-in screen does. */
export const signIn = async (email: string) => {
  const { result, unmount } = renderHook(() => useFetchUser(), { wrapper: Providers });
  const token = await getToken(email);
  await act(() => result.current({ token }));
  unmount();
};

/** Puts a sandbox behind the application; each test finds it as new, and begins as a guest. */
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

/** Not every API knows by a key what it gets twice. Returns what brings the keys back. */
export const leaveOutKeys = () => {
  const send = fetch;
  const sending = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((address, options) =>
      send(address, { ...options, headers: { ...options?.headers, 'idempotency-key': '' } }),
    );
  return () => sending.mockRestore();
};
