import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { isLeftBefore } from '@korvane/platform';
import { mayBeDone } from './await-answer';
import { keepBySession } from './keep-by-session';
import { lookUp } from './look-up';
import type { QueryClient } from './query-client';
import { keepToSession } from './session';
import { showExpected } from './show-expected';

interface Turn {
  /** The changed records. Only changes of the same record wait for each other. */
  records: readonly string[];
  /** Whether the variables depend on the answers to earlier changes. */
  needsAnswers?: boolean;
  /** Loads the current values from the server. The next change builds on them. */
  ask?: () => Promise<unknown>;
}

/** `sent` settles when a change is sent, `answered` when it is answered. Neither rejects. */
type Progress = Record<'sent' | 'answered', Promise<unknown>>;

/** The last unanswered change of each record. */
const getLastChanges = keepBySession(() => new Map<string, Progress>());

/**
 * Sends changes of the same record one after the other. Otherwise a later one could arrive first,
 * or overwrite the other with old values. When the user leaves the page, all waiting changes are
 * sent at once in their order, except those that need an earlier answer. The current values are
 * loaded again when a failed change may have been made, or when answers may have arrived in another
 * order. If the user signs out first, the promise stays pending, so that the next user doesn't see
 * messages about it.
 */
export const takeTurn = <Result>(
  client: QueryClient,
  { records, needsAnswers = false, ask }: Turn,
  change: (isEarly: boolean) => Promise<Result>,
) => {
  const session = client.getSession();
  const isOver = () => client.getSession() !== session;
  const last = getLastChanges(client);
  const whenAll = (step: keyof Progress) =>
    Promise.all(records.map((record) => last.get(record)?.[step]));
  const before = { sent: whenAll('sent'), answered: whenAll('answered') };

  const wait = async () => {
    const isEarly = !needsAnswers && (await isLeftBefore(before.answered));
    await before[isEarly ? 'sent' : 'answered'];
    if (isOver()) throw new Error('The session has ended.');
    return isEarly;
  };
  const waiting = wait();
  const turn = waiting.then(async (isEarly) => {
    let isUncertain = isEarly;
    try {
      return await change(isEarly);
    } catch (error) {
      isUncertain ||= mayBeDone(error);
      throw error;
    } finally {
      if (isUncertain) await before.answered;
      // If this fails too, the last received values stay.
      if (isUncertain && !isOver()) await ask?.().catch(() => {});
    }
  });
  const progress = {
    sent: Promise.allSettled([waiting]),
    // Settles also when a callback of the caller throws.
    answered: Promise.allSettled([before.answered, turn]).then(() => {
      for (const record of records) if (last.get(record) === progress) last.delete(record);
    }),
  };
  for (const record of records) last.set(record, progress);
  return keepToSession(session, turn);
};

/** Resolves when all waiting changes of the session are sent. */
export const whenSent = (client: QueryClient): Promise<unknown> => {
  const changes = [...getLastChanges(client).values()];
  return Promise.all(changes.map(({ sent }) => sent));
};

export type MutationOptions = Omit<
  NonNullable<Parameters<QueryClient['mutate']>[1]>,
  'optimisticResponse' | 'refetchQueries' | 'variables'
> & {
  /**
   * Queries that the answer doesn't update. The next change waits for them, because their older
   * answers would overwrite it.
   */
  refetchQueries?: Parameters<QueryClient['refetchQueries']>[0];
};

interface Change<Variables> extends Pick<Turn, 'records'> {
  mutation: TypedDocumentNode<unknown, Variables>;
  variables: Variables;
  /** The expected answer. It is shown at once, and reverted when the server refuses the change. */
  expected: object;
  /** Loads the values that the mutation changes. */
  query: DocumentNode;
  queryVariables?: OperationVariables;
  options?: MutationOptions;
}

/** Shows a change at once, and sends it after earlier changes of the same records. */
export const changeInTurn = async <Variables extends OperationVariables>(
  client: QueryClient,
  {
    records,
    mutation,
    variables,
    expected,
    query,
    queryVariables,
    options = {},
  }: Change<Variables>,
) => {
  const { refetchQueries = [], ...rest } = options;
  const hideExpected = showExpected(client.getCache(), {
    mutation,
    variables,
    result: expected,
  });
  const send = async (isEarly: boolean) => {
    await client.mutate(mutation as DocumentNode, { ...rest, variables });
    if (!isEarly) hideExpected();
    // Components that show these queries report the failure.
    await client.refetchQueries(refetchQueries).catch(() => {});
  };
  try {
    const ask = () => client.query(query, { ...lookUp(), variables: queryVariables });
    await takeTurn(client, { records, ask }, send);
  } finally {
    hideExpected();
  }
};
