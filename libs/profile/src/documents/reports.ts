import { graphql } from '@korvane/gql';

export const REPORT = graphql(`
  fragment Report on Report {
    content_type
    content_id
    status
  }
`);

export const REPORT_CONTENT = graphql(`
  mutation reportContent($payload: ReportCreateInput!) {
    result: reportContent(payload: $payload) {
      content_type
    }
  }
`);
