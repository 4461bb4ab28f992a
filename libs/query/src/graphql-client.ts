import { ApolloClient, ApolloLink, HttpLink, InMemoryCache } from '@apollo/client';
import { LocalState } from '@apollo/client/local-state';
import { of, switchMap } from 'rxjs';
import { getErrorStatusCode } from './query-error';

type Headers = Record<string, string>;

export type GraphqlClientOptions = {
  /** How the application names itself to the API. */
  name?: string;
  version?: string;
  /** Asked anew for every request, so that a new token or language counts at once. */
  headers?: () => Headers;
  onUnauthorized?: () => void;
};

/** The application's one way to the GraphQL API. */
export class GraphqlClient {
  private readonly client: ApolloClient;

  constructor(url: string, { name, version, headers, onUnauthorized }: GraphqlClientOptions = {}) {
    this.client = new ApolloClient({
      link: ApolloLink.from([
        withHeaders(headers),
        retryAsGuest(onUnauthorized),
        new HttpLink({ uri: url }),
      ]),
      cache: new InMemoryCache(),
      clientAwareness: { name, version },
      // Without it, fields that only the application knows can't be read.
      localState: new LocalState(),
      defaultOptions: {
        watchQuery: { fetchPolicy: 'no-cache' },
        query: { fetchPolicy: 'no-cache' },
      },
    });
  }

  getClient() {
    return this.client;
  }
}

const withHeaders = (getHeaders?: () => Headers) =>
  new ApolloLink((operation, forward) => {
    operation.setContext(({ headers }) => ({ headers: { ...headers, ...getHeaders?.() } }));
    return forward(operation);
  });

/** A refused token ends the session; the question is asked once more without it. */
const retryAsGuest = (onUnauthorized?: () => void) =>
  new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      switchMap((answer) => {
        if (getErrorStatusCode(answer.errors) !== 401) return of(answer);
        onUnauthorized?.();
        operation.setContext(({ headers: { Authorization, ...headers } }) => ({ headers }));
        return forward(operation);
      }),
    ),
  );

export const getAuthorizationHeaderValue = (token: string) => `Token ${token}`;
