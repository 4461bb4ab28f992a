import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { IntradayPerformanceFragment } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"IntradayPerformance"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"PositionPerformance"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isin"}},{"kind":"Field","name":{"kind":"Name","value":"simple_base"}},{"kind":"Field","name":{"kind":"Name","value":"eodValue"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"value"}},{"kind":"Field","name":{"kind":"Name","value":"timestamp"}}]}},{"kind":"Field","name":{"kind":"Name","value":"quote"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"value"}},{"kind":"Field","name":{"kind":"Name","value":"timestamp"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<IntradayPerformanceFragment>;
