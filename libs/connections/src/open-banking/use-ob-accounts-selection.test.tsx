import { delayAnswers } from '@korvane/testing';
import { setUpApi } from '@korvane/testing/client';
import { Logger, Toast } from '@korvane/utils';
import { act, renderHook, waitFor } from '@testing-library/react';
import { useOBAccountsSelection } from './use-ob-accounts-selection';

const MINE = 7;
const OTHER = 6;

const create = (connection_id: number, account_id: number) => ({
  __typename: 'OpenbankingBankAccount',
  account_id,
  account_name: `Account ${account_id}`,
  broker_name: 'Bank',
  connection_id,
});

test.each([
  [
    [
      [OTHER, 1],
      [MINE, 2],
    ],
    { chosen: [2], offered: [] },
  ],
  [
    [
      [OTHER, 1],
      [MINE, 2],
      [OTHER, 3],
      [MINE, 4],
    ],
    { chosen: [], offered: [2, 4] },
  ],
  [[[OTHER, 1]], { chosen: [], offered: [], failures: 1 }],
])(
  'of the accounts %j, only those of the connected bank can be attached: %j',
  async (all, expected) => {
    const failures = jest.spyOn(Toast, 'error').mockReset();
    jest.spyOn(Logger, 'error').mockImplementation();
    const { answer, waiting } = delayAnswers();
    const { wrapper } = setUpApi(answer);
    const onSelect = jest.fn();
    const { rerender, result } = renderHook((id) => useOBAccountsSelection(id, onSelect), {
      initialProps: OTHER,
      wrapper,
    });
    const accounts = all.map(([connection = 0, id = 0]) => create(connection, id));
    await waitFor(() => expect(waiting).toHaveLength(1));
    // The answer for the former connection arrives after the user has signed in to another bank.
    rerender(MINE);
    await act(async () => waiting[0]?.answer({ data: { accounts } }));
    await act(async () => waiting[1]?.answer({ data: { accounts } }));
    await waitFor(() =>
      expect({
        chosen: onSelect.mock.calls.map(([account]) => account.account_id),
        offered: result.current.accounts.map(({ account_id }) => account_id),
        failures: failures.mock.calls.length,
      }).toEqual({ failures: 0, ...expected }),
    );
    expect(result.current.waitForUserSelection).toBe(expected.offered.length > 0);
  },
);
