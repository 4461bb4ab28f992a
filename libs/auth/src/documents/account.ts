import { graphql } from '@korvane/gql';

export const GET_USER_LANDING = graphql(`
  query userLanding {
    me {
      landing
    }
  }
`);

export const GET_USER_EMAIL = graphql(`
  query getUserEmail {
    me {
      email
    }
  }
`);

export const UPDATE_USER = graphql(`
  mutation updaterUser($payload: UserUpdateInput!) {
    updateUser(payload: $payload) {
      id
    }
  }
`);

export const LOGOUT = graphql(`
  query logout {
    logout {
      success
    }
  }
`);
