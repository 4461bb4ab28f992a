import type { DocumentNode, OperationVariables } from '@apollo/client';
import type { QueryClient } from './query-client';

/**
 * For when the server knows better than the cache. What screens show is asked for anew; the rest is
 * forgotten, so that it is fetched when somebody opens it. `isOld` is asked about each root field
 * with its arguments, such as `getInstrument({"symbol":"US0378331005"})`.
 */
export const renewQueries = async (
  queryClient: QueryClient,
  isOld: (field: string) => boolean,
): Promise<void> => {
  const queries = [...queryClient.getGraphqlClient().getObservableQueries('active')]
    .map((query) => ({ query, fields: getRootFields(query, queryClient) }))
    .filter(({ fields }) => fields.some(isOld));
  const shown = new Set(queries.flatMap(({ fields }) => fields));

  queryClient.getCache().modify({
    fields: (value, { storeFieldName, DELETE }) =>
      isOld(storeFieldName) && !shown.has(storeFieldName) ? DELETE : value,
    // Nobody shows them.
    broadcast: false,
  });
  const asked = new Set(queries.map(({ query }) => query));
  await queryClient.refetchQueries('active', (query) => asked.has(query));
};

type Asked = { query: DocumentNode; variables: OperationVariables };

/** Under the names by which the cache keeps them. */
const getRootFields = ({ query, variables }: Asked, queryClient: QueryClient) => {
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
