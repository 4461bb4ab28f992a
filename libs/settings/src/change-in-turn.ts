import { userIdSelector } from '@korvane/auth';
import {
  type DocumentNode,
  isAnswerMissing,
  type OperationVariables,
  type QueryClient,
  showExpected,
  type TypedDocumentNode,
} from '@korvane/query';

/** What the selector gives before the person was asked for. */
const NOBODY_KNOWN = -1;

/** The last change of each client's person, done or not. */
const lastChanges = new WeakMap<QueryClient, Promise<unknown>>();

/**
 * Each change waits for the one before and is built on what that left; otherwise the later of two
 * could undo the other, or arrive before it.
 */
export const takeTurn = <Result>(client: QueryClient, change: () => Promise<Result>) => {
  const person = userIdSelector(client);
  const changeOwn = async () => {
    const isOther = person !== NOBODY_KNOWN && userIdSelector(client) !== person;
    if (isOther) throw new Error('Somebody else is signed in by now.');
    return change();
  };
  // Also after one whose caller failed over its outcome.
  const turn = (lastChanges.get(client) ?? Promise.resolve()).then(changeOwn, changeOwn);
  lastChanges.set(client, turn);
  return turn;
};

export type MutationOptions = Omit<
  NonNullable<Parameters<QueryClient['mutate']>[1]>,
  'optimisticResponse' | 'refetchQueries' | 'variables'
> & {
  /** Those whose news the answer doesn't tell. The next change waits for them, or they would undo it. */
  refetchQueries?: Parameters<QueryClient['refetchQueries']>[0];
};

interface Change<Variables> {
  mutation: TypedDocumentNode<unknown, Variables>;
  /** Asked for when it is sent, so that they can build on the last answer. */
  getVariables: () => Variables;
  /** What the answer is expected to say. It shows at once, and goes again when it is refused. */
  expected: object;
  /** Asks what the server holds, for when nobody knows whether it has heard of the change. */
  query: DocumentNode;
  queryVariables?: OperationVariables;
  options?: MutationOptions;
}

/** Shows a change at once and sends it when its turn comes. */
export const changeInTurn = async <Variables extends OperationVariables>(
  client: QueryClient,
  { mutation, getVariables, expected, query, queryVariables, options = {} }: Change<Variables>,
) => {
  const { refetchQueries = [], ...rest } = options;
  const hideExpected = showExpected(client.getCache(), {
    mutation,
    variables: getVariables(),
    result: expected,
  });
  const send = async () => {
    await learnOutcome(
      client.mutate(mutation as DocumentNode, { ...rest, variables: getVariables() }),
      () => client.query(query, { fetchPolicy: 'network-only', variables: queryVariables }),
    );
    hideExpected();
    // Whoever shows them tells of a failure.
    await client.refetchQueries(refetchQueries).catch(() => {});
  };
  try {
    await takeTurn(client, send);
  } finally {
    hideExpected();
  }
};

/**
 * A change whose answer is lost may have been made: what the server holds is asked for, so that the
 * next change builds on that.
 */
export const learnOutcome = async (change: Promise<unknown>, ask: () => Promise<unknown>) => {
  try {
    await change;
  } catch (error) {
    // Without an answer to this either, the last that was heard holds.
    if (isAnswerMissing(error)) await ask().catch(() => {});
    throw error;
  }
};
