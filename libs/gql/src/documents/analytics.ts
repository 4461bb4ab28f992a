import { graphql } from '../generated';

export const ANALYTICS_EVENT_TRACK = graphql(`
  mutation analyticsEventTrack($payload: AnalyticsEventInput) {
    analyticsEventTrack(payload: $payload)
  }
`);
