import { graphql } from '@korvane/gql';

export const CREATE_FLANKS_WEBFORM = graphql(`
  mutation createFlanksWebform($payload: createFlanksWebformInput) {
    createFlanksWebform(payload: $payload) {
      link
    }
  }
`);

export const CREATE_FLANKS_CONNECTION = graphql(`
  mutation createFlanksConnection($payload: createFlanksConnectionInput) {
    createFlanksConnection(payload: $payload) {
      slug
    }
  }
`);

export const RENEW_FLANKS_CONNECTION = graphql(`
  mutation renewFlanksConnection {
    createFlanksConnection {
      slug
    }
  }
`);
