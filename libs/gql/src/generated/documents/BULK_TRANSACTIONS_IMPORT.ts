/*
 * Mutation that submits a transaction import as one required payload and asks for nothing but `id`
 * in return.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { ImportTransactionsMutation, ImportTransactionsMutationVariables } from '../types';

/**
 * Since just `id` is selected, a caller that wants to show the imported transactions has to load
 * their other fields with a further request. There is no alias, so the result key is
 * `importTransactions`.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"importTransactions"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"TransactionImportInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"importTransactions"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<ImportTransactionsMutation, ImportTransactionsMutationVariables>;
