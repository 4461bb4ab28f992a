import { FlanksConnectionFlow } from '@korvane/connections';
import { ConnectionFlow } from '@korvane/gql';
import { getDashboards } from '@korvane/portfolio';
import { gql } from '@korvane/query';
import { askSandbox } from '@korvane/testing/sandbox';
import { Logger, Toast } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { PlaidLinkContainer } from '../../components/plaid-link/PlaidLinkContainer';
import { ROUTE } from '../../navigation/route';
import { navigate, navigationRef } from '../../navigation/service';
import { connectSandbox, Providers, queryClient, Screens, signIn } from '../../testing/application';
import { PortfolioScreen } from '../portfolio/PortfolioScreen';
import { PortfolioImportStack } from './navigation/PortfolioImportStack';

const { MAIN, PORTFOLIO_IMPORT } = ROUTE;

connectSandbox();
beforeEach(async () => {
  jest.spyOn(Logger, 'error').mockImplementation();
  jest.spyOn(Toast, 'error');
  jest.spyOn(Toast, 'success');
  await signIn('new@example.com');
  render(
    <>
      <Screens
        screens={[
          { name: MAIN.stack, component: PortfolioScreen },
          { name: PORTFOLIO_IMPORT.stack, component: PortfolioImportStack },
        ]}
      />
      <PlaidLinkContainer />
    </>,
    { wrapper: Providers },
  );
});
afterEach(() => jest.restoreAllMocks());

const findFrame = () => screen.findByTitle<HTMLIFrameElement>('Automatic Connection');

/** Signs in to the page in the frame, and presses there; it then asks to be led on. */
const visit = async (user: string, ...presses: string[]) => {
  const { contentWindow, src } = await findFrame();
  const { pathname, search } = new URL(src);
  let next = '';
  for (const press of ['sign-in', ...presses]) {
    const body = JSON.stringify({ pin: '1234', press, user });
    const answer = await askSandbox(pathname + search, { method: 'POST', body });
    next = JSON.parse(await answer.text()).next;
  }
  const data = { type: 'navigate', url: new URL(next, src).href };
  await act(async () => {
    window.dispatchEvent(new MessageEvent('message', { data, source: contentWindow }));
  });
};

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

const choose = async (slug: string, way: string) => {
  act(() =>
    navigate(PORTFOLIO_IMPORT.stack, { screen: PORTFOLIO_IMPORT.REVIEW, params: { slug } }),
  );
  fireEvent.click(await screen.findByTestId(`IMPORT_TYPE_${way}`));
};

const openBank = async () => {
  await choose('comdirect', 'OPENBANKING');
  await press('Continue');
};

const expectPortfolios = async (names: string[]) => {
  await screen.findByText('Syncing your portfolio');
  expect(getDashboards(queryClient).map(({ name }) => name)).toEqual(names);
  await waitFor(() => expect(Toast.success).toHaveBeenCalled(), { timeout: 15_000 });
  expect(Toast.error).not.toHaveBeenCalled();
};

const connections: [way: string, slug: string, open: () => Promise<void>, name: string][] = [
  ['a bank', 'comdirect', openBank, 'Comdirect'],
  ['Flanks', 'degiro', () => choose('degiro', 'FLANKS'), 'DEGIRO'],
  ['Plaid', 'robinhood', () => choose('robinhood', 'PLAID'), 'Robinhood'],
];

test.each(connections)('an account at %s becomes a portfolio', async (_, __, open, name) => {
  await open();
  await visit('investor', 'allow');
  await expectPortfolios([name]);
});

const refusals: [user: string, text: string][] = [
  ['locked', 'Your portfolio is updating. Please come back in a couple of minutes.'],
  [
    'broken',
    'Your bank is experiencing technical issues. Please try again in a couple of minutes.',
  ],
  ['blocked', 'Your online access is blocked. Please call your branch.'],
  ['lost', expect.stringContaining('manual upload')],
];

test.each(refusals)('who is %s at the bank learns why, and is back', async (user, text) => {
  await openBank();
  await visit(user);
  await screen.findByRole('button', { name: 'Continue' });
  await waitFor(() => expect(screen.queryByTitle('Automatic Connection')).toBeNull());
  expect(jest.mocked(Toast.error).mock.calls).toEqual([[{ text }]]);
});

test('an account that Flanks checks first is left for later', async () => {
  act(() =>
    navigate(PORTFOLIO_IMPORT.stack, {
      screen: PORTFOLIO_IMPORT.FLANKS_OAUTH_WEBVIEW,
      params: { payload: { slug: 'degiro', flow: FlanksConnectionFlow.CREATE } },
    }),
  );
  await visit('checked');
  await waitFor(() => expect(navigationRef.current?.canGoBack()).toBe(false));
  expect(Toast.error).toHaveBeenCalledWith({ text: expect.stringContaining('72') });
});

const CREATE = gql('mutation { dashboard: createDashboard(payload: { name: "Mine" }) { uuid } }');

test('of two accounts, a person chooses the one that an old portfolio is about', async () => {
  const { data } = await queryClient.mutate<{ dashboard: { uuid: string } }, never>(CREATE);
  const portfolioUUID = data?.dashboard.uuid;
  const params = { flow: ConnectionFlow.REATTACH, portfolioUUID };
  act(() =>
    navigate(PORTFOLIO_IMPORT.stack, {
      ...params,
      screen: PORTFOLIO_IMPORT.BROKER_SELECTION,
      params,
    }),
  );
  fireEvent.click(await screen.findByText('Sparkasse'));
  fireEvent.click(await screen.findByText('SPKXDEHH002'));
  await press('Confirm');
  await press('Continue');
  await visit('family', 'allow');

  const [first] = await screen.findAllByRole('radio');
  const isDisabled = () => screen.getByRole('button', { name: 'Import' }).ariaDisabled;
  expect(isDisabled()).toBe('true');
  fireEvent.click(first as HTMLElement);
  await press('Import');
  await screen.findByText('Syncing your portfolio');
  const connected = getDashboards(queryClient).filter(({ connection }) => connection);
  expect(connected.map(({ uuid }) => uuid)).toEqual([portfolioUUID, expect.anything()]);
  expect(connected[1]?.name).toMatch(/^Sparkasse /);
  expect(Toast.error).not.toHaveBeenCalled();
});
