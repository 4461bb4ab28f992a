import { graphql } from '@korvane/gql';

export const TRANSACTION = graphql(`
  fragment Transaction on Transaction {
    id
    description
    is_price_estimated
    is_timestamp_estimated
    isin
    price
    security_name
    source
    costs
    taxes
    timestamp
    transaction_type
    units
    dashboard
    destination {
      ... on BlockchainDestination {
        address
      }
    }
    costs_currency
    price_currency
    taxes_currency
    instrument {
      ...BaseInstrument
    }
  }
`);

export const TRANSACTION_EVENT_PARAMS = graphql(`
  fragment TransactionEventParams on Transaction {
    id
    isin
    dashboard
    transaction_type
    instrument {
      symbol
      category
    }
  }
`);

export const GET_DASHBOARD_TRANSACTIONS = graphql(`
  query getDashboardTransactions(
    $uuid: String!
    $limit: Int
    $offset: Int
    $transaction_type__in: [String]
    $isin__in: [String]
  ) {
    transactions: getDashboardTransactions(
      uuid: $uuid
      limit: $limit
      offset: $offset
      transaction_type__in: $transaction_type__in
      isin__in: $isin__in
    ) {
      count
      results {
        ...Transaction
      }
      hasMore @client
    }
  }
`);

export const GET_AGGREGATED_DASHBOARD_TRANSACTIONS = graphql(`
  query getDashboardAggregatedTransactions(
    $limit: Int
    $offset: Int
    $transaction_type__in: [String]
    $isin__in: [String]
  ) {
    transactions: getDashboardAggregatedTransactions(
      limit: $limit
      offset: $offset
      transaction_type__in: $transaction_type__in
      isin__in: $isin__in
    ) {
      count
      results {
        ...Transaction
      }
      hasMore @client
    }
  }
`);

export const GET_DASHBOARD_TRANSACTIONS_COUNT = graphql(`
  query getTransactionsCount($uuid: String!) {
    getDashboardTransactions(uuid: $uuid, limit: 0, offset: 0) {
      count
    }
  }
`);

export const CREATE_TRANSACTION = graphql(`
  mutation createTransaction($payload: TransactionCreateInput!) {
    transaction: createTransaction(payload: $payload) {
      ...TransactionEventParams
    }
  }
`);

export const UPDATE_TRANSACTION = graphql(`
  mutation updateTransaction($id: Int!, $payload: TransactionUpdateInput!) {
    updateTransaction(id: $id, payload: $payload) {
      ...TransactionEventParams
    }
  }
`);

export const DELETE_TRANSACTION = graphql(`
  mutation deleteTransaction($id: Int!) {
    deleteTransaction(id: $id)
  }
`);

export const DELETE_ALL_TRANSACTIONS = graphql(`
  mutation cleanUpAllTransactions($payload: deleteDashboardsSecurityInput!) {
    cleanUpAllTransactions(payload: $payload)
  }
`);

export const DELETE_DASHBOARD_TRANSACTIONS = graphql(`
  mutation cleanUpDashboardTransactions($payload: deleteDashboardSecurityInput!) {
    cleanUpDashboardTransactions(payload: $payload)
  }
`);

export const GET_PRICE_AT = graphql(`
  query getPriceAt($symbol: String!, $currency: String!, $timestamp: String!) {
    quote: getPriceAt(symbol: $symbol, currency: $currency, timestamp: $timestamp) {
      value
    }
  }
`);

export const GET_BOND_FUNDAMENTALS = graphql(`
  query getBondFundamentals($symbol: String!, $lang: String!) {
    getInstrument(symbol: $symbol) {
      symbol
      fundamentals(lang: $lang) {
        ... on Bond {
          par_value
          base_currency
        }
      }
    }
  }
`);
