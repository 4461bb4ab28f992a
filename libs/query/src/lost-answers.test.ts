import { answerRequests, delayAnswers, refusal } from '@korvane/testing';
import { askUntilAnswered, deleteOnce, GraphqlClient, gql, QueryClient, renew } from '.';
import { getBaseDeleteResolver } from './base-resolvers';

const LOST = new Error('The connection is lost');
const BROKEN = refusal({}, 500);
const BUSY = refusal({}, 429);
const REFUSED = refusal({}, 400);
const GONE = refusal({}, 404);
const ANSWER = { data: { post: { __typename: 'Post', id: 1 }, deletePost: true } };

/** A client whose requests get these answers, one after the other. */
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
  ['is lost', 'is answered', [LOST, ANSWER], 1],
  ['fails', 'is answered', [BROKEN, ANSWER], 1],
  ['is lost', 'is lost as well', [LOST, LOST], undefined],
])(
  'when a late answer %s, the outcome is known once the shorter request %s',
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

describe('repeats a request whose answer was lost', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each([
    ['until it is answered', [LOST, BROKEN, BUSY, ANSWER], 4, 'answered'],
    ['until it is refused', [LOST, REFUSED, ANSWER], 2, 'failed'],
    ['while `isWanted` allows it', [LOST, LOST, LOST, LOST, LOST, ANSWER], 5, 'failed'],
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

  test('in the background after the first try', async () => {
    const { client, requests } = setUp([LOST, LOST, ANSWER]);
    await expect(renew(() => client.query(POST), { isWanted: () => true })).rejects.toThrow();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(requests).toHaveLength(3);
  });

  test('for queries that are shown', async () => {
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
  ['removes an object that the API deletes', [ANSWER], false],
  ['removes an object that another device has deleted', [GONE], false],
  ['removes an object whose deletion was made, but its answer lost', [LOST, GONE], false],
  ['keeps an object when no answer arrives', [LOST, LOST], true],
  ['keeps an object that belongs to another member', [refusal({}, 403)], true],
])('a deletion %s', async (_, answers, isCached) => {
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
  expect(isDone).toBe(!isCached);
  expect('Post:1' in cache.extract()).toBe(isCached);
});
