/*
 * Supplies the mutation that registers an instrument for notifications by its symbol and returns
 * the symbol of the result.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreateNotificationInstrumentMutation, CreateNotificationInstrumentMutationVariables } from '../types';

/**
 * Unlike the mutations that take an input object, this one takes a bare, required String. An empty
 * string still satisfies the non-null type, so non-null guards against a missing or null symbol
 * and nothing more.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createNotificationInstrument"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"symbol"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createNotificationInstrument"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"symbol"},"value":{"kind":"Variable","name":{"kind":"Name","value":"symbol"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"symbol"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<CreateNotificationInstrumentMutation, CreateNotificationInstrumentMutationVariables>;
