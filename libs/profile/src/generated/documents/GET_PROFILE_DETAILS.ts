/*
 * Builds the parsed query behind a full profile view: identity, images, relations to the viewer,
 * social links, follower counts and country. The operation spreads BaseProfile and adds the
 * remaining fields directly. BaseProfile pulls in the rest of the listed fragments, so the
 * document is complete without any lookup at run time.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetProfileDetailsQuery, GetProfileDetailsQueryVariables } from '../types';
import BASE_PROFILE from './BASE_PROFILE';
import BASE_PROFILE_WITHOUT_RELATIONS from './BASE_PROFILE_WITHOUT_RELATIONS';
import BASE_PROFILE_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_THUMBNAILS';
import BASE_PROFILE_AVATAR_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_AVATAR_THUMBNAILS';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';
import BASE_PROFILE_BACKGROUND_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_BACKGROUND_THUMBNAILS';
import PROFILE_RELATIONS from './PROFILE_RELATIONS';
import FOLLOWING from './FOLLOWING';

/**
 * The fragments form a tree: BaseProfile leads to BaseProfileWithoutRelations and its thumbnails
 * on one side, and to ProfileRelations and Following on the other. Each is added once, because
 * GraphQL demands unique fragment names; spreading whole definitions arrays instead would repeat
 * Following, which PROFILE_RELATIONS also carries. The description field is reached both directly
 * and through the fragment, and GraphQL merges the two into one value.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getProfileDetails"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"username"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"profile"},"name":{"kind":"Name","value":"getProfile"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"username"},"value":{"kind":"Variable","name":{"kind":"Name","value":"username"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseProfile"}},{"kind":"Field","name":{"kind":"Name","value":"twitter"}},{"kind":"Field","name":{"kind":"Name","value":"website"}},{"kind":"Field","name":{"kind":"Name","value":"linkedin"}},{"kind":"Field","name":{"kind":"Name","value":"instagram"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"followees_count"}},{"kind":"Field","name":{"kind":"Name","value":"followers_count"}},{"kind":"Field","name":{"kind":"Name","value":"country"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"code"}},{"kind":"Field","name":{"kind":"Name","value":"name"}}]}},{"kind":"Field","name":{"kind":"Name","value":"user_id"}}]}}]}},
    BASE_PROFILE.definitions[0],
    BASE_PROFILE_WITHOUT_RELATIONS.definitions[0],
    BASE_PROFILE_THUMBNAILS.definitions[0],
    BASE_PROFILE_AVATAR_THUMBNAILS.definitions[0],
    BASE_THUMBNAIL.definitions[0],
    BASE_PROFILE_BACKGROUND_THUMBNAILS.definitions[0],
    PROFILE_RELATIONS.definitions[0],
    FOLLOWING.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetProfileDetailsQuery, GetProfileDetailsQueryVariables>;
