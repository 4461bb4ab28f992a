import type {
  ApolloCache,
  ApolloClient,
  Cache,
  DocumentNode,
  InMemoryCache,
  ObservableQuery,
  OperationVariables,
  Reference,
  TypedDocumentNode,
} from '@apollo/client';
import { Logger } from '@korvane/utils';
import { isEqual } from 'es-toolkit/predicate';
import { renew } from './ask-until-answered';
import type { GraphqlClient } from './graphql-client';
import { FOR_SCREENS } from './look-up';
import type { QueryClientCache } from './query-client-cache';
import { withQueryErrors } from './query-error';
import { getRootFields } from './root-fields';
import { keepToSession } from './session';
import { withoutClientFields } from './without-client-fields';

export type Document<Data, Variables extends OperationVariables> =
  DocumentNode | TypedDocumentNode<Data, Variables>;
type WithoutDocument<Options> = Omit<Options, 'query' | 'mutation' | 'include'>;
type ChangeListener = (field: string, change: Promise<unknown>) => void;

/**
 * Runs queries and mutations outside of components, and gives access to the cache. Throws
 * `QueryError`s.
 */
export class QueryClient {
  private readonly graphqlClient: GraphqlClient;
  private readonly changeListeners = new Set<ChangeListener>();

  constructor(graphqlClient: GraphqlClient) {
    this.graphqlClient = graphqlClient;
  }

  query<Data, Variables extends OperationVariables>(
    query: Document<Data, Variables>,
    options?: WithoutDocument<ApolloClient.QueryOptions<Data, Variables>>,
  ) {
    return this.getGraphqlClient().query<Data, Variables>({
      ...options,
      query,
    } as ApolloClient.QueryOptions<Data, Variables>);
  }

  /**
   * Stores an answer in the cache, unless there is one. Doesn't read it back or notify other
   * queries, which would take as long as storing it.
   */
  async prefetch<Data, Variables extends OperationVariables>(
    query: Document<Data, Variables>,
    variables: Variables,
  ) {
    const request = { query, variables } as ApolloClient.ReadQueryOptions<Data, Variables>;
    if (this.readQuery(request)) return;
    const document = withoutClientFields(query as DocumentNode);
    const { data } = await this.query<Data, OperationVariables>(document, {
      context: FOR_SCREENS,
      errorPolicy: 'all',
      fetchPolicy: 'no-cache',
      variables,
    });
    if (data) this.getCache().writeQuery({ query: document, variables, data, broadcast: false });
  }

  mutate<Data, Variables extends OperationVariables>(
    mutation: Document<Data, Variables>,
    options?: WithoutDocument<ApolloClient.MutateOptions<Data, Variables>>,
  ) {
    const change = this.getGraphqlClient().mutate<Data, Variables>({
      ...options,
      mutation,
    } as ApolloClient.MutateOptions<Data, Variables>);
    for (const field of getRootFields(mutation)) {
      for (const listener of this.changeListeners) listener(field, change);
    }
    return change;
  }

  /**
   * Calls the listener for each mutation that is sent, with the API's name of the mutation. Returns
   * a function that removes the listener.
   */
  listenToChanges(listener: ChangeListener) {
    this.changeListeners.add(listener);
    return () => {
      this.changeListeners.delete(listener);
    };
  }

  /**
   * Refetches the queries among these that components show, and repeats failed requests in the
   * background. Returns the outcome of the first try.
   */
  refetchQueries(
    include: ApolloClient.RefetchQueriesOptions<ApolloCache, unknown>['include'],
    isMeant: (query: ObservableQuery) => boolean = () => true,
  ) {
    const running = [...this.graphqlClient.runningQueries];
    const onQueryUpdated = (updated: ObservableQuery<unknown>) => {
      const query = updated as ObservableQuery;
      if (!isMeant(query)) return false;
      // Equal queries share one request, and the answer to an earlier one may be outdated.
      for (const earlier of running) {
        earlier.isOutdated ||=
          earlier.name === query.queryName && isEqual(earlier.variables, query.variables);
      }
      return renewQuery(query);
    };
    return withQueryErrors(this.getGraphqlClient().refetchQueries({ include, onQueryUpdated }));
  }

  watchQuery<Data, Variables extends OperationVariables>(
    options: ApolloClient.WatchQueryOptions<Data, Variables>,
  ) {
    return this.getGraphqlClient().watchQuery<Data, Variables>(options);
  }

  readQuery<Data, Variables extends OperationVariables>(
    options: ApolloClient.ReadQueryOptions<Data, Variables>,
    optimistic = options.optimistic ?? false,
  ) {
    return this.getGraphqlClient().readQuery<Data, Variables>(options, optimistic);
  }

  /**
   * Updates a cached answer, of which parts may be missing. It stays when `update` returns nothing.
   */
  updateQuery<Data, Variables extends OperationVariables>(
    options: Cache.UpdateQueryOptions<Data, Variables>,
    update: (data: Data | null) => Data | null | undefined,
  ) {
    return this.getCache().updateQuery<Data, Variables>(
      { returnPartialData: true, ...options },
      (data) => {
        if (!data) {
          const source = options.query.loc?.source.body ?? '';
          Logger.warn(`Updating query cache failed. \n query is: ${source}`);
        }
        return update(data);
      },
    );
  }

  setCache(content: ReturnType<InMemoryCache['extract']>) {
    this.getCache().restore(content);
    return this;
  }

  /** Whether a mutation that got no answer can be sent again without being carried out twice. */
  isRepeatable() {
    return this.graphqlClient.takesIdempotencyKeys();
  }

  /** Returns a new object after each sign-in and sign-out. Callers compare it to notice these. */
  getSession() {
    return this.graphqlClient.sessions.current;
  }

  /**
   * For a task with several steps. Returns a function that passes the outcome of a step on while
   * nobody signs in or out. After that, its promise stays pending, and the task doesn't go on.
   */
  bindToSession() {
    const session = this.graphqlClient.sessions.getShown();
    return <Result>(step: Promise<Result>) => keepToSession(session, step);
  }

  /** Call this when a member has signed in. */
  startSession() {
    this.graphqlClient.sessions.startNext(true);
  }

  /** Call this when the user signs out. Waiting changes are still sent, but report no outcome. */
  endSession() {
    this.graphqlClient.sessions.announceNext();
  }

  /**
   * Empties the cache after a sign-out, and starts the next session. Running requests go on, and
   * nothing is fetched again.
   */
  clearCache() {
    this.graphqlClient.sessions.startNext();
    return this.getCache().reset();
  }

  getCache() {
    return this.getGraphqlClient().cache as QueryClientCache;
  }

  getCacheKey(object: Parameters<InMemoryCache['identify']>[0] | Reference) {
    return this.getCache().identify(object);
  }

  getGraphqlClient() {
    return this.graphqlClient.getClient();
  }

  disableNetworkFetches(isDisabled: boolean) {
    this.getGraphqlClient().prioritizeCacheValues = isDisabled;
  }

  networkFetchesAllowed() {
    return !this.getGraphqlClient().prioritizeCacheValues;
  }
}

const renewQuery = (query: ObservableQuery) => {
  const ask = async () => {
    const { error } = await query.refetch().retain();
    if (error) throw error;
  };
  return renew(ask, { isWanted: () => query.hasObservers() }).catch((error) => {
    // A query with the policy "all" shows the error beside its data, so it doesn't fail here.
    if (query.options.errorPolicy !== 'all') throw error;
  });
};
