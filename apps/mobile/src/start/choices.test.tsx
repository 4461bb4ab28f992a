import { useDashboardDividendsKpis } from '@korvane/dividends';
import { select } from '@korvane/portfolio';
import { gql } from '@korvane/query';
import { prefetchNotificationSettings } from '@korvane/settings';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { mapValues } from 'es-toolkit/object';
import { openPortfolio } from '../components/transactions/testing';
import { usePortfolioPosition } from '../features/instrument/position/use-portfolio-position';
import { DashboardSettingsStack } from '../features/portfolio-settings/DashboardSettingsStack';
import { SettingsStack } from '../features/settings/SettingsStack';
import { ROUTE } from '../navigation/route';
import { navigate } from '../navigation/service';
import {
  connectSandbox,
  OnScreen,
  Providers,
  queryClient,
  Screens,
  store,
} from '../testing/application';

const { DASHBOARD_SETTINGS, SETTINGS } = ROUTE;
const Start = () => null;
const SCREENS = [
  { name: ROUTE.MAIN.stack, component: Start },
  { name: SETTINGS.stack, component: SettingsStack },
  { name: DASHBOARD_SETTINGS.stack, component: DashboardSettingsStack },
];

connectSandbox();
afterEach(() => jest.restoreAllMocks());

const open = async (stack: string, name: string) => {
  const uuid = await openPortfolio();
  await prefetchNotificationSettings({ client: queryClient, includePush: true });
  render(<Screens screens={SCREENS} />, { wrapper: Providers });
  act(() => navigate(stack as never, { screen: name, params: { uuid } } as never));
  return uuid;
};

/** Returns a function that reads the changes that have left for the server. */
const watchChanges = () => {
  const sending = jest.spyOn(globalThis, 'fetch');
  return () =>
    sending.mock.calls.flatMap(([, options]) => {
      const { query, variables } = JSON.parse(String(options?.body ?? '{}'));
      return String(query).startsWith('mutation') ? [variables.payload] : [];
    });
};

/** The text beside a switch. */
const readText = (element: Element | null): string =>
  element ? element.textContent || readText(element.parentElement) : '';

const getSwitches = () =>
  screen
    .getAllByRole<HTMLInputElement>('switch', { hidden: true })
    .map((element) => ({ element, heard: element.ariaLabel, read: readText(element) }));
/** Leaves out a switch that is disabled while its change is saved. */
const readSwitches = () =>
  Object.fromEntries(
    getSwitches().flatMap(({ element, read }) =>
      element.disabled ? [] : [[read, element.checked]],
    ),
  );

/** The field that each switch changes, by what a person reads beside it. */
test.each([
  [
    SETTINGS.stack,
    SETTINGS.NOTIFICATIONS,
    {
      'Accepted follow requests': 'accepted_following',
      Comments: 'comments',
      Reactions: 'reactions',
      Mentions: 'mentions',
      'Ex-dates of dividends': 'dividends_ex_date',
      'Pay dates of dividends': 'dividends_pay_date',
      'Posts about your investments': 'in_app_instruments',
    },
  ],
  [DASHBOARD_SETTINGS.stack, DASHBOARD_SETTINGS.INDEX, { 'Dividend taxes': 'taxes_enabled' }],
  [
    DASHBOARD_SETTINGS.stack,
    DASHBOARD_SETTINGS.PORTFOLIO_SETTINGS,
    {
      'Include in the aggregated portfolio': 'use_for_aggregation',
      'Tax-free allowance': 'tax_allowance_enabled',
    },
  ],
])('in %s, on %s, each switch changes what it names', async (stack, name, fields) => {
  await open(stack, name);
  await waitFor(() =>
    expect(getSwitches()).toMatchObject(
      Object.keys(fields).map((label) => ({ heard: label, read: label })),
    ),
  );
  const readChanges = watchChanges();
  for (const [label, field] of Object.entries(fields)) {
    const before = readSwitches();
    for (const isOn of [!before[label], before[label]]) {
      const pressed = getSwitches().find(({ read }) => read === label);
      fireEvent.click(pressed?.element as HTMLElement);
      await waitFor(() => expect(readChanges().at(-1)).toEqual({ [field]: isOn }));
      await waitFor(() => expect(readSwitches()).toEqual({ ...before, [label]: isOn }));
    }
  }
});

/** What each radio button changes. */
test.each([
  [
    SETTINGS.SOCIAL_INDEX,
    {
      'Only visible for your followers': { is_public: false },
      'Visible for everyone': { is_public: true },
    },
  ],
  [
    SETTINGS.HOME_INDIVIDUALIZE,
    {
      Watchlist: { landing: 'WATCHLIST' },
      Portfolio: { landing: 'DASHBOARD' },
      'Social feed': { landing: 'FEED' },
    },
  ],
])('on %s, the chosen answer is the one that is sent', async (name, answers) => {
  await open(SETTINGS.stack, name);
  const readNames = (options = {}) =>
    screen.getAllByRole('radio', options).map(({ textContent }) => textContent);
  await waitFor(() => expect(readNames().toSorted()).toEqual(Object.keys(answers).toSorted()));
  const readChanges = watchChanges();
  for (const [label, sent] of Object.entries(answers)) {
    // Also when the chosen answer is pressed again.
    for (const presses of [[sent], [sent, sent]]) {
      fireEvent.click(screen.getByRole('radio', { name: label }));
      await waitFor(() => expect(readChanges().slice(-presses.length)).toEqual(presses));
      await waitFor(() => expect(readNames({ checked: true })).toEqual([label]));
    }
  }
});

test('the appearance is chosen for this device only', async () => {
  await open(SETTINGS.stack, SETTINGS.APPEARANCE);
  const readChanges = watchChanges();
  for (const [role, name, kept] of [
    ['radio', 'Light', { theme: 'light' }],
    ['radio', 'Dark', { theme: 'dark' }],
    ['radio', 'System', { theme: 'system' }],
    ['switch', 'Enable haptic feedback', { haptic: { enabled: false } }],
    ['switch', 'Enable chart animation', { chart: { animation: false } }],
  ] as const) {
    const before = store.getState().settings;
    fireEvent.click(screen.getByRole(role, { name }));
    expect(store.getState().settings).toEqual({ ...before, ...kept });
  }
  expect(readChanges()).toEqual([]);
});

const APPLE = 'US0378331005';
const toNumber = (text?: string) => Number(text?.replace(/[€,%]/g, ''));

/** The dividends of a portfolio and of one of its positions. */
const useDividends = (uuid: string) => {
  const { dividends } = usePortfolioPosition({ symbol: APPLE, currency: 'EUR', locale: 'en' });
  const portfolio = useDashboardDividendsKpis({
    currency: 'EUR',
    portfolioValue: 1,
    unrealized: 1,
    uuid,
  });
  return {
    received: toNumber(dividends.total?.value),
    yield: toNumber(dividends.yocTtm?.value),
    ofPortfolio: portfolio.total,
    ofLastYear: portfolio.yoc_ttm ?? 0,
  };
};

test('taxes are deducted from all dividends while they are switched on', async () => {
  const uuid = await open(DASHBOARD_SETTINGS.stack, DASHBOARD_SETTINGS.INDEX);
  act(() => void store.dispatch(select(uuid)));
  const { result } = renderHook(() => useDividends(uuid), { wrapper: OnScreen });
  await waitFor(() => expect(Object.values(result.current).every((one) => one > 0)).toBe(true));
  const untaxed = result.current;
  const readTaxes = () => store.getState().dashboard.dashboards[uuid]?.taxes ?? 0;
  const before = readTaxes();
  const expectTaxed = (rate: number) =>
    waitFor(() => {
      const shares = mapValues(untaxed, (figure, name) => result.current[name] / figure);
      for (const share of Object.values(shares)) expect(share).toBeCloseTo(1 - rate, 2);
      expect(Math.sign(readTaxes() - before)).toBe(Math.sign(rate));
    });
  const press = () => fireEvent.click(screen.getByRole('switch', { name: 'Dividend taxes' }));
  press();
  fireEvent.change(await screen.findByLabelText('Dividend tax rate (%)'), {
    target: { value: '25' },
  });
  await expectTaxed(0.25);
  press();
  await expectTaxed(0);
  press();
  await expectTaxed(0.25);
});

test('the allowance frees the dividends of its portfolio from taxes while it is switched on', async () => {
  const uuid = await open(DASHBOARD_SETTINGS.stack, DASHBOARD_SETTINGS.PORTFOLIO_SETTINGS);
  await queryClient.mutate(
    gql('mutation { updateUser(payload: { tax_rate: 0.25, taxes_enabled: true }) { id } }'),
  );
  const { result } = renderHook(() => useDividends(uuid).ofPortfolio, { wrapper: OnScreen });
  await waitFor(() => expect(result.current).toBeGreaterThan(0));
  const taxed = result.current;
  const expectRate = (rate: number) =>
    waitFor(() => expect(result.current).toBeCloseTo((taxed / 0.75) * (1 - rate)));
  const press = () => fireEvent.click(screen.getByRole('switch', { name: 'Tax-free allowance' }));
  press();
  fireEvent.change(await screen.findByLabelText('Allowance per year (EUR)'), {
    target: { value: '1000000' },
  });
  await expectRate(0);
  press();
  await expectRate(0.25);
  press();
  await expectRate(0);
});
