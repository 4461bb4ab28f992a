import { ClientAuth } from '@korvane/auth';
import { type QueryClient, showExpected } from '@korvane/query';
import { limitAsync } from 'es-toolkit/promise';

type Change = Parameters<QueryClient['mutate']>;
type Options = Omit<NonNullable<Change[1]>, 'refetchQueries'> & {
  optimisticResponse: object;
  refetchQueries?: Parameters<QueryClient['refetchQueries']>[0];
};

/**
 * Shows a change at once, and sends it when those before it are done: on a bad line it would overtake
 * them, and leave the list in an order that nobody gave it.
 */
export const changeInTurn = (
  client: QueryClient,
  document: Change[0],
  { optimisticResponse: result, refetchQueries = [], ...options }: Options,
) => {
  const { variables } = options;
  const session = ClientAuth.getToken();
  const hideExpected = showExpected(client.getCache(), { mutation: document, variables, result });
  return takeTurn(async () => {
    try {
      if (ClientAuth.getToken() !== session) throw new Error('Somebody else has signed in.');
      await client.mutate(document, options);
    } finally {
      hideExpected();
    }
    // If the next change didn't wait for them, they would come with the list from before it. Whoever
    // shows them tells of a failure.
    await client.refetchQueries(refetchQueries).catch(() => {});
  });
};

const takeTurn = limitAsync((change: () => Promise<void>) => change(), 1);
