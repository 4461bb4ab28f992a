import { ConnectionFlow } from '@korvane/gql';
import type { Request } from '@korvane/testing';
import { setUpApi } from '@korvane/testing/client';
import { createOpenbankingConnection } from './use-ob-connection-creation';

test('allows several accounts before it requests a bank’s form', async () => {
  const { queryClient, requests } = setUpApi(({ operationName }: Request) => ({
    data:
      operationName === 'createOpenbankingConnection'
        ? { connection: { location: 'https://bank.example/form', token: 't' } }
        : { updateUser: { id: 1, multi_accounts: true } },
  }));
  const redirectTo = 'https://korvane.example/finapi';
  expect(
    await createOpenbankingConnection(queryClient, 7, redirectTo, ConnectionFlow.CREATE),
  ).toEqual({ uri: 'https://bank.example/form', token: 't', redirectTo });
  expect(requests.map(({ variables }) => variables.payload)).toEqual([
    { multi_accounts: true },
    { bank_id: 7, redirect_url: redirectTo, flow: 'create' },
  ]);
});
