import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { TagCounterFragment } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"TagCounter"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"TagCounter"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"activities"}},{"kind":"Field","name":{"kind":"Name","value":"profiles"}},{"kind":"Field","name":{"kind":"Name","value":"total"}}]}},
  ],
} as unknown as TypedDocumentNode<TagCounterFragment>;
