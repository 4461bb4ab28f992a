import { graphql } from '../generated';

export const GET_CONNECTIONS = graphql(`
  query getPortfolioConnections {
    connections: getAdapterConnections {
      ...ConnectionOverview
    }
  }
`);

export const GET_CONNECTION = graphql(`
  query getAdapterConnection($id: Int!, $connection_type: ConnectionType!) {
    connection: getAdapterConnection(id: $id, connection_type: $connection_type) {
      id
      is_ready
    }
  }
`);

export const UPDATE_CONNECTION = graphql(`
  mutation updateAdapterConnection(
    $connection_id: Int!
    $connection_type: ConnectionType!
  ) {
    connection: updateAdapterConnection(
      connection_id: $connection_id
      connection_type: $connection_type
    ) {
      broker_name
      extra {
        type
      }
    }
  }
`);

export const DELETE_ADAPTER_CONNECTION = graphql(`
  mutation deleteAdapterConnection(
    $connection_id: Int!
    $connection_type: ConnectionType!
    $deleteDashboard: Boolean
  ) {
    deleteAdapterConnection(
      connection_id: $connection_id
      connection_type: $connection_type
      deleteDashboard: $deleteDashboard
    )
  }
`);

export const GET_ADAPTER_WEB_FORM = graphql(`
  query getAdapterWebForm($uuid: String!, $connectionType: ConnectionType!) {
    getAdapterWebform(uuid: $uuid, connection_type: $connectionType) {
      connection_id
      dashboard_id
      dashboard_uuid
      flow_type
      integration_type
      status
    }
  }
`);

export const CREATE_ADAPTER_WEB_FORM = graphql(`
  mutation createAdapterWebForm($payload: CreateWebformInput!) {
    createAdapterWebform(payload: $payload) {
      url
      uuid
    }
  }
`);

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

export const CREATE_WALLET_CONNECTION = graphql(`
  mutation createWalletConnection($payload: createWalletConnectionInput) {
    connection: createWalletConnection(payload: $payload) {
      id
    }
  }
`);

export const CHECK_WALLET_ADDRESS = graphql(`
  query checkWalletAddress($walletAddress: String!) {
    address: checkWalletAddress(walletAddress: $walletAddress) {
      wallet_type
    }
  }
`);
