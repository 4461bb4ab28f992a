import { userIdSelector } from '@korvane/auth';
import { onLeaving } from '@korvane/platform';
import {
  type DocumentNode,
  isAnswerMissing,
  type OperationVariables,
  type QueryClient,
  showExpected,
  type TypedDocumentNode,
  USUAL_TIME_LIMIT,
} from '@korvane/query';

/** What the selector gives before the person was asked for. */
const NOBODY_KNOWN = -1;

/** The next change waits for it, and an answer under way may be older than the change. */
const LOOK_UP = {
  fetchPolicy: 'network-only',
  context: { queryDeduplication: false, timeLimit: USUAL_TIME_LIMIT },
} as const;

interface Turn {
  /** What is changed on the server. Only changes of the same record wait for each other. */
  records: readonly string[];
  /** What is sent depends on the answers to the changes before. */
  needsAnswers?: boolean;
}

/** Two promises that never reject: one for when a change is sent, one for when it is answered. */
type Progress = Record<'sent' | 'answered', Promise<unknown>>;

/** The last change of each record, as long as it isn't answered. */
const lastChanges = new WeakMap<QueryClient, Map<string, Progress>>();

/**
 * Each change of a record waits for the one before and is built on what that left; otherwise the later
 * of two could undo the other, or arrive before it. When the page is left, all that wait are sent at
 * once, in their order.
 */
export const takeTurn = <Result>(
  client: QueryClient,
  { records, needsAnswers = false }: Turn,
  change: (isEarly: boolean) => Promise<Result>,
) => {
  const person = userIdSelector(client);
  const last = lastChanges.get(client) ?? new Map<string, Progress>();
  lastChanges.set(client, last);
  const whenAll = (step: keyof Progress) =>
    Promise.all(records.map((record) => last.get(record)?.[step]));
  const before = { sent: whenAll('sent'), answered: whenAll('answered') };

  const wait = async () => {
    const isEarly = !needsAnswers && (await isLeftBefore(before.answered));
    await before[isEarly ? 'sent' : 'answered'];
    const isOther = person !== NOBODY_KNOWN && userIdSelector(client) !== person;
    if (isOther) throw new Error('Somebody else is signed in by now.');
    return isEarly;
  };
  const waiting = wait();
  const turn = waiting.then(change);
  const progress = {
    sent: Promise.allSettled([waiting]),
    // Also after one whose caller failed over its outcome.
    answered: Promise.allSettled([before.answered, turn]).then(() => {
      for (const record of records) if (last.get(record) === progress) last.delete(record);
    }),
  };
  for (const record of records) last.set(record, progress);
  return turn;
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
  /** Asks what the server holds, for when nobody knows whether it has heard of the change. */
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
  const send = async () => {
    await learnOutcome(client.mutate(mutation as DocumentNode, { ...rest, variables }), () =>
      client.query(query, { ...LOOK_UP, variables: queryVariables }),
    );
    hideExpected();
    // Whoever shows them tells of a failure.
    await client.refetchQueries(refetchQueries).catch(() => {});
  };
  try {
    await takeTurn(client, { records }, send);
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
