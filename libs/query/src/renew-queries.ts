import type { DocumentNode, OperationVariables } from '@apollo/client';
import type { QueryClient } from './query-client';

/**
 * Refetches outdated queries that screens show, and removes other outdated ones from the cache, so
 * that they are fetched when a screen needs them. `isOld` receives each root field with its
 * arguments, such as `getInstrument({"symbol":"US0378331005"})`.
 */
export const renewQueries = async (
  queryClient: QueryClient,
  isOld: (field: string) => boolean,
): Promise<void> => {
  const queries = [...queryClient.getGraphqlClient().getObservableQueries('active')]
    .map((query) => ({ query, fields: getStoredRootFields(query, queryClient) }))
    .filter(({ fields }) => fields.some(isOld));
  const shown = new Set(queries.flatMap(({ fields }) => fields));

  queryClient.getCache().modify({
    fields: (value, { storeFieldName, DELETE }) =>
      isOld(storeFieldName) && !shown.has(storeFieldName) ? DELETE : value,
    // No screen shows the removed fields.
    broadcast: false,
  });
  const outdated = new Set(queries.map(({ query }) => query));
  await queryClient.refetchQueries('active', (query) => outdated.has(query));
};

type Operation = { query: DocumentNode; variables: OperationVariables };

/** The root fields of a query, as the cache names them. */
const getStoredRootFields = ({ query, variables }: Operation, queryClient: QueryClient) => {
  const { policies } = queryClient.getCache();
  const operation = query.definitions.find((part) => part.kind === 'OperationDefinition');
  const selections = operation?.selectionSet.selections ?? [];
  return selections.flatMap((field) =>
    field.kind === 'Field'
      ? policies.getStoreFieldName({
          typename: 'Query',
          fieldName: field.name.value,
          field,
          variables,
        })
      : [],
  );
};
