import { graphql } from '@korvane/gql';

export const CREATE_BINANCE_CONNECTION = graphql(`
  mutation createBinanceConnection($payload: createBinanceConnectionInput!) {
    connection: createBinanceConnection(payload: $payload) {
      id
    }
  }
`);

export const CREATE_COINBASE_CONNECTION = graphql(`
  mutation createCoinbaseConnection($payload: ConnectionCreateInput!) {
    connection: createCoinbaseConnection(payload: $payload) {
      id
    }
  }
`);
