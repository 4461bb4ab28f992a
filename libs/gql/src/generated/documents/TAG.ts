import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { TagFragment } from '../types';
import TAG_COUNTER from './TAG_COUNTER';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"Tag"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Tag"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"counter"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"TagCounter"}}]}}]}},
    TAG_COUNTER.definitions[0],
  ],
} as unknown as TypedDocumentNode<TagFragment>;
