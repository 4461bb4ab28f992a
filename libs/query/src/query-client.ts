import type { ApolloClient, OperationVariables } from '@apollo/client';
import type { GraphqlClient } from './graphql-client';
import { toQueryError } from './query-error';

type Document<Data, Variables extends OperationVariables> = ApolloClient.QueryOptions<
  Data,
  Variables
>['query'];

/** Runs operations outside components and reaches the cache. Failures are `QueryError`s. */
export class QueryClient {
  private readonly graphqlClient: GraphqlClient;

  constructor(graphqlClient: GraphqlClient) {
    this.graphqlClient = graphqlClient;
  }

  async query<Data, Variables extends OperationVariables>(
    query: Document<Data, Variables>,
    options?: Omit<ApolloClient.QueryOptions<Data, Variables>, 'query'>,
  ) {
    try {
      return await this.getGraphqlClient().query<Data, Variables>({
        ...options,
        query,
      } as ApolloClient.QueryOptions<Data, Variables>);
    } catch (error) {
      throw toQueryError(error);
    }
  }

  /** Empties the cache alone: running requests go on, and nothing is fetched again. */
  async clearCache() {
    await this.getGraphqlClient().cache.reset();
  }

  getGraphqlClient() {
    return this.graphqlClient.getClient();
  }
}
