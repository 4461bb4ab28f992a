/*
 * Loads a page of the activity feed and, on request, a page of ad campaigns in the same round
 * trip. The two halves come back under the aliases feed and ads, each with its own offset and
 * limit. Rows in both halves use the Activity fragment, directly for the feed and under activity
 * for a campaign, so one activity shape serves both. The operation is followed by the fragments
 * reached from it, including the comment fragments that Activity needs for last_comments.
 * Variables declared on the operation are also the ones those nested fragments read.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetActivityFeedQuery, GetActivityFeedQueryVariables } from '../types';
import AD_CAMPAIGN from '@korvane/gql/src/generated/documents/AD_CAMPAIGN';
import ACTIVITY from './ACTIVITY';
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
 * Two language lists do different jobs. feedLanguages is passed to getActivityFeed as its
 * languages argument, while languages is not used in the operation's own fields: it is read inside
 * the translated(languages: $languages) fragments. With languages ["en"] and feedLanguages ["de"],
 * the feed field receives ["de"] and the translation fields receive ["en"]. Only languages is
 * required; it must be supplied even when skipTranslated is true, because the non-null check on
 * variables does not depend on which fields are skipped.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getActivityFeed"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"offset"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"limit"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"ordering"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"languages"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"feedLanguages"}},"type":{"kind":"ListType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"adOffset"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"adLimit"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"skipAds"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}},"defaultValue":{"kind":"BooleanValue","value":true}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"adSession"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}},"defaultValue":{"kind":"StringValue","value":"","block":false}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"skipTranslated"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}},"defaultValue":{"kind":"BooleanValue","value":false}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"ads"},"name":{"kind":"Name","value":"getADCampaigns"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"limit"},"value":{"kind":"Variable","name":{"kind":"Name","value":"adLimit"}}},{"kind":"Argument","name":{"kind":"Name","value":"offset"},"value":{"kind":"Variable","name":{"kind":"Name","value":"adOffset"}}},{"kind":"Argument","name":{"kind":"Name","value":"session"},"value":{"kind":"Variable","name":{"kind":"Name","value":"adSession"}}}],"directives":[{"kind":"Directive","name":{"kind":"Name","value":"skip"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"if"},"value":{"kind":"Variable","name":{"kind":"Name","value":"skipAds"}}}]}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"count"}},{"kind":"Field","name":{"kind":"Name","value":"results"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ADCampaign"}},{"kind":"Field","name":{"kind":"Name","value":"activity"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"Activity"}}]}}]}}]}},{"kind":"Field","alias":{"kind":"Name","value":"feed"},"name":{"kind":"Name","value":"getActivityFeed"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"offset"},"value":{"kind":"Variable","name":{"kind":"Name","value":"offset"}}},{"kind":"Argument","name":{"kind":"Name","value":"limit"},"value":{"kind":"Variable","name":{"kind":"Name","value":"limit"}}},{"kind":"Argument","name":{"kind":"Name","value":"ordering"},"value":{"kind":"Variable","name":{"kind":"Name","value":"ordering"}}},{"kind":"Argument","name":{"kind":"Name","value":"languages"},"value":{"kind":"Variable","name":{"kind":"Name","value":"feedLanguages"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"collapsed"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"client"}}]},{"kind":"Field","name":{"kind":"Name","value":"hasMore"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"client"}}]},{"kind":"Field","name":{"kind":"Name","value":"results"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"Activity"}}]}}]}}]}},
    AD_CAMPAIGN.definitions[0],
    ACTIVITY.definitions[0],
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
} as unknown as TypedDocumentNode<GetActivityFeedQuery, GetActivityFeedQueryVariables>;
