import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetHasAnalysisQuery, GetHasAnalysisQueryVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getHasAnalysis"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"uuid"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"analysis"},"name":{"kind":"Name","value":"getLastAnalysis"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"dashboard_uuid"},"value":{"kind":"Variable","name":{"kind":"Name","value":"uuid"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"created_at"}},{"kind":"Field","name":{"kind":"Name","value":"status"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetHasAnalysisQuery, GetHasAnalysisQueryVariables>;
