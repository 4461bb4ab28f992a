import { graphql } from '@korvane/gql';

export const CONNECTION_OVERVIEW = graphql(`
  fragment ConnectionOverview on AdapterConnection {
    id
    slug
    type
    broker_name
    is_ready
    extra {
      __typename
      ... on OpenbankingAdapterConnectionExtra {
        user_action_required
        bic
        bank_id
        last_update
        is_supported
        is_manual_update_available
        last_flow
      }
      ... on BinanceAdapterConnectionExtra {
        last_update
        is_manual_update_available
        last_flow
      }
      ... on CoinbaseAdapterConnectionExtra {
        last_update
        is_manual_update_available
        last_flow
      }
      ... on WalletAdapterConnectionExtra {
        last_update
        is_manual_update_available
        wallet_address
        last_flow
      }
      ... on TradeRepublicAdapterConnectionExtra {
        user_action_required
        credentials_saved
        last_update
        is_manual_update_available
        last_flow
      }
      ... on ScalableAdapterConnectionExtra {
        user_action_required
        last_update
        is_manual_update_available
        last_flow
      }
      ... on BitpandaAdapterConnectionExtra {
        user_action_required
        last_update
        is_manual_update_available
        last_flow
      }
      ... on PlaidAdapterConnectionExtra {
        user_action_required
        last_update
        is_manual_update_available
        last_flow
      }
      ... on FlanksAdapterConnectionExtra {
        user_action_required
        last_update
        is_manual_update_available
        last_flow
      }
    }
  }
`);

export const DASHBOARD_OVERVIEW = graphql(`
  fragment DashboardOverview on Dashboard {
    __typename
    broker
    uuid
    id
    name
    use_for_aggregation
    is_sample
    kind
    order
    created
    is_pdf_import_available
    tax_allowance
    tax_allowance_enabled
    connection {
      ...ConnectionOverview
    }
  }
`);

export const GET_DASHBOARDS = graphql(`
  query getDashboards {
    dashboards: getDashboards {
      ...DashboardOverview
    }
  }
`);

export const GET_DASHBOARDS_META = graphql(`
  query getDashboardsMeta {
    dashboards: getDashboards {
      id
      uuid
      use_for_aggregation
    }
  }
`);

export const CREATE_DASHBOARD = graphql(`
  mutation createDashboard($payload: DashboardCreateInput!) {
    dashboard: createDashboard(payload: $payload) {
      ...DashboardOverview
    }
  }
`);

export const UPDATE_DASHBOARD = graphql(`
  mutation updateDashboard($uuid: String!, $payload: DashboardUpdateInput!) {
    updateDashboard(uuid: $uuid, payload: $payload) {
      uuid
      name
      use_for_aggregation
      order
      tax_allowance
      tax_allowance_enabled
    }
  }
`);

export const DELETE_DASHBOARD = graphql(`
  mutation deleteDashboard($uuid: String!) {
    deleteDashboard(uuid: $uuid)
  }
`);
