/*
 * Maps the source text of each GraphQL operation and fragment in this library to its ready-parsed,
 * typed document, and passes that table to createLookup to build the exported graphql. The
 * document modules do the parsing work in advance, so the table only pairs text with objects. A
 * key shows just the operation's or fragment's own text, while the document behind it also carries
 * the fragments that text spreads. Text and document therefore describe the same thing in two
 * forms and have to change together.
 */
import { createLookup } from '@korvane/gql/src/lookup';
import TRACK_EVENT from './documents/TRACK_EVENT';
import OWN_VOTE from './documents/OWN_VOTE';
import COMMENT_PARENT from './documents/COMMENT_PARENT';
import GET_LOCAL_ADS from './documents/GET_LOCAL_ADS';
import BLOCK_DISABLED from './documents/BLOCK_DISABLED';
import ACTIVITY_ID from './documents/ACTIVITY_ID';
import OWN_ACTIVITY_REACTIONS from './documents/OWN_ACTIVITY_REACTIONS';
import OWN_COMMENT_REACTIONS from './documents/OWN_COMMENT_REACTIONS';
import GET_ACTIVITY from './documents/GET_ACTIVITY';
import DELETE_ACTIVITY from './documents/DELETE_ACTIVITY';
import PIN_ACTIVITY from './documents/PIN_ACTIVITY';
import UNPIN_ACTIVITY from './documents/UNPIN_ACTIVITY';
import BOOKMARK_ACTIVITY from './documents/BOOKMARK_ACTIVITY';
import DELETE_BOOKMARK_ACTIVITY from './documents/DELETE_BOOKMARK_ACTIVITY';
import CREATE_ACTIVITY_VOTE from './documents/CREATE_ACTIVITY_VOTE';
import UPDATE_ACTIVITY from './documents/UPDATE_ACTIVITY';
import UPDATE_ACTIVITY_TS from './documents/UPDATE_ACTIVITY_TS';
import GET_ACTIVITIES from './documents/GET_ACTIVITIES';
import GET_COMMENT from './documents/GET_COMMENT';
import GET_COMMENTS from './documents/GET_COMMENTS';
import GET_THREAD_COMMENTS from './documents/GET_THREAD_COMMENTS';
import GET_COMMENT_INDEX from './documents/GET_COMMENT_INDEX';
import CREATE_COMMENT from './documents/CREATE_COMMENT';
import UPDATE_COMMENT from './documents/UPDATE_COMMENT';
import DELETE_COMMENT from './documents/DELETE_COMMENT';
import GET_ACTIVITY_FEED from './documents/GET_ACTIVITY_FEED';
import CREATE_ACTIVITY_EXCLUSION from './documents/CREATE_ACTIVITY_EXCLUSION';
import GET_HASHTAG_ACTIVITIES from './documents/GET_HASHTAG_ACTIVITIES';
import GET_PROFILE_ACTIVITIES from './documents/GET_PROFILE_ACTIVITIES';
import GET_PINNED_ACTIVITY from './documents/GET_PINNED_ACTIVITY';
import ADD_REACTION from './documents/ADD_REACTION';
import REMOVE_REACTION from './documents/REMOVE_REACTION';
import GET_ACTIVITY_REACTIONS from './documents/GET_ACTIVITY_REACTIONS';
import GET_COMMENT_REACTIONS from './documents/GET_COMMENT_REACTIONS';
import REACTION_LIST_RESPONSE from './documents/REACTION_LIST_RESPONSE';
import BASE_ACTIVITY_SECURITY from './documents/BASE_ACTIVITY_SECURITY';
import BASE_ACTIVITY_MEDIA from './documents/BASE_ACTIVITY_MEDIA';
import PREVIEW_LINK from './documents/PREVIEW_LINK';
import ACTIVITY_TRANSACTION from './documents/ACTIVITY_TRANSACTION';
import BASE_ACTIVITY from './documents/BASE_ACTIVITY';
import BASE_ACTIVITY_TRANSLATION_CONTENT from './documents/BASE_ACTIVITY_TRANSLATION_CONTENT';
import ACTIVITY_TRANSLATION_CONTENT from './documents/ACTIVITY_TRANSLATION_CONTENT';
import ACTIVITY from './documents/ACTIVITY';
import INSTRUMENT_NOTIFICATIONS_ACTIVITY from './documents/INSTRUMENT_NOTIFICATIONS_ACTIVITY';
import BASE_COMMENT_TRANSLATION_CONTENT from './documents/BASE_COMMENT_TRANSLATION_CONTENT';
import BASE_COMMENT from './documents/BASE_COMMENT';
import FULL_COMMENT from './documents/FULL_COMMENT';

/**
 * Keys are exact strings: the leading newline, the two-space indentation and the line breaks all
 * count. Reindenting a query without changing its meaning still produces a different key, so the
 * text at the place of use and the key here must agree character for character. Each key must also
 * be unique, since an object can hold just one value per key.
 */
export const graphql = createLookup({
  "\n  mutation analyticsEventTrack($payload: AnalyticsEventInput) {\n    analyticsEventTrack(payload: $payload)\n  }\n": TRACK_EVENT,
  "\n  fragment OwnVote on Activity {\n    profile_vote\n    securities {\n      instrument {\n        symbol\n      }\n    }\n  }\n": OWN_VOTE,
  "\n  fragment parent on ActivityComment {\n    parent\n  }\n": COMMENT_PARENT,
  "\n  query {\n    ads @client\n  }\n": GET_LOCAL_ADS,
  "\n  fragment blockDisabled on ActivityComment {\n    lightBlockDisabled @client\n  }\n": BLOCK_DISABLED,
  "\n  fragment ActivityId on Activity {\n    id\n    code\n  }\n": ACTIVITY_ID,
  "\n  fragment OwnActivityReactions on Activity {\n    profile_reactions {\n      reaction_type\n    }\n  }\n": OWN_ACTIVITY_REACTIONS,
  "\n  fragment OwnCommentReactions on ActivityComment {\n    profile_reactions {\n      reaction_type\n    }\n  }\n": OWN_COMMENT_REACTIONS,
  "\n  query getActivity($code: String!, $languages: [String]!, $skipTranslated: Boolean = false) {\n    activity: getActivity(code: $code) {\n      ...Activity\n    }\n  }\n": GET_ACTIVITY,
  "\n  mutation deleteActivity($code: String!) {\n    deleteActivity(code: $code)\n  }\n": DELETE_ACTIVITY,
  "\n  mutation pinActivity($code: String!) {\n    result: pinActivity(code: $code)\n  }\n": PIN_ACTIVITY,
  "\n  mutation unpinActivity($code: String!) {\n    result: unpinActivity(code: $code)\n  }\n": UNPIN_ACTIVITY,
  "\n  mutation bookmarkActivity($code: String!) {\n    result: bookmarkActivity(code: $code)\n  }\n": BOOKMARK_ACTIVITY,
  "\n  mutation deleteBookmarkActivity($code: String!) {\n    result: deleteBookmarkActivity(code: $code)\n  }\n": DELETE_BOOKMARK_ACTIVITY,
  "\n  mutation createActivityVote($code: String!, $vote_isin: String!) {\n    result: createActivityVote(code: $code, vote_isin: $vote_isin)\n  }\n": CREATE_ACTIVITY_VOTE,
  "\n  mutation updateActivity(\n    $code: String!\n    $payload: ActivityUpdateInput!\n    $languages: [String]! = []\n    $skipTranslated: Boolean = true\n  ) {\n    activity: updateActivity(code: $code, payload: $payload) {\n      ...Activity\n    }\n  }\n": UPDATE_ACTIVITY,
  "\n  mutation updateActivity($code: String!, $payload: ActivityUpdateInput!) {\n    activity: updateActivity(code: $code, payload: $payload) {\n      id\n      code\n      activity_type\n      is_time_sensitive\n    }\n  }\n": UPDATE_ACTIVITY_TS,
  "\n  query getActivities(\n    $activity_type: String\n    $exclude_activity_types: [String]\n    $languages: [String]!\n    $limit: Int!\n    $offset: Int!\n    $ordering: String\n    $symbol: String\n    $tags: [String]\n    $without_results: Boolean!\n    $skipTranslated: Boolean = false\n  ) {\n    activities: getActivities(\n      activity_type: $activity_type\n      activity_type__not_in: $exclude_activity_types\n      isin: $symbol\n      languages: $languages\n      limit: $limit\n      offset: $offset\n      ordering: $ordering\n      tags: $tags\n    ) {\n      count\n      hasMore @client\n      results @skip(if: $without_results) {\n        ...Activity\n      }\n    }\n  }\n": GET_ACTIVITIES,
  "\n  query getComment($id: Int, $languages: [String]!, $skipTranslated: Boolean = false) {\n    comment: getComment(id: $id) {\n      ...FullComment\n    }\n  }\n": GET_COMMENT,
  "\n  query getComments(\n    $limit: Int\n    $offset: Int\n    $activity: String\n    $parent: Int\n    $parent__isnull: Boolean\n    $languages: [String]!\n    $skipTranslated: Boolean = false\n  ) {\n    comments: getComments(\n      limit: $limit\n      offset: $offset\n      activity: $activity\n      parent: $parent\n      parent__isnull: $parent__isnull\n    ) {\n      count\n      pointer @client\n      nextOffset @client\n      results {\n        ...FullComment\n      }\n      newComments @client {\n        ...FullComment\n      }\n    }\n  }\n": GET_COMMENTS,
  "\n  query getThreadComments(\n    $parent: Int\n    $limit: Int\n    $offset: Int\n    $skipParent: Boolean = false\n    $languages: [String]!\n    $skipTranslated: Boolean = false\n  ) {\n    comment: getComment(id: $parent) @skip(if: $skipParent) {\n      ...FullComment\n    }\n    thread: getComments(limit: $limit, offset: $offset, parent: $parent) {\n      count\n      pointer @client\n      nextOffset @client\n      results {\n        ...FullComment\n      }\n    }\n  }\n": GET_THREAD_COMMENTS,
  "\n  query getCommentIndex($id: Int!, $flat: Boolean) {\n    index: getCommentIndex(id: $id, flat: $flat)\n  }\n": GET_COMMENT_INDEX,
  "\n  mutation createComment(\n    $payload: ActivityCommentCreateInput!\n    $languages: [String] = []\n    $skipTranslated: Boolean = true\n  ) {\n    comment: createComment(payload: $payload) {\n      ...FullComment\n    }\n  }\n": CREATE_COMMENT,
  "\n  mutation updateComment($id: Int!, $payload: ActivityCommentUpdateInput!) {\n    comment: updateComment(id: $id, payload: $payload) {\n      id\n      activity\n      message\n      tags {\n        name\n      }\n    }\n  }\n": UPDATE_COMMENT,
  "\n  mutation deleteComment($id: Int!) {\n    deleteComment(id: $id)\n  }\n": DELETE_COMMENT,
  "\n  query getActivityFeed(\n    $offset: Int\n    $limit: Int\n    $ordering: String\n    $languages: [String]!\n    $feedLanguages: [String]\n    $adOffset: Int\n    $adLimit: Int\n    $skipAds: Boolean = true\n    $adSession: String = \"\"\n    $skipTranslated: Boolean = false\n  ) {\n    ads: getADCampaigns(limit: $adLimit, offset: $adOffset, session: $adSession)\n      @skip(if: $skipAds) {\n      count\n      results {\n        ...ADCampaign\n        activity {\n          ...Activity\n        }\n      }\n    }\n    feed: getActivityFeed(\n      offset: $offset\n      limit: $limit\n      ordering: $ordering\n      languages: $feedLanguages\n    ) {\n      collapsed @client\n      hasMore @client\n      results {\n        ...Activity\n      }\n    }\n  }\n": GET_ACTIVITY_FEED,
  "\n  mutation createActivityExclusion($payload: ActivityExclusionInput!) {\n    createActivityExclusion(payload: $payload)\n  }\n": CREATE_ACTIVITY_EXCLUSION,
  "\n  query getActivities(\n    $tags: [String]\n    $ordering: String\n    $limit: Int\n    $offset: Int\n    $languages: [String]!\n    $skipTranslated: Boolean = false\n  ) {\n    feed: getActivities(\n      tags: $tags\n      ordering: $ordering\n      offset: $offset\n      limit: $limit\n      languages: $languages\n    ) {\n      count\n      results {\n        ...Activity\n      }\n      hasMore @client\n    }\n  }\n": GET_HASHTAG_ACTIVITIES,
  "\n  query getActivities(\n    $profile: String\n    $isin: String\n    $limit: Int\n    $offset: Int\n    $bookmark_profile: String\n    $ordering: String\n    $languages: [String]!\n    $skipTranslated: Boolean = false\n  ) {\n    feed: getActivities(\n      profile: $profile\n      isin: $isin\n      limit: $limit\n      offset: $offset\n      bookmark_profile: $bookmark_profile\n      ordering: $ordering\n    ) {\n      hasMore @client\n      count\n      results {\n        ...Activity\n      }\n    }\n  }\n": GET_PROFILE_ACTIVITIES,
  "\n  query getPinnedActivity(\n    $profile: String!\n    $languages: [String]!\n    $skipTranslated: Boolean = false\n  ) {\n    activities: getActivities(profile: $profile, limit: 1, pinned: true) {\n      results {\n        ...Activity\n      }\n    }\n    pinned: getPinnedActivity(profile: $profile) @client {\n      ...Activity\n    }\n  }\n": GET_PINNED_ACTIVITY,
  "\n  mutation createReaction($payload: ReactionCreateInput!) {\n    result: createReaction(payload: $payload) {\n      content_type\n    }\n  }\n": ADD_REACTION,
  "\n  mutation deleteReactionByContent($payload: ReactionDeleteByContentInput!) {\n    result: deleteReactionByContent(payload: $payload)\n  }\n": REMOVE_REACTION,
  "\n  query getActivityReactions(\n    $code: String!\n    $limit: Int\n    $offset: Int\n    $profile: String\n    $reaction_type: String\n  ) {\n    reactions: getActivityReactions(\n      code: $code\n      limit: $limit\n      offset: $offset\n      profile: $profile\n      reaction_type: $reaction_type\n    ) {\n      count\n      results {\n        id\n        reaction_type\n        profile {\n          ...BaseProfile\n        }\n      }\n    }\n  }\n": GET_ACTIVITY_REACTIONS,
  "\n  query getCommentReactions(\n    $id: Int!\n    $limit: Int\n    $offset: Int\n    $profile: String\n    $reaction_type: String\n  ) {\n    reactions: getCommentReactions(\n      id: $id\n      limit: $limit\n      offset: $offset\n      profile: $profile\n      reaction_type: $reaction_type\n    ) {\n      count\n      results {\n        id\n        reaction_type\n        profile {\n          ...BaseProfile\n        }\n      }\n    }\n  }\n": GET_COMMENT_REACTIONS,
  "\n  fragment ReactionListResponse on ReactionListResponse {\n    count\n    results {\n      id\n      content_type\n      reaction_type\n      created\n      profile {\n        ...BaseProfile\n      }\n    }\n  }\n": REACTION_LIST_RESPONSE,
  "\n  fragment BaseActivitySecurity on ActivitySecurity {\n    isin\n    instrument {\n      ...BaseInstrument\n    }\n  }\n": BASE_ACTIVITY_SECURITY,
  "\n  fragment BaseActivityMedia on ActivityMedia {\n    id\n    thumbnail @client\n    thumbnails(\n      configs: [\n        { width: 1280, height: 960, _note: \"feed\" }\n        { width: 2048, height: 1536, _note: \"detail\" }\n      ]\n    ) {\n      ...BaseThumbnail\n    }\n  }\n": BASE_ACTIVITY_MEDIA,
  "\n  fragment PreviewLink on PreviewLink {\n    ... on PreviewLinkError {\n      url\n      error\n      error_code\n    }\n    ... on PreviewLinkSuccess {\n      url\n      title\n      site_name\n      description\n      media_type\n      content_type\n      domain\n      original_url\n      videos {\n        url\n        secure_url\n        type\n        width\n        height\n      }\n      images(config: { width: 1280, height: 960, _note: \"feed\" }) {\n        url\n        width\n        height\n      }\n      favicons(config: { width: 144, height: 144, _note: \"feed\" }) {\n        url\n        width\n        height\n      }\n    }\n  }\n": PREVIEW_LINK,
  "\n  fragment ActivityTransaction on ActivityTransaction {\n    isin\n    instrument {\n      ...BaseInstrument\n    }\n    id\n    price\n    price_currency\n    transaction_type\n    timestamp\n    source\n    security_name\n    units\n    covered_amount\n    prevent_show_amount\n    gains {\n      relative\n      created\n      sold\n    }\n  }\n": ACTIVITY_TRANSACTION,
  "\n  fragment BaseActivity on Activity {\n    id\n    code\n    activity_type\n    data\n    description\n    description_delta\n    deltaRenderTree @client\n    created\n    source\n    access_type\n    pinned\n    bookmarked\n    untrended\n    reported\n    count_views\n    is_time_sensitive\n    profile {\n      ...BaseProfile\n    }\n    securities {\n      ...BaseActivitySecurity\n    }\n    media {\n      ...BaseActivityMedia\n    }\n    profile_vote\n    votes {\n      isin\n      count\n    }\n    language\n    preview_links {\n      results {\n        ...PreviewLink\n      }\n    }\n    transaction {\n      ...ActivityTransaction\n    }\n    isAuthor @client\n  }\n": BASE_ACTIVITY,
  "\n  fragment BaseActivityTranslatedContent on ActivityTranslatedContent {\n    source_lang\n    target_lang\n    translated_content\n    translatedDeltaRenderTree @client\n  }\n": BASE_ACTIVITY_TRANSLATION_CONTENT,
  "\n  fragment ActivityTranslatedContent on Activity {\n    translated(languages: $languages) {\n      ...BaseActivityTranslatedContent\n    }\n  }\n": ACTIVITY_TRANSLATION_CONTENT,
  "\n  fragment Activity on Activity {\n    ...BaseActivity\n    ...ActivityTranslatedContent @skip(if: $skipTranslated)\n    count_comments\n    count_top_comments\n    last_comments {\n      ...FullComment\n    }\n    reactions {\n      reaction_type\n      count\n    }\n    profile_reactions {\n      reaction_type\n    }\n    reposted: attached {\n      ...BaseActivity\n      ...ActivityTranslatedContent @skip(if: $skipTranslated)\n    }\n    tags {\n      name\n    }\n  }\n": ACTIVITY,
  "\n  fragment BaseActivityNotification on Activity {\n    id\n    code\n    data\n    created\n    description_delta\n    profile {\n      ...BaseProfile\n    }\n    securities(allTypes: true) {\n      ...BaseActivitySecurity\n    }\n  }\n": INSTRUMENT_NOTIFICATIONS_ACTIVITY,
  "\n  fragment BaseCommentTranslatedContent on ActivityComment {\n    translated(languages: $languages) {\n      source_lang\n      target_lang\n      translated_content\n    }\n  }\n": BASE_COMMENT_TRANSLATION_CONTENT,
  "\n  fragment BaseComment on ActivityComment {\n    id\n    activity\n    created\n    message\n    deleted\n    profile {\n      ...BaseProfile\n    }\n    parent\n    count_children\n    reported\n    lightBlockDisabled @client\n    ...BaseCommentTranslatedContent @skip(if: $skipTranslated)\n  }\n": BASE_COMMENT,
  "\n  fragment FullComment on ActivityComment {\n    ...BaseComment\n    reactions {\n      reaction_type\n      count\n    }\n    profile_reactions {\n      reaction_type\n    }\n    tags {\n      name\n    }\n  }\n": FULL_COMMENT,
});
