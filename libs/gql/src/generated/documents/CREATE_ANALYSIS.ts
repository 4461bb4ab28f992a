/*
 * Mutation that requests an analysis and returns when it was created and its status, not the
 * analysis content.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreateAnalysisMutation, CreateAnalysisMutationVariables } from '../types';

/**
 * The payload type has no NonNullType around it, so the operation is valid without a payload. No
 * id is selected either, so the response alone doesn't give callers a key for a later lookup.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createAnalysis"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"RequestAnalysisInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createAnalysis"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"created_at"}},{"kind":"Field","name":{"kind":"Name","value":"status"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<CreateAnalysisMutation, CreateAnalysisMutationVariables>;
