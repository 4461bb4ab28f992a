import { onLeaving } from '@korvane/platform';
import {
  type DocumentNode,
  isAnswerMissing,
  lookUp,
  type OperationVariables,
  type QueryClient,
  showExpected,
  type TypedDocumentNode,
} from '@korvane/query';

interface Turn {
  /** What is changed on the server. Only changes of the same record wait for each other. */
  records: readonly string[];
  /** What is sent depends on the answers to the changes before. */
  needsAnswers?: boolean;
  /** Asks what the server holds. The next change is built on that. */
  ask?: () => Promise<unknown>;
}

/** Two promises that never reject: one for when a change is sent, one for when it is answered. */
type Progress = Record<'sent' | 'answered', Promise<unknown>>;

/** The last change of each record in a session, as long as it isn't answered. */
const lastChanges = new WeakMap<object, Map<string, Progress>>();

/**
 * Each change of a record waits for the one before and is built on what that left; otherwise the later
 * of two could undo the other, or arrive before it. When the page is left, all that wait are sent at
 * once, in their order. What the server holds is asked for when an answer is lost, or when the answers
 * may have come in another order. The promise stays open when the session ends first: its callers would
 * tell the next person of it.
 */
export const takeTurn = <Result>(
  client: QueryClient,
  { records, needsAnswers = false, ask }: Turn,
  change: (isEarly: boolean) => Promise<Result>,
) => {
  const session = client.getSession();
  const isOver = () => client.getSession() !== session;
  const last = lastChanges.get(session) ?? new Map<string, Progress>();
  lastChanges.set(session, last);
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
      isUncertain ||= isAnswerMissing(error);
      throw error;
    } finally {
      if (isUncertain) await before.answered;
      // Without an answer to this either, the last one received holds.
      if (isUncertain && !isOver()) await ask?.().catch(() => {});
    }
  });
  const progress = {
    sent: Promise.allSettled([waiting]),
    // Also after one whose caller failed over its outcome.
    answered: Promise.allSettled([before.answered, turn]).then(() => {
      for (const record of records) if (last.get(record) === progress) last.delete(record);
    }),
  };
  for (const record of records) last.set(record, progress);
  return new Promise<Result>((resolve, reject) => {
    turn.then(
      (result) => isOver() || resolve(result),
      (error) => isOver() || reject(error),
    );
  });
};

/** Resolves when the changes are answered or the page is left; true if it is left first. */
const isLeftBefore = (changes: Promise<unknown>) =>
  new Promise<boolean>((resolve) => {
    const unsubscribe = onLeaving(() => resolve(true));
    changes.then(() => {
      unsubscribe();
      resolve(false);
    });
  });

export type MutationOptions = Omit<
  NonNullable<Parameters<QueryClient['mutate']>[1]>,
  'optimisticResponse' | 'refetchQueries' | 'variables'
> & {
  /** Those whose news the answer doesn't tell. The next change waits for them, or they would undo it. */
  refetchQueries?: Parameters<QueryClient['refetchQueries']>[0];
};

interface Change<Variables> extends Pick<Turn, 'records'> {
  mutation: TypedDocumentNode<unknown, Variables>;
  variables: Variables;
  /** What the answer is expected to say. It shows at once, and goes again when it is refused. */
  expected: object;
  /** Asks for what the mutation changes. */
  query: DocumentNode;
  queryVariables?: OperationVariables;
  options?: MutationOptions;
}

/** Shows a change at once and sends it when its turn comes. */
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
    // Whoever shows them tells of a failure.
    await client.refetchQueries(refetchQueries).catch(() => {});
  };
  try {
    const ask = () => client.query(query, { ...lookUp(), variables: queryVariables });
    await takeTurn(client, { records, ask }, send);
  } finally {
    hideExpected();
  }
};
