import { graphql } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { useAuth } from './auth-context';

export const GET_TOKEN = graphql(`
  query getToken($payload: TokenInput!) {
    getToken(payload: $payload) {
      token
    }
  }
`);

export type Credentials = { email: string; password: string };

/** Exchanges e-mail and password for a session; fails with the API's refusal. */
export const useLogin = () => {
  const auth = useAuth();
  const queryClient = useQueryClient();

  return async (payload: Credentials) => {
    const { data } = await queryClient.query(GET_TOKEN, { variables: { payload } });
    const token = data?.getToken?.token;
    if (!token) throw new Error('The sign-in was answered without a token');
    auth.saveToken(token);
  };
};
