import { answerRequests, delayAnswers, refusal } from '@korvane/testing';
import { askUntilAnswered, deleteOnce, GraphqlClient, gql, QueryClient, renew } from '.';
import { getBaseDeleteResolver } from './base-resolvers';

const LOST = new Error('The line is cut');
const BROKEN = refusal({}, 500);
const BUSY = refusal({}, 429);
const REFUSED = refusal({}, 400);
const GONE = refusal({}, 404);
const ANSWER = { data: { post: { __typename: 'Post', id: 1 }, deletePost: true } };

/** A client whose requests are answered in this way, one after the other. */
const setUp = (answers: object[]) => {
  const requests = answerRequests(() => {
    const answer = answers.shift() ?? LOST;
    if (answer instanceof Error) throw answer;
    return answer;
  });
  const mutations = { deletePost: { merge: getBaseDeleteResolver('Post') } };
  const client = new QueryClient(new GraphqlClient('/', { cacheResolvers: { mutations } }));
  return { client, requests };
};

const POST = gql`{ post { id } }`;

test.each([
  ['lost', 'has come', [LOST, ANSWER], 1],
  ['refused', 'has come', [BROKEN, ANSWER], 1],
  ['lost', 'is lost as well', [LOST, LOST], undefined],
])(
  'a late answer that is %s counts once that to the shorter request %s',
  async (_, __, answers, id) => {
    jest.useFakeTimers();
    const { answer, waiting } = delayAnswers();
    answerRequests(answer);
    const client = new QueryClient(new GraphqlClient('/'));
    const whenLate = { variables: { skipAds: true }, data: {} };
    const post = client.query(POST, { context: { whenLate } }).then(
      ({ data }) => (data as typeof ANSWER.data).post.id,
      () => undefined,
    );
    await jest.advanceTimersByTimeAsync(5000);
    expect(waiting).toHaveLength(2);
    for (const [index, given] of answers.entries()) {
      waiting[index]?.answer(given);
      await jest.advanceTimersByTimeAsync(0);
    }
    expect(await post).toBe(id);
    jest.useRealTimers();
  },
);

describe('what was lost is asked for again', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each([
    ['until it comes', [LOST, BROKEN, BUSY, ANSWER], 4, 'answered'],
    ['unless it is refused', [LOST, REFUSED, ANSWER], 2, 'failed'],
    ['as long as it is wanted', [LOST, LOST, LOST, LOST, LOST, ANSWER], 5, 'failed'],
  ])('%s', async (_, answers, count, outcome) => {
    const { client, requests } = setUp(answers);
    const isWanted = () => requests.length < 5;
    const ask = () => client.query(POST);
    const end = askUntilAnswered(ask, { isWanted }).then(
      () => 'answered',
      () => 'failed',
    );
    await jest.advanceTimersByTimeAsync(60_000);
    expect(await end).toBe(outcome);
    expect(requests).toHaveLength(count);
  });

  test('while whoever asked goes on after the first try', async () => {
    const { client, requests } = setUp([LOST, LOST, ANSWER]);
    await expect(renew(() => client.query(POST), { isWanted: () => true })).rejects.toThrow();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(requests).toHaveLength(3);
  });

  test('for every list that is shown', async () => {
    const { client } = setUp([ANSWER, LOST, BROKEN, { data: { post: null } }]);
    const query = client.watchQuery({ query: POST, fetchPolicy: 'cache-and-network' });
    query.subscribe(() => {});
    await jest.advanceTimersByTimeAsync(0);
    await client.refetchQueries([POST]).catch(() => {});
    await jest.advanceTimersByTimeAsync(60_000);
    expect(query.getCurrentResult().data).toEqual({ post: null });
  });
});

test.each([
  ['is deleted', [ANSWER], false],
  ['was deleted elsewhere', [GONE], false],
  ['was deleted though the answer was lost', [LOST, GONE], false],
  ['is out of reach', [LOST, LOST], true],
  ['belongs to somebody else', [refusal({}, 403)], true],
])('what %s is shown to be there or not', async (_, answers, isThere) => {
  const { client } = setUp(answers);
  const cache = client.getCache();
  cache.writeQuery({ query: POST, data: ANSWER.data });
  const deletion = {
    mutation: gql`mutation ($id: Int!) { deletePost(id: $id) }`,
    variables: { id: 1 },
    result: { deletePost: true },
  };
  const isDone = await deleteOnce(client, deletion).then(
    () => true,
    () => false,
  );
  expect(isDone).toBe(!isThere);
  expect('Post:1' in cache.extract()).toBe(isThere);
});
