import {
  CREATE_TRANSACTION,
  type DashboardOverview,
  getDashboards,
  useConfirmedDashboardDeletion,
  useCreateDashboard,
  useDashboards,
} from '@korvane/portfolio';
import { bindShareSheet } from '@korvane/sharing';
import { Analytics, FeatureFlagsProvider, Logger } from '@korvane/utils';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { openPortfolio } from '../../../components/transactions/testing';
import { getUnleashClient } from '../../../store/feature-flags';
import { selectShowSecondSharingDashboard } from '../../../store/selectors/tracking';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  signIn,
  store,
} from '../../../testing/application';
import { SecondDashboardShareAggregated } from './SecondDashboardShareAggregated';
import { ShareButton } from './ShareButton';
import { useSharingState } from './use-sharing-state';

connectSandbox();
afterEach(() => jest.restoreAllMocks());

const TITLE = 'Congratulations, you can now share your aggregated dashboard';

/** Replaces the pictures, because jsdom can't load those of the sandbox. */
const playPictures = () => {
  const ask = globalThis.fetch;
  URL.createObjectURL = () => 'blob:picture';
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    if (!/\/og[-_]/.test(String(url))) return ask(url, options);
    const status = String(url).includes('relative-return') ? 404 : 200;
    return { status, blob: async () => new Blob() } as Response;
  });
};

const Portfolio = () => {
  const [dashboards] = useDashboards();
  return dashboards.length > 0 && <SecondDashboardShareAggregated />;
};

const addPortfolio = async (isFilled: boolean) => {
  const { result } = renderHook(() => useCreateDashboard(), { wrapper: Providers });
  const add = () => result.current({ name: 'Second' });
  const dashboard = (await act(add)) as DashboardOverview;
  if (!isFilled) return;
  const payload = {
    dashboard: dashboard.id,
    isin: 'US0378331005',
    price: 100,
    price_currency: 'EUR',
    timestamp: '2024-01-02',
    transaction_type: 'BUYING',
    units: 1,
  };
  await act(() => queryClient.mutate(CREATE_TRANSACTION, { variables: { payload } }));
};

const open = async (email: string) => {
  playPictures();
  await signIn(email);
  render(
    <FeatureFlagsProvider FeatureFlagsSyncComponent={() => null} unleashClient={getUnleashClient()}>
      <Screens screens={[{ name: 'PORTFOLIO', component: Portfolio }]} />
    </FeatureFlagsProvider>,
    { wrapper: Providers },
  );
  await waitFor(() => expect(getUnleashClient().getAllToggles()).not.toHaveLength(0));
};

const wait = () => act(() => new Promise((resolve) => setTimeout(resolve, 1500)));

test("a portfolio that reappears after a failed deletion doesn't count as a new one", async () => {
  await open('demo@example.com');
  await waitFor(() => expect(getDashboards(queryClient)).toHaveLength(3));
  jest.spyOn(Logger, 'error').mockImplementation();
  await control('answers', { operation: 'deleteDashboard', kind: 'error', times: 1 });
  const { result } = renderHook(() => useConfirmedDashboardDeletion({ optimistic: true }), {
    wrapper: Providers,
  });
  const { uuid } = getDashboards(queryClient).at(-1) as DashboardOverview;
  await act(() => result.current(uuid));
  expect(getDashboards(queryClient)).toHaveLength(3);
  await wait();
  // The number of its transactions isn't requested either.
  const questions = jest.mocked(fetch).mock.calls.map(([, options]) => String(options?.body));
  expect(questions.filter((body) => body.includes('getTransactionsCount'))).toEqual([]);
});

test('after another portfolio was added, the offer to share appears, unless the new one is empty', async () => {
  await open('moderator@example.com');
  await addPortfolio(false);
  await wait();
  expect(selectShowSecondSharingDashboard(store.getState())).toBe(false);

  await addPortfolio(true);
  await screen.findByText(TITLE);
  fireEvent.click(screen.getByLabelText('Share with your username'));
  const log = jest.spyOn(Analytics, 'log');
  bindShareSheet(async () => ({ success: true }));
  fireEvent.click(screen.getByText('Share with your friends'));
  await waitFor(() =>
    expect(log).toHaveBeenCalledWith(
      'dashboard_shared',
      expect.objectContaining({ absolute_shared: false, og_image: 4, profile_shared: true }),
    ),
  );
  await waitFor(() => expect(screen.queryByText(TITLE)).toBeNull());
  expect(selectShowSecondSharingDashboard(store.getState())).toBe(false);
});

test.each([
  [['relative-chart', 'heatmap'], 'heatmap'],
  [['relative-chart', 'received-dividends', 'heatmap'], 'relative-chart'],
] as const)('when amounts are hidden, of %s the visible picture is %s', (kinds, expected) => {
  const previews = kinds.map((kind) => ({ kind, uri: kind }));
  const { result } = renderHook(() => useSharingState(previews));
  act(() => result.current.setShareAbsolute(true));
  act(() => result.current.setKind({ key: 'heatmap', imageUri: '' }));
  act(() => result.current.setShareAbsolute(false));
  expect(result.current.kind).toBe(expected);
});

test('amounts that were shared once are hidden again the next time, but not after a failure', async () => {
  jest.spyOn(Logger, 'error').mockImplementation();
  const openSheet = jest.fn(async () => ({ success: true }));
  const unbind = bindShareSheet(openSheet);
  const uuid = await openPortfolio();
  const component = () => <ShareButton uuid={uuid} />;
  render(<Screens screens={[{ name: 'PORTFOLIO', component }]} />, { wrapper: Providers });
  const openChoice = async () => {
    fireEvent.click(screen.getByLabelText('Share portfolio'));
    return screen.findByRole('radio', { name: 'Absolute Values' });
  };
  const share = () => fireEvent.click(screen.getByTestId('DASHBOARD_SHARE_BUTTON'));

  await control('answers', { operation: 'shareDashboard', kind: 'error', times: 1 });
  fireEvent.click(await openChoice());
  share();
  await waitFor(() => expect(Logger.error).toHaveBeenCalled());
  expect((await openChoice()).getAttribute('aria-checked')).toBe('true');
  share();
  await waitFor(() => expect(openSheet).toHaveBeenCalled());
  expect((await openChoice()).getAttribute('aria-checked')).toBe('false');
  unbind();
});
