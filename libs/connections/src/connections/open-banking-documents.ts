/*
 * Operations for connecting banks. The two connection mutations return the `location` of the
 * bank's page and a `token`, and the form can be queried with a token. The others list bank
 * accounts, bind a portfolio and change a setting of the user.
 */
import { graphql } from '@korvane/gql';

export const CREATE_CONNECTION = graphql(`
  mutation createOpenbankingConnection($payload: OpenbankingConnectionCreateInput!) {
    connection: createOpenbankingConnection(payload: $payload) {
      token
      location
    }
  }
`);

/**
 * `useUpdateOpenBanking` treats an answer without `location` or `token` as a failure, so both must
 * stay selected.
 */
export const UPDATE_OPENBANKING_CONNECTION = graphql(`
  mutation updateOpenbankingConnection($payload: OpenbankingConnectionUpdateInput!) {
    connection: updateOpenbankingConnection(payload: $payload) {
      location
      token
    }
  }
`);

export const GET_OPENBANKING_CONNECTION_FORM = graphql(`
  query getOpenbankingConnectionForm($token: String) {
    form: getOpenbankingConnectionForm(token: $token) {
      id
      created
      dashboard_id
      connection_id
      modified
      token
      form_id
      status
      service_response_code
      service_response_body
    }
  }
`);

export const GET_OPENBANKING_BANK_ACCOUNTS = graphql(`
  query getOpenbankingBankAccounts {
    accounts: getOpenbankingBankAccounts {
      account_id
      account_name
      connection_id
      broker_name
    }
  }
`);

export const BIND_DASHBOARD_TO_CONNECTION = graphql(`
  mutation bindDashboard($payload: OBConnectionBindToDashboardInput!) {
    connection: bindDashboard(payload: $payload) {
      connection_status
    }
  }
`);

/**
 * With `id` in the result, the cache can match the changed flag to the stored user.
 */
export const UPDATE_USER_MULTI_ACCOUNT_FIELD = graphql(`
  mutation updaterUserMultiAccountsField($payload: UserUpdateInput!) {
    updateUser(payload: $payload) {
      multi_accounts
      id
    }
  }
`);
