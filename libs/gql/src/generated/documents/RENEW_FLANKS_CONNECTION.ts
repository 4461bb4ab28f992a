import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { RenewFlanksConnectionMutation, RenewFlanksConnectionMutationVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"renewFlanksConnection"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createFlanksConnection"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"slug"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<RenewFlanksConnectionMutation, RenewFlanksConnectionMutationVariables>;
