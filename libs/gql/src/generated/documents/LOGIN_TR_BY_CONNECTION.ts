import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { LoginByConnectionWebformTradeRepublicMutation, LoginByConnectionWebformTradeRepublicMutationVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"loginByConnectionWebformTradeRepublic"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"LoginByWebformConnectionTradeRepublicInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"loginByConnectionWebformTradeRepublic"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"errorCode"}},{"kind":"Field","name":{"kind":"Name","value":"countdownInSeconds"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<LoginByConnectionWebformTradeRepublicMutation, LoginByConnectionWebformTradeRepublicMutationVariables>;
