import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { LoginByConnectionTradeRepublicMutation, LoginByConnectionTradeRepublicMutationVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"loginByConnectionTradeRepublic"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"LoginByConnectionTradeRepublicInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"loginByConnectionTradeRepublic"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"errorCode"}},{"kind":"Field","name":{"kind":"Name","value":"countdownInSeconds"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<LoginByConnectionTradeRepublicMutation, LoginByConnectionTradeRepublicMutationVariables>;
