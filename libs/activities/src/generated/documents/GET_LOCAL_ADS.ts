/*
 * Reads the ads field from client-side state; the client directive keeps it out of the server's
 * work.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetLocalAdsQuery, GetLocalAdsQueryVariables } from '../types';

/**
 * Being unnamed, this query cannot share a document with another operation.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"ads"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"client"}}]}]}},
  ],
} as unknown as TypedDocumentNode<GetLocalAdsQuery, GetLocalAdsQueryVariables>;
