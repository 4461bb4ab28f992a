import { ClientAuth } from '@korvane/auth';
import { ConnectionFlow } from '@korvane/gql';
import { getDashboards } from '@korvane/portfolio';
import { gql } from '@korvane/query';
import { askSandbox } from '@korvane/testing/sandbox';
import { Analytics, Logger, Toast } from '@korvane/utils';
import { act, render, screen, waitFor } from '@testing-library/react';
import { ROUTE } from '../../../navigation/route';
import { navigate, navigationRef } from '../../../navigation/service';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  signIn,
} from '../../../testing/application';
import { PortfolioScreen } from '../../portfolio/PortfolioScreen';
import { PortfolioImportStack } from '../navigation/PortfolioImportStack';

/** Tries again without a pause. */
jest.mock('es-toolkit/function', () => {
  const tools = jest.requireActual('es-toolkit/function');
  return { ...tools, retry: (ask: () => unknown) => tools.retry(ask, 3) };
});

const { MAIN, PORTFOLIO_IMPORT } = ROUTE;

connectSandbox();
const log = jest.fn();
beforeEach(async () => {
  log.mockClear();
  Analytics.use({
    log,
    identify: async () => {},
    logPageView() {},
    updateUser() {},
    trackClickedEmail() {},
  });
  jest.spyOn(Logger, 'error').mockImplementation();
  jest.spyOn(Toast, 'error');
  await signIn('new@example.com');
});
afterEach(() => {
  jest.restoreAllMocks();
  // Otherwise the next test would continue with the form of this one.
  act(() => ClientAuth.leave());
});

const open = () => {
  render(
    <Screens
      screens={[
        { name: MAIN.stack, component: PortfolioScreen },
        { name: PORTFOLIO_IMPORT.stack, component: PortfolioImportStack },
      ]}
    />,
    { wrapper: Providers },
  );
  openForm();
};

const openForm = () =>
  act(() =>
    navigate(PORTFOLIO_IMPORT.stack, {
      screen: PORTFOLIO_IMPORT.WEB_FORM_API_CONNECTION_FORM,
      params: { slug: 'bitpanda', flow: ConnectionFlow.CREATE },
    }),
  );

const findFrame = () => screen.findByTitle<HTMLIFrameElement>('Automatic Connection');

const expectLeft = () => waitFor(() => expect(navigationRef.current?.canGoBack()).toBe(false));

/** Sends a message like a page does. The application only accepts those of the frame. */
const say = (data: unknown, source: MessageEventSource | null, origin = location.origin) =>
  act(async () => void window.dispatchEvent(new MessageEvent('message', { data, origin, source })));

/** Sends the login of the page, which connects the broker. */
const logIn = (uuid = '') => {
  const query = `mutation { loginBitpanda(payload: { api_key: "sandbox-key", uuid: "${uuid}" }) { id } }`;
  const headers = { 'content-type': 'application/json' };
  return askSandbox('/', { method: 'POST', headers, body: JSON.stringify({ query }) });
};

test("a broker's web form creates a portfolio, which is synchronizing then, also after a lost answer", async () => {
  open();
  const { src, contentWindow } = await findFrame();
  const { origin, pathname, searchParams } = new URL(src);
  expect(origin + pathname).toBe(`${location.origin}/portfolio-import/connection/webform/w`);
  const { uuid, redirectUrl, ...query } = Object.fromEntries(searchParams);
  expect(query).toEqual({ abortUrl: 'https://korvane-web-form/abort', broker: 'bitpanda' });
  expect(document.cookie).toContain('korvane-ui-kit-color-scheme=light');

  const event = { event: 'connectivity_bitpanda_started', attributes: { renew: false } };
  const message = JSON.stringify({ type: 'analytics', payload: event });
  await say(message, window);
  await say(message, contentWindow, 'https://elsewhere.example');
  expect(log).not.toHaveBeenCalledWith(event.event, event.attributes);
  await say('{"type":"analytics"}', contentWindow);
  await say(message, contentWindow);
  expect(log).toHaveBeenCalledWith(event.event, event.attributes);

  await logIn(uuid);
  await control('answers', { operation: 'getDashboards', kind: 'network' });
  await say({ type: 'navigate', url: redirectUrl }, contentWindow);
  await expectLeft();
  await screen.findByText('Synchronization in progress');
  expect(getDashboards(queryClient).map(({ name }) => name)).toEqual(['Bitpanda']);
  expect(log).toHaveBeenCalledWith('connectivity_finished', { source: 'bitpanda', type: 'API' });
  expect(Toast.error).not.toHaveBeenCalled();
});

const findForm = async () => new URL((await findFrame()).src).searchParams.get('uuid') ?? '';
const goBack = async () => {
  act(() => navigationRef.current?.goBack());
  await expectLeft();
};

test('an earlier form that was successful is only noticed by its owner, and once it is known', async () => {
  open();
  const uuid = await findForm();
  await goBack();
  openForm();
  expect(await findForm()).toBe(uuid);
  await goBack();
  await logIn(uuid);

  act(() => ClientAuth.logout());
  await signIn('private@example.com');
  openForm();
  expect(await findForm()).not.toBe(uuid);
  await goBack();

  act(() => ClientAuth.logout());
  await signIn('new@example.com');
  await control('answers', { operation: 'getAdapterWebForm', kind: 'network', times: 1 });
  openForm();
  await waitFor(() => expect(Toast.error).toHaveBeenCalledTimes(1));
  await expectLeft();
  openForm();
  await screen.findByText('Synchronization in progress');
  expect(getDashboards(queryClient).map(({ name }) => name)).toEqual(['Bitpanda']);
});

/** Waits on another device until the connection has its data. */
const fill = async (id: number) => {
  const query = gql`query ($id: Int!) { getAdapterConnection(id: $id, connection_type: Bitpanda) { id type } }`;
  const options = { fetchPolicy: 'no-cache', variables: { id } } as const;
  for (const _ of [1, 2, 3]) await queryClient.query(query, options);
};

test('after a form was left early, a second account can be connected once the first one was shown', async () => {
  open();
  const first = await findForm();
  await logIn(first);
  await fill(1);
  await goBack();
  await screen.findAllByText('Bitcoin');

  act(() => navigate(PORTFOLIO_IMPORT.stack, { screen: PORTFOLIO_IMPORT.BINANCE_CONNECTION_FORM }));
  openForm();
  const second = await findForm();
  expect(second).not.toBe(first);
  await logIn(second);
  await fill(2);
  // The portfolios are covered, so the user doesn't know yet that this was successful.
  act(() => navigationRef.current?.goBack());
  await waitFor(() => expect(getDashboards(queryClient).at(-1)?.name).toBe('Bitpanda 2'));
  openForm();
  await expectLeft();
});

test('after a form was left early, its account can be connected again once it was deleted', async () => {
  // An older connection never gets its data, which mustn't matter.
  await control('answers', { operation: 'getAdapterConnection', kind: 'network', times: 99 });
  open();
  await logIn(await findForm());
  await goBack();
  act(() => ClientAuth.leave());
  await signIn('new@example.com');
  await screen.findByText('Synchronization in progress');

  openForm();
  const uuid = await findForm();
  await logIn(uuid);
  await goBack();
  await waitFor(() => expect(getDashboards(queryClient).at(-1)?.name).toBe('Bitpanda 2'));
  await queryClient.mutate(
    gql`mutation { deleteAdapterConnection(connection_id: 2, connection_type: Bitpanda, deleteDashboard: true) }`,
  );
  openForm();
  expect(await findForm()).not.toBe(uuid);
});

test('cancelling the form returns to the previous screen', async () => {
  open();
  const { contentWindow } = await findFrame();
  await say({ type: 'navigate', url: 'https://korvane-web-form/abort' }, contentWindow);
  await expectLeft();
  const cancelled = ['connectivity_cancelled', { source: 'bitpanda', type: 'API' }];
  expect(log.mock.calls.filter(([event]) => event === cancelled[0])).toEqual([cancelled]);
  expect(Toast.error).not.toHaveBeenCalled();
});

test("shows an error if the form can't be created", async () => {
  await control('answers', { operation: 'createAdapterWebForm', kind: 'network', times: 1 });
  open();
  await waitFor(() => expect(Toast.error).toHaveBeenCalled());
  await expectLeft();
  expect(log.mock.calls.flat()).not.toContain('connectivity_cancelled');
});
