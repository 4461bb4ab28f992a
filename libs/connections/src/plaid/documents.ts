import { graphql } from '@korvane/gql';

export const CREATE_LINK_TOKEN = graphql(`
  mutation createLinkToken($payload: createLinkTokenInput) {
    createLinkToken(payload: $payload) {
      token
    }
  }
`);

export const CREATE_PLAID_CONNECTION = graphql(`
  mutation createPlaidConnection($payload: createPlaidConnectionInput) {
    createPlaidConnection(payload: $payload) {
      dashboard_id
      id
      is_synced
    }
  }
`);
