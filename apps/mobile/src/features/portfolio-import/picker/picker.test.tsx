/*
 * Walks through the portfolio import by pressing its buttons, with a sandbox answering the
 * requests. Each test calls setUp first, which signs in, spies on the analytics and renders the
 * screens. Where a test needs a failed or slow answer, it sets a rule with control before the step
 * that sends the request. The results are checked by the visible text, the logged events and the
 * navigation history.
 */
import { ClientAuth } from '@korvane/auth';
import { ConnectionFlow } from '@korvane/gql';
import { GET_DASHBOARDS } from '@korvane/portfolio';
import { Analytics, Toast } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { NativeStack } from '../../../navigation/NativeStack';
import {
  leavePortfolioImportBehind,
  openPortfolioImport,
} from '../../../navigation/open-portfolio-import';
import { ROUTE } from '../../../navigation/route';
import { navigate, navigationRef } from '../../../navigation/service';
import {
  connectSandbox,
  control,
  getToken,
  Providers,
  queryClient,
  Screens,
} from '../../../testing/application';
import { PortfolioImportStack } from '../navigation/PortfolioImportStack';

const { PORTFOLIO_IMPORT, TRANSACTION_CREATION } = ROUTE;
/**
 * An empty first screen, which gives the history a route to return to.
 */
const Start = () => null;
/**
 * Takes the place of the transaction form, so a test can tell by its text that the form was
 * opened.
 */
const Form = () => <NativeStack screens={[{ name: 'FORM', component: TheForm }]} />;
const TheForm = () => 'The form';
const SCREENS = [
  { name: 'START', component: Start },
  { name: PORTFOLIO_IMPORT.stack, component: PortfolioImportStack },
  { name: TRANSACTION_CREATION.stack, component: Form },
];

connectSandbox();
// Removes the spies, so that calls from one test aren't counted in the next.
afterEach(() => jest.restoreAllMocks());

/**
 * The token is saved before rendering, so the first requests already belong to this user. The spy
 * still calls the real log. expectLog compares the complete list of calls, so an additional event
 * or a different order fails the test.
 */
const setUp = async (email = 'new@example.com') => {
  const token = await getToken(email);
  act(() => ClientAuth.saveToken(token));
  const log = jest.spyOn(Analytics, 'log');
  render(<Screens screens={SCREENS} />, { wrapper: Providers });
  return { log, expectLog: (...entries: unknown[]) => expect(log.mock.calls).toEqual(entries) };
};

/**
 * Waits for the button, then takes the last match, because screens further down the stack can stay
 * mounted and have a button with the same name, such as Back.
 */
const press = async (name: string | RegExp) =>
  fireEvent.click((await screen.findAllByRole('button', { name })).at(-1) as HTMLElement);

test('a source opens its import options, and each step is logged once', async () => {
  const { log, expectLog } = await setUp();
  act(openPortfolioImport);
  await screen.findByText('Add new portfolio');
  await press('Comdirect');
  await press(/Automatic Connection/);
  await screen.findByText('No access to your money');
  // The three presses leave the connection, the import options and the picker in turn. Each logs a
  // cancellation that knows less than the one before: source and type, then only the source, then
  // neither.
  await press('Back');
  await press('Back');
  await press('Back');
  const source = 'comdirect';
  expectLog(
    ['connectivity_started'],
    ['connectivity_source_selected', { source, location: 'TAB' }],
    ['connectivity_type_selected', { source, type: 'API' }],
    ['connectivity_cancelled', { source, type: 'API' }],
    ['connectivity_cancelled', { source, type: 'N/a' }],
    ['connectivity_cancelled', { source: 'N/a', type: 'N/a' }],
  );
  expect(log).toHaveBeenCalledTimes(6);
});

test('the search finds a source, and without results transactions can be added by hand', async () => {
  const { log } = await setUp();
  act(openPortfolioImport);
  await screen.findByRole('button', { name: 'Comdirect' });
  const field = screen.getByPlaceholderText(/Search for a broker/);
  // The focus has to come first, since the results are mounted only once the field has it.
  fireEvent.focus(field);
  fireEvent.change(field, { target: { value: 'smart broker' } });
  // The results arrive after a debounce. A single match also shows that the tabs, whose items
  // share this test ID, are gone.
  await waitFor(() => expect(screen.getAllByTestId('BROKER')).toHaveLength(1));
  await press('Smartbroker');
  expect(log).toHaveBeenLastCalledWith('connectivity_source_selected', {
    source: 'smart-broker',
    location: 'SEARCH',
  });
  await screen.findByText('Import Options');
  await press('Back');

  fireEvent.change(field, { target: { value: 'my uncle' } });
  await screen.findByText('"my uncle"');
  // Cancelling brings back the tabs, so the field needs the focus again before the next search.
  await press('Cancel');
  await screen.findByRole('button', { name: 'Comdirect' });
  fireEvent.focus(field);
  fireEvent.change(field, { target: { value: 'my uncle' } });
  await press('Add new portfolio manually');
  await screen.findByText('The form');

  // After a transaction was saved, the import is removed from the history.
  act(leavePortfolioImportBehind);
  await screen.findByText('The form');
  await press('Back');
  // Only START is left, so going back from the form didn't lead to the import again.
  expect(navigationRef.current?.getRootState()?.routes).toHaveLength(1);
});

test('failed requests show an error and can be repeated', async () => {
  await setUp();
  // Each rule applies to one request, so the repeated one succeeds. The first operation loads the
  // list of sources, the second the options of one source.
  const rule = { kind: 'error', status: 500, times: 1 };
  await control('answers', { ...rule, operation: 'getPortfolioImportOptions' });
  await control('answers', { ...rule, operation: 'getPortfolioImportOption' });
  act(openPortfolioImport);
  await press('Try again');

  // The empty mock keeps the toast from being shown, and only its calls are counted.
  const warn = jest.spyOn(Toast, 'error').mockImplementation();
  await press('Comdirect');
  await waitFor(() => expect(warn).toHaveBeenCalledTimes(1));
  await press('Back');
  await press('Comdirect');
  await screen.findByText('Automatic Connection');
});

// Each case has the end of the test's name, the rule for the answer and the expected number of
// error toasts.
test.each([
  ['an error is shown if its options can’t be loaded', { kind: 'error', status: 500 }, 1],
  ['no screen opens if the user leaves before the answer', { kind: 'delay', ms: 300 }, 0],
])('after choosing a bank for a portfolio, %s', async (_, rule, errors) => {
  await setUp('demo@example.com');
  const warn = jest.spyOn(Toast, 'error').mockImplementation();
  const params = { flow: ConnectionFlow.REATTACH, portfolioUUID: 'any' };
  act(() =>
    navigate(PORTFOLIO_IMPORT.stack, {
      ...params,
      screen: PORTFOLIO_IMPORT.BROKER_SELECTION,
      params,
    }),
  );
  const bank = await screen.findByText('Comdirect');
  // Set only after the banks are visible, so it is in force when the click requests the options.
  await control('answers', { ...rule, operation: 'getPortfolioImportOption' });
  fireEvent.click(bank);
  if (errors === 0) await press('Back');
  // Waits 600 ms, longer than the delay of 300 ms, so that a late answer could still open a screen
  // or show an error. Without this, the expected count of 0 would be met before the answer
  // arrived.
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  await waitFor(() => expect(warn).toHaveBeenCalledTimes(errors));
  expect(screen.queryByText('No access to your money')).toBeNull();
});

test('a file import for one portfolio is replaced when the import of another one starts', async () => {
  await setUp('demo@example.com');
  const { data } = await queryClient.query(GET_DASHBOARDS);
  const portfolioUUID = data?.dashboards?.[0]?.uuid;
  // Opens the file import directly, without the picker, and ties it to the first portfolio of the
  // demo user.
  act(() => navigate(PORTFOLIO_IMPORT.stack, { screen: PORTFOLIO_IMPORT.FILE, portfolioUUID }));
  await screen.findByTestId('PDF_SELECT_DROPDOWN');

  act(openPortfolioImport);
  await press('Comdirect');
  await press(/Bulk import/);
  await screen.findByRole('heading', { name: 'Bulk import' });
  // If the first file import were still mounted below the second, there would be two dropdowns.
  expect(screen.getAllByTestId('PDF_SELECT_DROPDOWN')).toHaveLength(1);
});
