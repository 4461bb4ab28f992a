/*
 * Builds the parsed GraphQL query for the signed-in user's basic profile, without relation fields.
 * The operation spreads one fragment, which needs the thumbnail fragments listed after it.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetMyBaseProfileQuery, GetMyBaseProfileQueryVariables } from '../types';
import BASE_PROFILE_WITHOUT_RELATIONS from './BASE_PROFILE_WITHOUT_RELATIONS';
import BASE_PROFILE_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_THUMBNAILS';
import BASE_PROFILE_AVATAR_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_AVATAR_THUMBNAILS';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';
import BASE_PROFILE_BACKGROUND_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_BACKGROUND_THUMBNAILS';

/**
 * Index 0 of an imported document is taken as that fragment's own definition, so the fragments it
 * spreads in turn must be listed here too. Leave one out and the spread names an unknown fragment,
 * which GraphQL validation rejects.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getMyProfile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"profile"},"name":{"kind":"Name","value":"getMyProfile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseProfileWithoutRelations"}}]}}]}},
    BASE_PROFILE_WITHOUT_RELATIONS.definitions[0],
    BASE_PROFILE_THUMBNAILS.definitions[0],
    BASE_PROFILE_AVATAR_THUMBNAILS.definitions[0],
    BASE_THUMBNAIL.definitions[0],
    BASE_PROFILE_BACKGROUND_THUMBNAILS.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetMyBaseProfileQuery, GetMyBaseProfileQueryVariables>;
