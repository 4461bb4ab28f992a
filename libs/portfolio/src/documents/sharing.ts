import { graphql } from '@korvane/gql';

export const SHARE_DASHBOARD = graphql(`
  mutation shareDashboard($uuid: String!, $payload: ShareDashboardInput) {
    shared: shareDashboard(uuid: $uuid, payload: $payload) {
      code
    }
  }
`);

export const SHARE_AGGREGATED_DASHBOARD = graphql(`
  mutation shareAggregatedDashboard($payload: ShareAggregatedDashboardInput!) {
    shared: shareAggregatedDashboard(payload: $payload) {
      code
    }
  }
`);

export const GET_AGGREGATED_SHARING_CODE = graphql(`
  mutation getSharedAggregatedDashboardCode {
    shareAggregatedDashboard(payload: {covered: false, covered_author: false}) {
      code
    }
  }
`);

export const GET_SHARED_DASHBOARD_EVENTS_COUNT = graphql(`
  query getSharedDashboardEventsCount($code: String!, $eventName: String!) {
    count: getSharedDashboardEventsCount(code: $code, event_name: $eventName)
  }
`);
