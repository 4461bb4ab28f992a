import { changeInTurn, useQueryClient } from '@korvane/query';
import { graphql } from './generated';

const GET_PROFILE_VISIBILITY = graphql(`
  query {
    getMyProfile {
      id
      is_public
    }
  }
`);

const UPDATE_PROFILE_VISIBILITY = graphql(`
  mutation ($username: String!, $payload: ProfileUpdateInput!) {
    profile: updateProfile(username: $username, payload: $payload) {
      id
      is_public
    }
  }
`);

type Profile = { id?: number; username?: string };

/** Makes the signed-in member's profile public, or visible to followers only. */
export const useProfileVisibility = ({ onError }: { onError?: () => void } = {}) => {
  const client = useQueryClient();

  const update = async ({ id, username = '' }: Profile, isPublic: boolean) => {
    const change = changeInTurn(client, {
      records: ['Profile'],
      mutation: UPDATE_PROFILE_VISIBILITY,
      variables: { username, payload: { is_public: isPublic } },
      expected: { profile: { __typename: 'Profile', id, is_public: isPublic } },
      query: GET_PROFILE_VISIBILITY,
      // A running query for the profile is sent again, because its answer may be older than this
      // change.
      options: { context: { changesOtherQueries: true } },
    });
    await change.catch(() => onError?.());
  };
  return { update };
};
