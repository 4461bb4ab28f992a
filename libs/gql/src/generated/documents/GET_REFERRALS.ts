import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetReferralQuery, GetReferralQueryVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getReferral"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"referrals"},"name":{"kind":"Name","value":"getReferral"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"accepted_invites"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetReferralQuery, GetReferralQueryVariables>;
