/*
 * Builds the parsed query that loads one profile's id and avatar images by username, with the
 * image fields coming from shared thumbnail fragments.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetProfileAvatarQuery, GetProfileAvatarQueryVariables } from '../types';
import BASE_PROFILE_AVATAR_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_AVATAR_THUMBNAILS';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';

/**
 * The server field getProfile is aliased, so the result is read from data.profile. BASE_THUMBNAIL
 * is not spread by the operation itself but stays in the list for the avatar fragment, since a
 * document must define each fragment that is reached through another one.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getProfileAvatar"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"username"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"profile"},"name":{"kind":"Name","value":"getProfile"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"username"},"value":{"kind":"Variable","name":{"kind":"Name","value":"username"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseProfileAvatarThumbnails"}}]}}]}},
    BASE_PROFILE_AVATAR_THUMBNAILS.definitions[0],
    BASE_THUMBNAIL.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetProfileAvatarQuery, GetProfileAvatarQueryVariables>;
