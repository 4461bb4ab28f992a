/*
 * Builds the parsed query that asks for a profile's avatar in sizes chosen by the caller and
 * returns just the image URLs.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetProfileAvatarPreviewQuery, GetProfileAvatarPreviewQueryVariables } from '../types';

/**
 * The configs variable is nullable and goes straight to the avatarThumbnails argument; when it is
 * left out, GraphQL treats the argument as not given. The operation name getProfileAvatar is also
 * used by GET_PROFILE_AVATAR, though the two select different fields. No fragment is spread, so
 * the operation is the sole definition.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getProfileAvatar"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"username"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"configs"}},"type":{"kind":"ListType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ResizeConfigInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"profile"},"name":{"kind":"Name","value":"getProfile"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"username"},"value":{"kind":"Variable","name":{"kind":"Name","value":"username"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"avatarThumbnails"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"configs"},"value":{"kind":"Variable","name":{"kind":"Name","value":"configs"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"url"}}]}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetProfileAvatarPreviewQuery, GetProfileAvatarPreviewQueryVariables>;
