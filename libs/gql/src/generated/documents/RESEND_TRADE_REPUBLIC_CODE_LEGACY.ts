import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { Resend2FaTradeRepublicMutation, Resend2FaTradeRepublicMutationVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"resend2FATradeRepublic"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"resend2FATradeRepublic"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"errorCode"}},{"kind":"Field","name":{"kind":"Name","value":"countdownInSeconds"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<Resend2FaTradeRepublicMutation, Resend2FaTradeRepublicMutationVariables>;
