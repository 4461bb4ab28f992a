import { createLookup } from '@korvane/gql/src/lookup';
import CREATE_PROFILE_FLOW from './documents/CREATE_PROFILE_FLOW';

export const graphql = createLookup({
  "\n  mutation ($profile: ProfileCreateInput!, $user: UserUpdateInput!) {\n    profile: createProfile(payload: $profile) {\n      ...BaseProfileWithoutRelations\n    }\n    user: updateUser(payload: $user) {\n      first_name\n      last_name\n    }\n  }\n": CREATE_PROFILE_FLOW,
});
