/*
 * Tests the hooks and helpers of the instrument pages against a fake API, whose handler decides
 * what each request gets. The bell tests hold the answer to a mutation back until the test
 * releases it, so they can look at the flag before and after the server replies. The remaining
 * tests cover view counting, the community's lists, the category check and the payout date.
 */
import { Analytics, Logger, Toast } from '@korvane/utils';
import { act, renderHook, waitFor } from '@testing-library/react';
import {
  getDividendsLastPayoutDate,
  handleGetValidCategory,
  useCommunityTop,
  useInstrumentNotification,
  useRatingUp,
} from '..';
import { setUpInstrumentsApi } from '../testing/api';

const refusal = { errors: [{ message: 'refused' }] };

/**
 * Renders the bell hook over a server that keeps its own flag. `accepts` says whether the server
 * makes the change, `isLost` whether its answer then gets lost. With both, the change is made
 * although the request fails.
 */
const setUpBell = async (isOn: boolean, accepts: boolean, isLost: boolean) => {
  let settle = () => {};
  let notified = isOn;
  const { requests, wrapper } = setUpInstrumentsApi(
    async ({ operationName, variables: { symbol } }) => {
      if (operationName === 'getInstrument') {
        return { data: { getInstrument: { __typename: 'Instrument', symbol, notified } } };
      }
      // Holds the mutation until the test calls `settle`. The returned `settle` is a wrapper,
      // because this line replaces the inner function only when a mutation arrives.
      await new Promise<void>((resolve) => {
        settle = resolve;
      });
      const created = { __typename: 'NotificationInstrument', symbol };
      // Flips before the throw below, so that a later query reports the new state even if the
      // answer was lost.
      if (accepts) notified = !isOn;
      if (isLost) throw new Error('The line is cut');
      const data = { [operationName]: operationName.startsWith('create') ? created : true };
      return accepts ? { data } : refusal;
    },
  );
  const toastProps = { testID: 'OWN' };
  const { result } = renderHook(
    () => useInstrumentNotification({ symbol: 'A', ticker: isOn ? 'TICK' : '', toastProps }),
    { wrapper },
  );
  // The hook picks its mutation from the loaded flag. Without this wait, a toggle that starts from
  // true would subscribe instead.
  await waitFor(() => expect(result.current.isSubscribed).toBe(notified));
  return { requests, result, settle: () => settle() };
};

// Columns: the flag before, whether the server accepts, the mutation, the logged event, and
// whether the answer is lost. In the fifth row the change is made but the answer is lost, which
// still counts as a success.
test.each([
  [false, true, 'createNotificationInstrument', 'notification_bell_activated'],
  [true, true, 'deleteNotificationInstrument', 'notification_bell_deactivated'],
  [false, false, 'createNotificationInstrument', undefined],
  [true, false, 'deleteNotificationInstrument', undefined],
  [false, true, 'createNotificationInstrument', 'notification_bell_activated', true],
  [true, false, 'deleteNotificationInstrument', undefined, true],
])(
  'the bell changes at once from %s, and keeps the change if the server accepts it: %s',
  async (before, accepts, operation, event, isLost = false) => {
    const error = jest.spyOn(Toast, 'error').mockReset();
    const log = jest.spyOn(Analytics, 'log').mockReset();
    const success = jest.spyOn(Toast, 'success').mockReset();
    const { requests, result, settle } = await setUpBell(before, accepts, isLost);

    let outcome: Promise<string> | undefined;
    act(() => {
      // Turning the rejection into a value at once keeps it from being unhandled while the test
      // waits.
      outcome = result.current.handleToggleMute().then(
        () => 'accepted',
        () => 'refused',
      );
    });
    await waitFor(() => expect(result.current.isSubscribed).toBe(!before));
    expect(success).not.toHaveBeenCalled();
    // `settle` does nothing until the request has arrived. Called earlier, it would leave the
    // mutation waiting.
    await waitFor(() => expect(requests.at(-1)?.operationName).toBe(operation));
    await act(async () => settle());

    expect(await outcome).toBe(accepts ? 'accepted' : 'refused');
    await waitFor(() => expect(result.current.isSubscribed).toBe(accepts ? !before : before));
    expect(error).toHaveBeenCalledTimes(accepts ? 0 : 1);
    expect(log.mock.calls).toEqual(event ? [[event, { isin: 'A' }]] : []);
    const [title, text] = before
      ? ['Notifications deactivated', 'You will no longer receive updates about $TICK']
      : ['Notifications activated', 'You will now receive updates about $A'];
    expect(success.mock.calls).toMatchObject(event ? [[{ title, text, testID: 'OWN' }]] : []);
  },
);

test('counts one view for each instrument, and only for some categories', async () => {
  const { requests, wrapper } = setUpInstrumentsApi(() => ({ data: { ratingUp: true } }));
  const { rerender } = renderHook((instrument) => useRatingUp(instrument), {
    wrapper,
    initialProps: { symbol: 'A', category: 'bond' },
  });
  // A is a bond and isn't counted. The second B has the same symbol, so the effect doesn't run
  // again, and two requests remain.
  for (const symbol of ['B', 'B', 'C']) rerender({ symbol, category: 'stock' });
  await waitFor(() => expect(requests).toHaveLength(2));
  expect(requests.map(({ variables }) => variables.symbol)).toEqual(['B', 'C']);
});

test('the community’s lists have no empty entries and respect the limit', async () => {
  const entry = (symbol: string) => ({
    instrument: symbol && {
      __typename: 'Instrument',
      category: 'stock',
      logo: '',
      logo_dark: '',
      name: symbol,
      short_name: '',
      symbol,
      ticker: '',
    },
  });
  // The null entry must not use up the limit: with a limit of 2 the result is A and B, not A
  // alone.
  const stock = [entry('A'), { instrument: null }, entry('B'), entry('C')];
  const communityTop = { stock, etf: [entry('D'), entry('E')], crypto: null };
  const { wrapper } = setUpInstrumentsApi(() => ({ data: { communityTop } }));
  const { result } = renderHook(
    () => useCommunityTop({ fields: ['crypto', 'stock', 'etf'], fieldItemsLimit: { stock: 2 } }),
    { wrapper },
  );
  await waitFor(() =>
    expect(result.current.fieldsResults).toMatchObject({
      crypto: [],
      stock: [{ symbol: 'A' }, { symbol: 'B' }],
      etf: [{ symbol: 'D' }, { symbol: 'E' }],
    }),
  );
});

// The comparison with "other" ignores case, but the check for known categories doesn't: OTHER is
// dropped silently, while STOCK is reported as unknown.
test.each([
  ['commodity_instrument', 'commodity_instrument', 0],
  ['commodity', null, 0],
  ['OTHER', null, 0],
  ['STOCK', null, 1],
])('the category %s is shown as %s', (category, expected, warnings) => {
  const warn = jest.spyOn(Logger, 'warn').mockReset();
  expect(handleGetValidCategory(category)).toBe(expected);
  expect(warn).toHaveBeenCalledTimes(warnings);
});

test('the last payout date is the latest valid one', () => {
  const dates = ['2023-12-15', '2024-03-01', 'unknown'].map((pay_date) => ({ pay_date }));
  expect(getDividendsLastPayoutDate(dates)).toBe('01.03.2024');
  expect(getDividendsLastPayoutDate([{ pay_date: '' }])).toBeNull();
});
