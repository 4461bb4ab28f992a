import { ApolloClient, ApolloLink, HttpLink } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import type { BaseHttpLink } from '@apollo/client/link/http';
import { IS_WEB } from '@korvane/platform';
import { sleep } from '@korvane/utils';
import { pick } from 'es-toolkit/object';
import { catchError, from, type Observable, of, switchMap, throwError } from 'rxjs';
import { acceptParts } from './accept-parts';
import { createAskingAgain } from './ask-again';
import { awaitAnswer } from './await-answer';
import type { CacheResolvers } from './cache-resolvers';
import { CachedFields } from './cached-fields';
import { continuePeople } from './continue-people';
import { IDENTITY, type Identity, takeEarlyAnswer } from './early-answers';
import { endLoadingOfPages } from './end-of-loading';
import { getErrorStatusCode, isGraphQLErrors } from './error-helpers';
import { fetchInPieces } from './fetch-in-pieces';
import { createHoleRemoval } from './leave-out-holes';
import { leaveOutLate } from './leave-out-late';
import { QueryClientCache } from './query-client-cache';
import { withQueryErrors } from './query-error';
import { dropLateAnswers, Sessions } from './session';

declare module '@apollo/client' {
  interface DefaultContext {
    /**
     * The same for every try of one mutation, so that the API can recognise a repeated one. An API
     * that doesn't support such keys carries it out again.
     */
    idempotencyKey?: string;
  }
}

type Headers = Record<string, string>;

interface GraphqlClientOptions {
  /** The application's name, sent to the API. */
  name?: string;
  version?: string;
  /** Called for every request, so that a new token or language is used at once. */
  headers?: () => Headers;
  onUnauthorized?: () => void;
  cacheResolvers?: CacheResolvers;
  ssrMode?: boolean;
  connectToDevTools?: boolean;
}

/** A query without a `fetchPolicy` always asks the API, and doesn't use the cache. */
const DEFAULT_GRAPHQL_CLIENT_OPTIONS = {
  watchQuery: { fetchPolicy: 'no-cache' },
  query: { fetchPolicy: 'no-cache' },
} as const;

/**
 * A query outside of components is usually a step of a task, which ends with the session. So it
 * shares no request with an equal query under way: that one is repeated in the next session, and its
 * answer may be older than a change that this query checks.
 */
const ONCE = { isForSession: true, queryDeduplication: false };

const POSSIBLE_TYPES = {
  Fundamentals: ['Bond', 'Crypto', 'Derivative', 'ETF', 'Index', 'MutualFund', 'Other', 'Stock'],
  PreviewLink: ['PreviewLinkSuccess', 'PreviewLinkError'],
  AdapterConnectionExtra: [
    'BinanceAdapterConnectionExtra',
    'BitpandaAdapterConnectionExtra',
    'CoinbaseAdapterConnectionExtra',
    'FlanksAdapterConnectionExtra',
    'OpenbankingAdapterConnectionExtra',
    'PlaidAdapterConnectionExtra',
    'ScalableAdapterConnectionExtra',
    'TradeRepublicAdapterConnectionExtra',
    'WalletAdapterConnectionExtra',
  ],
  ImportFeature: [
    'APIFeature',
    'FileFeature',
    'FlanksFeature',
    'ManualFeature',
    'OpenbankingFeature',
    'PlaidFeature',
    'WalletFeature',
  ],
  NotificationContext: [
    'ActivityReactionsNotification',
    'CommentReactionsNotification',
    'CommentedActivityNotificationContext',
    'NotificationInstrumentContext',
  ],
};

endLoadingOfPages();

/** The Apollo client with the application's links, cache and errors. */
export class GraphqlClient {
  private readonly url: string;
  private readonly client: ApolloClient;
  private readonly askingAgain = createAskingAgain();
  readonly runningQueries = this.askingAgain.running;
  readonly sessions = new Sessions();

  constructor(url: string, options: GraphqlClientOptions = {}) {
    this.url = url;
    const { name, version, cacheResolvers, ssrMode, connectToDevTools = false } = options;
    this.client = new ApolloClient({
      link: ApolloLink.from([
        dropLateAnswers(this.sessions),
        withHeaders(url, options),
        this.askingAgain.link,
        retryRefusedAndLate(options),
        leaveOutLate,
        continuePeople(cacheResolvers?.people),
        createHoleRemoval(),
        acceptParts,
        readRefusals,
        awaitAnswer,
        takeOverEarlyAnswers,
        new HttpLink({ uri: url, fetch: fetchInPieces, print: printInOneLine }),
      ]),
      cache: new QueryClientCache({
        possibleTypes: POSSIBLE_TYPES,
        typePolicies: {
          ...cacheResolvers?.types,
          Query: { fields: cacheResolvers?.queries },
          Mutation: { fields: cacheResolvers?.mutations },
        },
      }),
      clientAwareness: { name, version },
      ssrMode,
      devtools: { enabled: connectToDevTools },
      // Without it, `@client` fields can't be read.
      localState: new CachedFields(),
      defaultOptions: DEFAULT_GRAPHQL_CLIENT_OPTIONS,
    });
    const { query } = this.client;
    this.client.query = failWithQueryErrors((options: ApolloClient.QueryOptions) =>
      query({ ...options, context: { ...ONCE, ...options.context } }),
    ) as typeof query;
    this.client.mutate = failWithQueryErrors(this.client.mutate);
  }

  getClient() {
    return this.client;
  }

  takesIdempotencyKeys() {
    return takesIdempotencyKeys(this.url);
  }
}

/**
 * Removes the indentation, a third of a query's size, because uploads are slow on many connections.
 */
const printInOneLine: BaseHttpLink.Printer = (query, print) => print(query).replace(/\n\s*/g, ' ');

const failWithQueryErrors = <Run>(run: Run) =>
  ((options: unknown) =>
    withQueryErrors((run as (options: unknown) => Promise<object>)(options))) as Run;

const withHeaders = (url: string, { headers: getHeaders }: GraphqlClientOptions) =>
  new ApolloLink((operation, forward) => {
    operation.setContext(({ headers, idempotencyKey }) => ({
      headers: {
        ...headers,
        ...(idempotencyKey && takesIdempotencyKeys(url) && { 'Idempotency-Key': idempotencyKey }),
        ...getHeaders?.(),
        // A request that brings its own token keeps it, even if another user has signed in since.
        ...pick(headers ?? {}, ['Authorization']),
      },
    }));
    return forward(operation);
  });

/** A browser sends a request to another origin only if that allows each of its headers (CORS). */
const takesIdempotencyKeys = (url: string) =>
  !IS_WEB ||
  Boolean(process.env.EXPO_PUBLIC_IDEMPOTENCY_KEYS) ||
  new URL(url, location.href).origin === location.origin;

/**
 * A refused token ends its session, and the request is repeated once without it. A query that is
 * answered after its session has ended is repeated in the current session, as often as that
 * happens: equal queries share one request, so a query of the new session may wait for this answer.
 * Requests with `TIED_TO_TOKEN` are sent once.
 */
const retryRefusedAndLate = ({ headers: getHeaders, onUnauthorized }: GraphqlClientOptions) =>
  new ApolloLink((operation, forward) => {
    const { isForSession, isTiedToToken } = operation.getContext();
    if (isTiedToToken) return forward(operation);
    const isRepeatable = operation.operationType === 'query' && !isForSession;
    const ask = (wasRefused = false): Observable<ApolloLink.Result> => {
      const session = getHeaders?.().Authorization;
      return forward(operation).pipe(
        switchMap((answer) => {
          const { Authorization: refused, ...headers } = operation.getContext().headers;
          const current = getHeaders?.().Authorization;
          const isRefused = !wasRefused && getErrorStatusCode(answer.errors) === 401;
          const isLate = session !== current && isRepeatable;
          if (!isRefused && !isLate) return of(answer);
          // The refused token may belong to an earlier session than the current one.
          if (isRefused && (!current || current === refused)) onUnauthorized?.();
          if (isLate && current) headers.Authorization = current;
          operation.setContext({ headers, ...(isRefused && { outlivesSession: true }) });
          return ask(wasRefused || isRefused);
        }),
      );
    };
    return ask();
  });

/** Uses the answers to requests that the page has sent already, unless they failed. */
const takeOverEarlyAnswers = new ApolloLink((operation, forward) => {
  const { operationName = '', variables } = operation;
  const identity = pick(operation.getContext().headers as Identity, IDENTITY);
  const answer = takeEarlyAnswer({ operationName, variables, identity });
  return answer
    ? from(inOwnTask(answer as Promise<ApolloLink.Result>)).pipe(
        catchError(() => forward(operation)),
      )
    : forward(operation);
});

/** Lets the browser scroll between drawing the screen that asks and working on the answer. */
const inOwnTask = async <Answer>(answer: Promise<Answer>) => {
  const result = await answer;
  await sleep(0);
  return result;
};

/** The API explains a refusal in the answer's errors, whatever the HTTP status is. */
const readRefusals = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    catchError((error) => {
      const answer = ServerError.is(error) && parse(error.bodyText);
      return answer && isGraphQLErrors(answer.errors) ? of(answer) : throwError(() => error);
    }),
  ),
);

const parse = (text: string): ApolloLink.Result | undefined => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};
