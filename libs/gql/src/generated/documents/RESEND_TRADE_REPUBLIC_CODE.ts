import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { Resend2FaByWebformTradeRepublicMutation, Resend2FaByWebformTradeRepublicMutationVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"resend2FAByWebformTradeRepublic"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"ResendByWebformTradeRepublicInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"resend2FAByWebformTradeRepublic"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"errorCode"}},{"kind":"Field","name":{"kind":"Name","value":"countdownInSeconds"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<Resend2FaByWebformTradeRepublicMutation, Resend2FaByWebformTradeRepublicMutationVariables>;
