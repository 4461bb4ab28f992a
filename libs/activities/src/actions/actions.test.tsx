import { CommunityEntity } from '@korvane/profile';
import { gql, useFragment } from '@korvane/query';
import { Logger, Toast } from '@korvane/utils';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import {
  ACTIVITY,
  ActivityControlsContext,
  GET_ACTIVITY_REACTIONS,
  ReactionType,
  useActivities,
  useActivityControlsContext,
  useActivityVote,
  useReactionHandler,
} from '..';
import { GET_ACTIVITIES } from '../documents/activity-list';
import type { ActivityFragment } from '../generated';
import { prepareQueryVariables } from '../lists/query-variables';
import { connectDiscussion, control, enterDiscussion } from '../testing/discussion';
import { useBookmark } from './use-bookmark';

connectDiscussion();
beforeEach(() => {
  jest.spyOn(Logger, 'error').mockImplementation();
  jest.spyOn(Toast, 'error').mockClear();
});

const texts = { languages: ['en'], skipTranslated: true };

const Menu = ({ code, children }: { code: string; children: ReactNode }) => {
  const from = { __typename: 'Activity', code };
  const { data } = useFragment({ from, fragment: ACTIVITY, variables: texts });
  const value = { activity: data ?? {}, close() {}, code, username: '' };
  return <ActivityControlsContext value={value}>{children}</ActivityControlsContext>;
};

const useActions = () => {
  const { activity, code } = useActivityControlsContext();
  const react = useReactionHandler({
    entityType: CommunityEntity.ACTIVITY,
    entityId: activity.id ?? 0,
    ownReactions: activity.profile_reactions,
  });
  return { activity, react, bookmark: useBookmark(), vote: useActivityVote(code) };
};
type Actions = ReturnType<typeof useActions>;

/** Opens a poll of another member, with all its actions. */
const openPoll = async () => {
  const { queryClient, wrapper: Providers } = await enterDiscussion();
  const variables = prepareQueryVariables(
    { activity_type: 'INVESTMENT_DECISION', ...texts },
    texts,
  );
  const { data } = await queryClient.query(GET_ACTIVITIES, {
    variables,
    fetchPolicy: 'cache-first',
  });
  const poll = data?.activities?.results?.find(
    (one) =>
      !one.isAuthor && !one.profile_vote && !one.bookmarked && !one.profile_reactions?.length,
  );
  if (!poll) throw new Error('There is no such poll.');
  const { code } = poll;
  const drawn: State[] = [];
  const { result } = renderHook(
    () => {
      const actions = useActions();
      drawn.push(actions.activity);
      return actions;
    },
    {
      wrapper: ({ children }) => (
        <Providers>
          <Menu code={code}>{children}</Menu>
        </Providers>
      ),
    },
  );
  /** Loads the state from the server. */
  const ask = async () => {
    const { data } = await queryClient.query<{ post: ActivityFragment }, { code: string }>(STATE, {
      variables: { code },
    });
    return data?.post;
  };
  return { ask, drawn, queryClient, result, wrapper: Providers };
};
const STATE = gql`
  query ($code: String!) {
    post: getActivity(code: $code) {
      profile_vote
      votes {
        isin
        count
      }
      profile_reactions {
        reaction_type
      }
      reactions {
        reaction_type
        count
      }
    }
  }
`;

type State = Partial<ActivityFragment> | null | undefined;
const { ROCKET, RED_HEART } = ReactionType;
const readReaction = (post: State) => post?.profile_reactions?.[0]?.reaction_type;

type Deed = [operation: string, run: (all: Actions) => unknown, read: (post: State) => unknown];

const DEEDS: Deed[] = [
  ['createReaction', ({ react }) => react(ROCKET), readReaction],
  ['bookmarkActivity', ({ bookmark }) => bookmark(), (post) => post?.bookmarked],
  [
    'createActivityVote',
    ({ activity, vote }) => vote(activity.securities?.[0]?.isin ?? ''),
    (post) => post?.profile_vote,
  ],
];

test.each(DEEDS)(
  '%s is shown at once; when refused, it leaves only an error message',
  async (operation, run, read) => {
    const success = jest.spyOn(Toast, 'success');
    const { drawn, queryClient, result } = await openPoll();
    const before = queryClient.getCache().extract();
    await control('answers', { operation, kind: 'error', status: 403 });
    act(() => void run(result.current));
    const text = 'This content might have been renamed or deleted.';
    await waitFor(() => expect(Toast.error).toHaveBeenCalledWith({ text }));
    await waitFor(() => expect(read(result.current.activity)).toBeFalsy());
    expect(drawn.some(read)).toBe(true);
    expect(queryClient.getCache().extract()).toEqual(before);
    expect(success).not.toHaveBeenCalled();
  },
);

test.each(DEEDS)(
  '%s without an answer stays only if the server has done it',
  async (operation, run, read) => {
    for (const done of [false, true]) {
      const { queryClient, result } = await openPoll();
      const cache = queryClient.getCache();
      await control('answers', { operation, kind: 'network', done });
      await act(async () => void run(result.current));
      // Expected answers are a layer of their own until the change has ended.
      await waitFor(() => expect(cache.extract(true)).toEqual(cache.extract()));
      await waitFor(() => expect(Boolean(read(result.current.activity))).toBe(done));
      expect(Toast.error).toHaveBeenCalledTimes(1);
    }
  },
);

test.each<[name: string, taps: ReactionType[], expected: ReactionType | undefined]>([
  ['a second, other reaction', [ROCKET, RED_HEART], RED_HEART],
  ['a second, equal reaction', [ROCKET, ROCKET], undefined],
  ['a third reaction', [ROCKET, ROCKET, RED_HEART], RED_HEART],
])('%s before the first is answered has the right result', async (_, taps, expected) => {
  const { ask, result } = await openPoll();
  await control('answers', { operation: 'createReaction', kind: 'delay', ms: 300 });
  for (const tap of taps) act(() => result.current.react(tap));
  await waitFor(() => expect(readReaction(result.current.activity)).toBe(expected));
  await waitFor(async () => {
    const answer = await ask();
    expect(readReaction(answer)).toBe(expected);
    expect(result.current.activity.reactions).toEqual(answer?.reactions);
  });
});

test('two quick presses in a poll are one vote', async () => {
  const { ask, result } = await openPoll();
  const [one, other] = result.current.activity.securities ?? [];
  await act(async () => {
    const votes = [one, other].map((option) => result.current.vote(option?.isin ?? ''));
    await Promise.all(votes);
  });
  const answer = await ask();
  expect(answer?.profile_vote).toBe(one?.isin);
  await waitFor(() => expect(result.current.activity.votes).toEqual(answer?.votes));
});

test('the list of reactions contains the member’s new reaction', async () => {
  const { queryClient, result } = await openPoll();
  const { code = '' } = result.current.activity;
  const count = async () => {
    const options = {
      fetchPolicy: 'cache-first',
      variables: { code, limit: 10, offset: 0 },
    } as const;
    const { data } = await queryClient.query(GET_ACTIVITY_REACTIONS, options);
    return data?.reactions?.count;
  };
  const before = (await count()) ?? 0;
  act(() => result.current.react(ROCKET));
  await waitFor(async () => expect(await count()).toBe(before + 1));
});

test('the second press on a refused reaction removes the previous reaction', async () => {
  const { ask, result } = await openPoll();
  act(() => result.current.react(RED_HEART));
  await waitFor(async () => expect(readReaction(await ask())).toBe(RED_HEART));
  await control('answers', { operation: 'createReaction', kind: 'error', status: 403 });
  for (const tap of [ROCKET, ROCKET]) act(() => result.current.react(tap));
  await waitFor(async () => expect(readReaction(await ask())).toBeUndefined());
  const answer = await ask();
  await waitFor(() => expect(result.current.activity.reactions).toEqual(answer?.reactions));
});

test.each(['getActivities', 'createActivityVote'])(
  'a vote is counted once when the answer to %s is late',
  async (operation) => {
    const { ask, result, wrapper } = await openPoll();
    const variables = { activity_type: 'INVESTMENT_DECISION', limit: 50 };
    const { result: list } = renderHook(() => useActivities({ variables }), { wrapper });
    await waitFor(() => expect(list.current.loading).toBe(false));
    await control('answers', { operation, kind: 'delay', ms: 500, done: true });
    const { activity, vote } = result.current;
    const load = () => list.current.refetch();
    const choose = () => vote(activity.securities?.[0]?.isin ?? '');
    const hasArrived = async () => expect((await ask())?.profile_vote).toBeTruthy();
    await act(async () => {
      const late = operation === 'getActivities' ? load() : choose();
      if (operation === 'getActivities') await choose();
      else await waitFor(hasArrived).then(load);
      await late;
    });
    const { profile_vote, votes } = (await act(ask)) ?? {};
    expect(profile_vote).toBeTruthy();
    await waitFor(() => expect(result.current.activity).toMatchObject({ profile_vote, votes }));
  },
);
