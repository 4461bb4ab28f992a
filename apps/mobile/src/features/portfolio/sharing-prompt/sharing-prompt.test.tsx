import {
  CREATE_TRANSACTION,
  type DashboardOverview,
  useCreateDashboard,
  useDashboards,
} from '@korvane/portfolio';
import { bindShareSheet } from '@korvane/sharing';
import { Analytics, FeatureFlagsProvider } from '@korvane/utils';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { getUnleashClient } from '../../../store/feature-flags';
import { selectShowSecondSharingDashboard } from '../../../store/selectors/tracking';
import {
  connectSandbox,
  Providers,
  queryClient,
  Screens,
  signIn,
  store,
} from '../../../testing/application';
import { SecondDashboardShareAggregated } from './SecondDashboardShareAggregated';
import { useSharingState } from './use-sharing-state';

connectSandbox();

const TITLE = 'Congratulations, you can now share your aggregated dashboard';

/** The sandbox's pictures can't pass through the test's document. */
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

test('a further portfolio brings the offer to share them all, and an empty one does not', async () => {
  playPictures();
  await signIn('moderator@example.com');
  render(
    <FeatureFlagsProvider FeatureFlagsSyncComponent={() => null} unleashClient={getUnleashClient()}>
      <Screens screens={[{ name: 'PORTFOLIO', component: Portfolio }]} />
    </FeatureFlagsProvider>,
    { wrapper: Providers },
  );
  await waitFor(() => expect(getUnleashClient().getAllToggles()).not.toHaveLength(0));
  await addPortfolio(false);
  await act(() => new Promise((resolve) => setTimeout(resolve, 1500)));
  expect(selectShowSecondSharingDashboard(store.getState())).toBe(false);

  await addPortfolio(true);
  await screen.findByText(TITLE);
  // The first picture shows amounts, the next one is the heat map.
  fireEvent.click(screen.getByLabelText('Share with absolute value'));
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
] as const)('hidden amounts: of %s, the picture in sight is %s', (kinds, expected) => {
  const previews = kinds.map((kind) => ({ kind, uri: kind }));
  const { result } = renderHook(() => useSharingState(previews));
  act(() => result.current.setKind({ key: 'heatmap', imageUri: '' }));
  act(() => result.current.setShareAbsolute(false));
  expect(result.current.kind).toBe(expected);
});
