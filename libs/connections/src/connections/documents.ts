/*
 * GraphQL documents to poll, list, update and delete adapter connections. Aliases give the results
 * the short names that the hooks read.
 */
import { graphql } from '@korvane/gql';

/**
 * Polling sends this repeatedly and reads only `is_ready`. A null `connection` ends it with an
 * error.
 */
export const GET_CONNECTION = graphql(`
  query getAdapterConnection($id: Int!, $connection_type: ConnectionType!) {
    connection: getAdapterConnection(id: $id, connection_type: $connection_type) {
      id
      type
      is_ready
    }
  }
`);

/**
 * `renewConnections` finds this query by the field `getAdapterConnections`, not by its alias, so
 * both must change together.
 */
export const GET_CONNECTIONS = graphql(`
  query getPortfolioConnections {
    connections: getAdapterConnections {
      ...ConnectionOverview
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
      id
      type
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
