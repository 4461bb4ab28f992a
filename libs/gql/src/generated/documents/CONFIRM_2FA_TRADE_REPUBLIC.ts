/*
 * Mutation that confirms a two-factor login made through a web form. It returns an error code and
 * the connection side by side, so one response can describe both outcomes.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { Confirm2FaByWebformTradeRepublicMutation, Confirm2FaByWebformTradeRepublicMutationVariables } from '../types';

/**
 * A response without GraphQL errors can still carry an `errorCode`, so callers should look at it
 * before using `connection`. The payload is nullable in the declaration. The TypeScript types
 * spell the name with `2Fa`, while the operation sent to the server keeps `2FA`.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"confirm2FAByWebformTradeRepublic"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"ConfirmByWebform2FATradeRepublicInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"confirm2FAByWebformTradeRepublic"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"errorCode"}},{"kind":"Field","name":{"kind":"Name","value":"connection"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"is_synced"}},{"kind":"Field","name":{"kind":"Name","value":"dashboard_id"}},{"kind":"Field","name":{"kind":"Name","value":"credentials_saved"}}]}}]}}]}},
  ],
} as unknown as TypedDocumentNode<Confirm2FaByWebformTradeRepublicMutation, Confirm2FaByWebformTradeRepublicMutationVariables>;
