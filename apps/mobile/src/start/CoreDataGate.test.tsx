import { ClientAuth } from '@korvane/auth';
import { readMyBaseProfileFromCache } from '@korvane/profile';
import { gql } from '@korvane/query';
import { userCurrencySelector } from '@korvane/settings';
import { Logger } from '@korvane/utils';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { useCurrencyChange } from '../features/portfolio-settings/general/use-currency-change';
import { NavigationContainer } from '../navigation/NavigationContainer';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  signIn,
  store,
} from '../testing/application';
import { CoreDataGate } from './CoreDataGate';

const UPDATE = gql`
  mutation changeElsewhere($payload: UserUpdateInput!) {
    updateUser(payload: $payload) {
      id
    }
  }
`;
/** Changes the user as another device does, without this one's cache. */
const changeElsewhere = (payload: object) =>
  queryClient.mutate(UPDATE, { variables: { payload }, fetchPolicy: 'no-cache' });

connectSandbox();
beforeEach(async () => {
  jest.spyOn(Logger, 'error').mockImplementation();
  await signIn('demo@example.com');
  await changeElsewhere({ currency: 'USD' });
  await signIn('demo@example.com');
  queryClient.getCache().reset();
});
afterEach(() => jest.restoreAllMocks());

/** Starts with the stored session. */
const start = async () => {
  const gate = (
    <CoreDataGate>
      <Text>Screens</Text>
    </CoreDataGate>
  );
  render(<NavigationContainer>{gate}</NavigationContainer>, { wrapper: Providers });
  await screen.findByText('Screens');
};

const { now } = Date;
let passed = 0;
const leaveForAMinute = async () => {
  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  await act(async () => document.dispatchEvent(new Event('visibilitychange')));
  visibility.mockRestore();
  passed += 60_000;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + passed);
  await act(async () => document.dispatchEvent(new Event('visibilitychange')));
};

const failWithoutStatus = async () => {
  const send = fetch;
  const text = async () => JSON.stringify({ errors: [{ message: 'Internal server error' }] });
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementationOnce(async (...request) => ({ ...(await send(...request)), text }) as never);
};

test.each([
  ['connection', () => control('answers', { operation: 'getUser', kind: 'network', times: 3 })],
  ['API', failWithoutStatus],
])(
  'if the %s fails at the start, the user stays signed in and is loaded later',
  async (_, fail) => {
    await fail();
    await start();
    expect(userCurrencySelector(queryClient)).toBe('USD');
    await waitFor(() => expect(readMyBaseProfileFromCache(queryClient)?.username).toBeTruthy());
    expect(ClientAuth.isLoggedIn()).toBe(true);
  },
);

const closeAccount = () => control('answers', { operation: 'getUser', kind: 'error', status: 403 });

test('a refused session ends at the start, without waiting for an answer', async () => {
  await closeAccount();
  const since = Date.now();
  await start();
  expect(ClientAuth.isLoggedIn()).toBe(false);
  expect(Date.now() - since).toBeLessThan(4000);
});

test('a member whose account was closed meanwhile is signed out on return', async () => {
  await start();
  await waitFor(() => expect(userCurrencySelector(queryClient)).toBe('USD'));
  await closeAccount();
  await leaveForAMinute();
  await waitFor(() => expect(ClientAuth.isLoggedIn()).toBe(false));
});

test('what another device has changed arrives on return, and never undoes a choice', async () => {
  const readCurrencies = () => {
    const { dashboard, settings } = store.getState();
    return [settings.currency, ...Object.values(dashboard.dashboards).map((one) => one.currency)];
  };
  await start();
  await waitFor(() => expect(readCurrencies()).toEqual(['USD', 'USD']));

  await changeElsewhere({ currency: 'CHF' });
  await leaveForAMinute();
  await waitFor(() => expect(readCurrencies()).toEqual(['CHF', 'CHF']));

  await changeElsewhere({ language: 'de' });
  await control('answers', { operation: 'getUser', kind: 'delay', ms: 500, done: true });
  await leaveForAMinute();
  const { result } = renderHook(useCurrencyChange, { wrapper: Providers });
  await act(() => result.current('GBP'));
  await waitFor(() => expect(store.getState().settings.locale).toBe('de'));
  expect([userCurrencySelector(queryClient), store.getState().settings.currency]).toEqual([
    'GBP',
    'GBP',
  ]);
});
