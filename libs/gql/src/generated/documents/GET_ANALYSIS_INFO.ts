/*
 * Holds a query without variables that reads the analysis total and the amount used.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetAnalysisInfoQuery, GetAnalysisInfoQueryVariables } from '../types';

/**
 * Two aliases reshape the response: the root becomes info, and the schema field analysis becomes
 * used, so callers read data.info.used beside data.info.total.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getAnalysisInfo"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"info"},"name":{"kind":"Name","value":"getAnalysisInfo"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"total"}},{"kind":"Field","alias":{"kind":"Name","value":"used"},"name":{"kind":"Name","value":"analysis"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetAnalysisInfoQuery, GetAnalysisInfoQueryVariables>;
