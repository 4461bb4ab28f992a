import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { IsTagBlockedQuery, IsTagBlockedQueryVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"isTagBlocked"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"name"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"blocked"},"name":{"kind":"Name","value":"isTagBlocked"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"name"},"value":{"kind":"Variable","name":{"kind":"Name","value":"name"}}}]}]}},
  ],
} as unknown as TypedDocumentNode<IsTagBlockedQuery, IsTagBlockedQueryVariables>;
