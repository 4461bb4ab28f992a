import { graphql } from '@korvane/gql';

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
