/** @jest-environment node */
import { answerRequests, delayAnswers } from '@korvane/testing';
import { Logger } from '@korvane/utils';
import { createStaticSelector, GraphqlClient, gql, QueryClient } from '.';

const ME = gql`
  query {
    me {
      id
      email
    }
  }
`;
type Me = { me: { id: number; email?: string } };

const setUp = (me?: object) => {
  const queryClient = new QueryClient(new GraphqlClient('/'));
  if (me) queryClient.getCache().writeQuery({ query: gql`{ me { id } }`, data: { me } });
  return queryClient;
};
const ada = { __typename: 'User', id: 1 };

test('updates a cached answer of which parts are missing', () => {
  const queryClient = setUp(ada);
  queryClient.updateQuery<Me, object>(
    { query: ME },
    (data) => data && { me: { ...data.me, email: 'ada@example.com' } },
  );
  expect(queryClient.readQuery({ query: ME })).toMatchObject({ me: { email: 'ada@example.com' } });
});

test('warns about an update of an answer that isn’t cached, and stores nothing', () => {
  const warn = jest.spyOn(Logger, 'warn').mockImplementation();
  const queryClient = setUp();
  const update = jest.fn(() => null);
  queryClient.updateQuery({ query: ME }, update);
  expect(update).toHaveBeenCalledWith(null);
  expect(warn).toHaveBeenCalledWith(
    expect.stringMatching(/^Updating query cache failed. \n query is: \s*query \{/),
  );
  expect(queryClient.getCache().extract()).toEqual({});
});

test('a refetch doesn’t use the older answer of an equal query that is under way', async () => {
  const change = Promise.withResolvers<void>();
  let count = 0;
  answerRequests(async () => {
    count += 1;
    const email = `${count}@example.com`;
    await change.promise;
    return { data: { me: { ...ada, email } } };
  });
  const queryClient = setUp();
  const shown = queryClient.watchQuery<Me, object>({ query: ME, fetchPolicy: 'network-only' });
  shown.subscribe({});
  const refetched = queryClient.refetchQueries('active');
  change.resolve();
  await refetched;
  expect(shown.getCurrentResult().data).toMatchObject({ me: { email: '2@example.com' } });
});

test('a prefetch keeps the values of `@client` fields', async () => {
  const answer = { me: { ...ada, email: 'ada@example.com' } };
  answerRequests(() => ({ data: answer }));
  const queryClient = setUp();
  const known = { me: { ...ada, isOpen: true } };
  queryClient.getCache().writeQuery({ query: gql`{ me { id isOpen @client } }`, data: known });
  const query = gql`{ me { id email isOpen @client } }`;
  await queryClient.prefetch(query, {});
  expect(queryClient.readQuery({ query })).toEqual({ me: { ...answer.me, isOpen: true } });
});

test.each([
  [undefined, 1],
  [{ returnPartialData: false }, -1],
])('a selector with %j reads an incomplete answer as %d', (options, expected) => {
  const selectId = createStaticSelector<Me, number>(ME, (data) => data?.me?.id ?? -1, options);
  const queryClient = setUp(ada);
  expect(selectId(queryClient)).toBe(expected);
  expect(selectId(queryClient.getCache())).toBe(expected);
});

type Step = 'endSession' | 'clearCache' | 'startSession';

type Story = { before?: Step[]; after: Step[]; context?: object };

test.each<[arrives: string, outcome: string, Story]>([
  ['while the member is being signed out', 'used', { after: ['endSession'] }],
  ['after the sign-out', 'dropped', { after: ['endSession', 'clearCache'] }],
  ['after another member’s sign-in', 'dropped', { after: ['clearCache', 'startSession'] }],
  ['on the login screen that asked', 'used', { before: ['endSession'], after: ['clearCache'] }],
  [
    'after a faster sign-in',
    'dropped',
    { before: ['endSession'], after: ['clearCache', 'startSession'] },
  ],
  [
    'after it has ended its session',
    'used',
    { after: ['clearCache'], context: { outlivesSession: true } },
  ],
  [
    'after it has ended its session and another member has signed in',
    'dropped',
    { after: ['clearCache', 'startSession'], context: { outlivesSession: true } },
  ],
])('an answer that arrives %s is %s', async (_, outcome, { before = [], after, context }) => {
  const queryClient = setUp();
  const { answer, waiting } = delayAnswers();
  answerRequests(answer);
  for (const step of before) queryClient[step]();
  const goOn = jest.fn();
  const change = () => queryClient.mutate(gql`mutation { rename { id } }`, { context });
  const look = () => queryClient.query(ME, { context, fetchPolicy: 'network-only' });
  for (const ask of [change, change, look]) ask().then(goOn, goOn);
  await waitForRequests();
  for (const step of after) queryClient[step]();
  const answers = [{ data: { rename: ada } }, new Error('lost'), { data: { me: ada } }];
  for (const [index, given] of answers.entries()) waiting[index]?.answer(given);
  await waitForRequests();
  const isUsed = outcome === 'used';
  expect('User:1' in queryClient.getCache().extract()).toBe(isUsed);
  expect(goOn).toHaveBeenCalledTimes(isUsed ? 3 : 0);
});

const waitForRequests = () => new Promise((resolve) => setTimeout(resolve, 20));
