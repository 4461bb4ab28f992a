export type {
  ApolloCache,
  DocumentNode,
  FieldFunctionOptions,
  FieldMergeFunction,
  FieldPolicy,
  FieldReadFunction,
  OperationVariables,
  Reference,
  TypedDocumentNode,
} from '@apollo/client';
export { gql, makeVar, NetworkStatus } from '@apollo/client';
export type { FieldMergeFunctionOptions } from '@apollo/client/cache';
export { useMutation, useReactiveVar } from '@apollo/client/react';
export { isPartOfEntry } from './accept-parts';
export { askUntilAnswered, renew } from './ask-until-answered';
export { getAuthorizationHeaderValue } from './authorization';
export { isAnswerMissing, mayBeDone } from './await-answer';
export { getBaseDeleteResolver, getBaseQueryResolver } from './base-resolvers';
export type { CacheFilter, FieldReader } from './cache-filter';
export { type CacheResolvers, mergeCacheResolvers } from './cache-resolvers';
export { createStaticSelector, useCacheSelector } from './cache-selectors';
export { changeInTurn, type MutationOptions, takeTurn, whenSent } from './change-in-turn';
export { useClearQueryCacheOnUnmount } from './clear-query-cache';
export type { PeopleLists } from './continue-people';
export { addToCount, COUNT } from './counts';
export { deleteOnce } from './delete-once';
export { keepEarlyAnswer } from './early-answers';
export {
  getErrorStatusCode,
  getErrorText,
  getGraphQLErrorField,
  getGraphQlNativeErrorMessage,
  getGraphQlNativeErrorStatusCode,
  getGraphQlNativeErrors,
  getQueryErrorStatusCode,
  isGraphQLErrors,
  isRefusal,
  isTemporaryFailure,
} from './error-helpers';
export { numberFields } from './field-readers';
export { GraphqlClient } from './graphql-client';
export { keepBySession } from './keep-by-session';
export { countHoles } from './leave-out-holes';
export { FOR_SCREENS, lookUp } from './look-up';
export {
  biDirectionalPaginator,
  continuousBiDirectionalPaginator,
  getBasePaginator,
  getSimplePaginator,
  isHasMore,
} from './paginators';
export { parseFieldsToQuery } from './parse-fields-to-query';
export { QueryClient } from './query-client';
export { DataIds, QueryClientCache } from './query-client-cache';
export { QueryError } from './query-error';
export { isNextPage, QueryOperation } from './query-operation';
export { QueryProvider, useQueryClient, useQueryClientCache } from './query-provider';
export { isFetchingMore, isLoading, isPolling, isRefetching } from './query-status';
export { renewQueries } from './renew-queries';
export { reportRevertedChange } from './report-reverted-change';
export { FileTooLarge } from './send-file';
export { TIED_TO_TOKEN } from './session';
export { showExpected } from './show-expected';
export { LONG_TIME_LIMIT } from './time-limits';
export { type DeviceFile, upload } from './upload';
export { useFailedPage } from './use-failed-page';
export { useFragment, useFragmentWhere } from './use-fragment';
export { useLazyQuery } from './use-lazy-query';
export { type QueryOptions, useQuery } from './use-query';
export { withoutClientFields } from './without-client-fields';
