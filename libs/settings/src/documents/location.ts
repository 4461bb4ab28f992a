/*
 * Queries and the mutation for the user's location. In `getUserLocation`, `location.country` is a
 * plain code while `me.country` is an object with a `code`, so readers must handle both shapes.
 */
import { graphql } from '@korvane/gql';

export const GET_LOCATION = graphql(`
  query getLocale {
    location: getLocale {
      country
      currency
    }
  }
`);

export const GET_USER_LOCATION = graphql(`
  query getUserLocation {
    location: getLocale {
      country
    }
    me {
      country {
        code
      }
    }
  }
`);

export const UPDATE_USER_LOCATION = graphql(`
  mutation updateUserLocation($payload: UserUpdateInput!) {
    updateUser(payload: $payload) {
      country {
        code
        name
      }
      id
    }
  }
`);
