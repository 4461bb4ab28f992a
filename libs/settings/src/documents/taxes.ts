/*
 * The query and the mutation select the same two tax fields; the mutation adds the user's id.
 */
import { graphql } from '@korvane/gql';

export const GET_USER_TAX_SETTINGS = graphql(`
  query getUserTaxSettings {
    me {
      tax_rate
      taxes_enabled
    }
  }
`);

export const UPDATE_USER_TAX_SETTINGS = graphql(`
  mutation updateUserTaxSettings($payload: UserUpdateInput!) {
    updateUser(payload: $payload) {
      id
      tax_rate
      taxes_enabled
    }
  }
`);
