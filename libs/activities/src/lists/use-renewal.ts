import {
  FOR_SCREENS,
  type OperationVariables,
  type TypedDocumentNode,
  useQueryClient,
} from '@korvane/query';

/** Returns a function that loads new posts of a list, and keeps the loaded pages. */
export const useRenewal = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
) => {
  const client = useQueryClient();
  return () =>
    client
      .query<Data, OperationVariables>(query, {
        context: FOR_SCREENS,
        fetchPolicy: 'network-only',
        variables: { ...variables, fromBackground: true },
      })
      // The next time the list is opened, it is loaded again.
      .catch(() => {});
};
