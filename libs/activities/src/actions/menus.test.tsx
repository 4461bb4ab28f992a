import { ActivityAccess } from '@korvane/gql';
import { gql } from '@korvane/query';
import { setUpClient } from '@korvane/testing/client';
import { renderHook } from '@testing-library/react';
import { ActivityControlsContext, useActivityActions, useCommentControl } from '..';
import type { ActivityFragment } from '../generated';

const noop = () => {};
/** Returns the name of each icon in place of the icon. */
const names = new Proxy({} as Record<string, string>, { get: (_, key) => String(key) }) as never;

const post = {
  access_type: 'PUBLIC',
  activity_type: 'OPINION',
  source: 'CUSTOM',
  isAuthor: false,
} as Partial<ActivityFragment>;

const MY_PROFILE = gql`
  query {
    profile: getMyProfile {
      id
      username
      is_moderator
    }
  }
`;

const setUp = (isModerator: boolean, activity = post) => {
  const { queryClient, wrapper: Providers } = setUpClient();
  const profile = { __typename: 'Profile', id: 1, username: 'me', is_moderator: isModerator };
  queryClient.getCache().writeQuery({ query: MY_PROFILE, data: { profile } });
  const value = { activity, close: noop, code: 'a', username: '' };
  return {
    wrapper: ({ children }: { children: React.ReactNode }) => (
      <Providers>
        <ActivityControlsContext value={value}>{children}</ActivityControlsContext>
      </Providers>
    ),
  };
};

test.each([
  ['a reader', false, post, 'share report repost bookmark'],
  [
    'a follower, if it is private',
    false,
    { ...post, access_type: ActivityAccess.PRIVATE },
    'share report bookmark',
  ],
  ['its author', false, { ...post, isAuthor: true }, 'share repost edit pin bookmark delete'],
  ['a moderator', true, post, 'share report repost edit bookmark untrend delete timeSensitive'],
  [
    'a reader who has already reported and bookmarked it',
    false,
    { ...post, activity_type: 'SHARED', bookmarked: true, reported: true },
    'share reported bookmarked',
  ],
])('the menu of a post for %s', (_, isModerator, activity, expected) => {
  const { result } = renderHook(
    () =>
      useActivityActions<string>({
        icons: names,
        testIDs: names,
        handleEdit: noop,
        handleRepost: noop,
        handleShare: noop,
      }),
    setUp(isModerator, activity),
  );
  expect(result.current[1].map(({ icon }) => icon).join(' ')).toBe(expected);
});

test.each([
  ['its author', false, 1, false, 'edit delete'],
  ['the author of the post', false, 2, true, 'report delete'],
  ['a moderator', true, 2, false, 'report edit delete'],
  ['another member', false, 2, false, 'report'],
])('the menu of a comment for %s', (_, isModerator, id, isActivityOwner, expected) => {
  const { result } = renderHook(
    () =>
      useCommentControl<string>({
        comment: { id: 5, profile: { id } },
        icons: names,
        testIDs: names,
        isActivityOwner,
        handleEdit: noop,
        close: noop,
      }),
    setUp(isModerator),
  );
  expect(result.current[1].map(({ icon }) => icon).join(' ')).toBe(expected);
});
