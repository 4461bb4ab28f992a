import { graphql } from '@korvane/gql';

export const REGISTER_USER = graphql(`
  mutation registerUser($payload: RegisterInput!) {
    registerUser(payload: $payload) {
      id
    }
  }
`);

export const VERIFY_REGISTRATION = graphql(`
  mutation verifyRegistration($payload: VerifyRegistrationInput!) {
    verifyRegistration(payload: $payload) {
      detail
      token
    }
  }
`);
