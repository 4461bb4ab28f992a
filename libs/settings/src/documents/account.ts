/*
 * Mutations for the user's account; sending feedback and deleting the user select no fields, so
 * their results are plain values and not objects.
 */
import { graphql } from '@korvane/gql';

export const UPDATE_USER_SETTINGS = graphql(`
  mutation updateUserSettings($payload: UserUpdateInput!) {
    updateUser(payload: $payload) {
      id
      settings
    }
  }
`);

export const CREATE_FEEDBACK = graphql(`
  mutation createFeedback($payload: FeedbackCreateInput!) {
    createFeedback(payload: $payload)
  }
`);

export const DELETE_USER = graphql(`
  mutation deleteUser($payload: UserDeleteInput!) {
    deleteUser(payload: $payload)
  }
`);
