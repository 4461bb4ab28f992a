import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetOnboardingQuery, GetOnboardingQueryVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getOnboarding"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"onboarding"},"name":{"kind":"Name","value":"getOnboarding"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"status"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetOnboardingQuery, GetOnboardingQueryVariables>;
