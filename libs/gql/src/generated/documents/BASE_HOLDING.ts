/*
 * Syntax tree of a fragment that selects name and value on Holding. It can't be executed alone; an
 * operation has to spread it.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BaseHoldingFragment } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BaseHolding"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Holding"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"value"}}]}},
  ],
} as unknown as TypedDocumentNode<BaseHoldingFragment>;
