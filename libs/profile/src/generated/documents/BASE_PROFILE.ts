import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BaseProfileFragment } from '../types';
import BASE_PROFILE_WITHOUT_RELATIONS from './BASE_PROFILE_WITHOUT_RELATIONS';
import BASE_PROFILE_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_THUMBNAILS';
import BASE_PROFILE_AVATAR_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_AVATAR_THUMBNAILS';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';
import BASE_PROFILE_BACKGROUND_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_BACKGROUND_THUMBNAILS';
import PROFILE_RELATIONS from './PROFILE_RELATIONS';
import FOLLOWING from './FOLLOWING';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BaseProfile"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Profile"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseProfileWithoutRelations"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"ProfileRelations"}}]}},
    BASE_PROFILE_WITHOUT_RELATIONS.definitions[0],
    BASE_PROFILE_THUMBNAILS.definitions[0],
    BASE_PROFILE_AVATAR_THUMBNAILS.definitions[0],
    BASE_THUMBNAIL.definitions[0],
    BASE_PROFILE_BACKGROUND_THUMBNAILS.definitions[0],
    PROFILE_RELATIONS.definitions[0],
    FOLLOWING.definitions[0],
  ],
} as unknown as TypedDocumentNode<BaseProfileFragment>;
