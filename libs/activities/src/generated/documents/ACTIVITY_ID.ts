/*
 * Holds the smallest fragment on Activity here, just id and code, for places that need to identify
 * an activity without loading its content.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { ActivityIdFragment } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ActivityId"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Activity"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"code"}}]}},
  ],
} as unknown as TypedDocumentNode<ActivityIdFragment>;
