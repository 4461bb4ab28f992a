/*
 * The mutation returns the changed currency with the user's id.
 */
import { graphql } from '@korvane/gql';

export const UPDATE_USER_CURRENCY = graphql(`
  mutation updateUserCurrency($payload: UserUpdateInput!) {
    updateUser(payload: $payload) {
      currency
      id
    }
  }
`);
