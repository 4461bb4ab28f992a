import { graphql } from '@korvane/gql';

export const SOCIAL_LOGIN = graphql(`
  mutation socialLogin($provider: String!, $payload: SocialLoginInput!) {
    socialLogin(provider: $provider, payload: $payload) {
      key
      is_new_user
    }
  }
`);

export const GET_SOCIAL_CONNECTIONS = graphql(`
  query getSocialConnections {
    result: getSocialConnections {
      count
    }
  }
`);
