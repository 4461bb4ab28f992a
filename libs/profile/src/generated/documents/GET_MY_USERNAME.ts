/*
 * Builds the parsed query that fetches nothing but the current user's username.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetMyUsernameQuery, GetMyUsernameQueryVariables } from '../types';

/**
 * The operation name getMyProfile is shared with GET_MY_BASE_PROFILE, so anything that tells
 * operations apart by name can't separate the two.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getMyProfile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"profile"},"name":{"kind":"Name","value":"getMyProfile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"username"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetMyUsernameQuery, GetMyUsernameQueryVariables>;
