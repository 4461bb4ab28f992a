import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { TooltipFragment } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"Tooltip"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Tooltip"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"viewed"}},{"kind":"Field","name":{"kind":"Name","value":"category"}}]}},
  ],
} as unknown as TypedDocumentNode<TooltipFragment>;
