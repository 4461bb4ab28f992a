import { useQueryClient } from '@korvane/query';
import { changeInTurn } from './change-in-turn';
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

/** Shows one's own profile to everybody, or to followers alone. */
export const useProfileVisibility = ({ onError }: { onError?: () => void } = {}) => {
  const client = useQueryClient();

  const update = async ({ id, username = '' }: Profile, isPublic: boolean) => {
    const change = changeInTurn(client, {
      records: ['Profile'],
      mutation: UPDATE_PROFILE_VISIBILITY,
      variables: { username, payload: { is_public: isPublic } },
      expected: { profile: { __typename: 'Profile', id, is_public: isPublic } },
      query: GET_PROFILE_VISIBILITY,
      // The profile, from which people come here, may still be on its way.
      options: { context: { isToldElsewhere: true } },
    });
    await change.catch(() => onError?.());
  };
  return { update };
};
