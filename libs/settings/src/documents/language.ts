/*
 * The mutation returns the changed language with the user's id.
 */
import { graphql } from '@korvane/gql';

export const UPDATE_USER_LANGUAGE = graphql(`
  mutation updateUserLanguage($payload: UserUpdateInput!) {
    updateUser(payload: $payload) {
      id
      language
    }
  }
`);
