/*
 * Defines the full selection for a comment: everything in BaseComment plus reaction counts,
 * profile_reactions and tag names. The fragment comes first, followed by the other fragment
 * definitions it reaches, directly or through BaseComment. Operations that spread FullComment pull
 * this definition in by position and list its dependencies themselves.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { FullCommentFragment } from '../types';
import BASE_COMMENT from './BASE_COMMENT';
import BASE_PROFILE from '@korvane/profile/src/generated/documents/BASE_PROFILE';
import BASE_PROFILE_WITHOUT_RELATIONS from '@korvane/profile/src/generated/documents/BASE_PROFILE_WITHOUT_RELATIONS';
import BASE_PROFILE_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_THUMBNAILS';
import BASE_PROFILE_AVATAR_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_AVATAR_THUMBNAILS';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';
import BASE_PROFILE_BACKGROUND_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_BACKGROUND_THUMBNAILS';
import PROFILE_RELATIONS from '@korvane/profile/src/generated/documents/PROFILE_RELATIONS';
import FOLLOWING from '@korvane/profile/src/generated/documents/FOLLOWING';
import BASE_COMMENT_TRANSLATION_CONTENT from './BASE_COMMENT_TRANSLATION_CONTENT';

/**
 * This fragment must stay at index 0, because GET_COMMENTS and GET_ACTIVITY_FEED read
 * FULL_COMMENT.definitions[0]; with another entry first, their FullComment spread would have no
 * definition. Taking a single entry from each import, not its whole list, also keeps shared
 * fragments such as BaseProfile from appearing twice, which GraphQL forbids. The double cast turns
 * off structural checking, so the node tree and FullCommentFragment have to change together.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"FullComment"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ActivityComment"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseComment"}},{"kind":"Field","name":{"kind":"Name","value":"reactions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"reaction_type"}},{"kind":"Field","name":{"kind":"Name","value":"count"}}]}},{"kind":"Field","name":{"kind":"Name","value":"profile_reactions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"reaction_type"}}]}},{"kind":"Field","name":{"kind":"Name","value":"tags"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}}]}}]}},
    BASE_COMMENT.definitions[0],
    BASE_PROFILE.definitions[0],
    BASE_PROFILE_WITHOUT_RELATIONS.definitions[0],
    BASE_PROFILE_THUMBNAILS.definitions[0],
    BASE_PROFILE_AVATAR_THUMBNAILS.definitions[0],
    BASE_THUMBNAIL.definitions[0],
    BASE_PROFILE_BACKGROUND_THUMBNAILS.definitions[0],
    PROFILE_RELATIONS.definitions[0],
    FOLLOWING.definitions[0],
    BASE_COMMENT_TRANSLATION_CONTENT.definitions[0],
  ],
} as unknown as TypedDocumentNode<FullCommentFragment>;
