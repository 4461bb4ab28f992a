/*
 * Holds the already parsed Activity fragment, which takes the fields of BaseActivity and adds
 * comments, reactions, tags, a translation and the activity that is reposted. A GraphQL client can
 * use the constant without parsing any text at run time. Its own fragment comes first in the list,
 * followed by the definitions of the fragments it builds on, taken from their documents. An
 * operation that spreads it has to declare the variables skipTranslated and languages: the first
 * is used here, the second inside ActivityTranslatedContent.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { ActivityFragment } from '../types';
import BASE_ACTIVITY from './BASE_ACTIVITY';
import BASE_PROFILE from '@korvane/profile/src/generated/documents/BASE_PROFILE';
import BASE_PROFILE_WITHOUT_RELATIONS from '@korvane/profile/src/generated/documents/BASE_PROFILE_WITHOUT_RELATIONS';
import BASE_PROFILE_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_THUMBNAILS';
import BASE_PROFILE_AVATAR_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_AVATAR_THUMBNAILS';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';
import BASE_PROFILE_BACKGROUND_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_BACKGROUND_THUMBNAILS';
import PROFILE_RELATIONS from '@korvane/profile/src/generated/documents/PROFILE_RELATIONS';
import FOLLOWING from '@korvane/profile/src/generated/documents/FOLLOWING';
import BASE_ACTIVITY_SECURITY from './BASE_ACTIVITY_SECURITY';
import BASE_INSTRUMENT from '@korvane/gql/src/generated/documents/BASE_INSTRUMENT';
import BASE_ACTIVITY_MEDIA from './BASE_ACTIVITY_MEDIA';
import PREVIEW_LINK from './PREVIEW_LINK';
import ACTIVITY_TRANSACTION from './ACTIVITY_TRANSACTION';
import ACTIVITY_TRANSLATION_CONTENT from './ACTIVITY_TRANSLATION_CONTENT';
import BASE_ACTIVITY_TRANSLATION_CONTENT from './BASE_ACTIVITY_TRANSLATION_CONTENT';
import FULL_COMMENT from './FULL_COMMENT';
import BASE_COMMENT from './BASE_COMMENT';
import BASE_COMMENT_TRANSLATION_CONTENT from './BASE_COMMENT_TRANSLATION_CONTENT';

/**
 * Each imported document gives only definitions[0], its own fragment, because a document can carry
 * its dependencies too: BASE_ACTIVITY alone holds 14 definitions. Taking whole lists would repeat
 * BaseInstrument, which comes with both BASE_ACTIVITY_SECURITY and ACTIVITY_TRANSACTION, and
 * GraphQL wants fragment names to be unique within a document. The alias reposted renames the
 * field attached; the selection below it doesn't ask for attached again, so reposts go one level
 * deep. One variable, skipTranslated, switches off the translation of both levels. The cast
 * through unknown isn't checked, so ActivityFragment has to change together with the selection.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"Activity"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Activity"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseActivity"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"ActivityTranslatedContent"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"skip"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"if"},"value":{"kind":"Variable","name":{"kind":"Name","value":"skipTranslated"}}}]}]},{"kind":"Field","name":{"kind":"Name","value":"count_comments"}},{"kind":"Field","name":{"kind":"Name","value":"count_top_comments"}},{"kind":"Field","name":{"kind":"Name","value":"last_comments"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"FullComment"}}]}},{"kind":"Field","name":{"kind":"Name","value":"reactions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"reaction_type"}},{"kind":"Field","name":{"kind":"Name","value":"count"}}]}},{"kind":"Field","name":{"kind":"Name","value":"profile_reactions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"reaction_type"}}]}},{"kind":"Field","alias":{"kind":"Name","value":"reposted"},"name":{"kind":"Name","value":"attached"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseActivity"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"ActivityTranslatedContent"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"skip"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"if"},"value":{"kind":"Variable","name":{"kind":"Name","value":"skipTranslated"}}}]}]}]}},{"kind":"Field","name":{"kind":"Name","value":"tags"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}}]}}]}},
    BASE_ACTIVITY.definitions[0],
    BASE_PROFILE.definitions[0],
    BASE_PROFILE_WITHOUT_RELATIONS.definitions[0],
    BASE_PROFILE_THUMBNAILS.definitions[0],
    BASE_PROFILE_AVATAR_THUMBNAILS.definitions[0],
    BASE_THUMBNAIL.definitions[0],
    BASE_PROFILE_BACKGROUND_THUMBNAILS.definitions[0],
    PROFILE_RELATIONS.definitions[0],
    FOLLOWING.definitions[0],
    BASE_ACTIVITY_SECURITY.definitions[0],
    BASE_INSTRUMENT.definitions[0],
    BASE_ACTIVITY_MEDIA.definitions[0],
    PREVIEW_LINK.definitions[0],
    ACTIVITY_TRANSACTION.definitions[0],
    ACTIVITY_TRANSLATION_CONTENT.definitions[0],
    BASE_ACTIVITY_TRANSLATION_CONTENT.definitions[0],
    FULL_COMMENT.definitions[0],
    BASE_COMMENT.definitions[0],
    BASE_COMMENT_TRANSLATION_CONTENT.definitions[0],
  ],
} as unknown as TypedDocumentNode<ActivityFragment>;
