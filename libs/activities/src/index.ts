export {
  getPostAnalyticAttributes,
  getPostViewedAttributes,
  trackHashtagUsed,
} from './actions/activity-attributes';
export { getCommentAnalyticAttributes } from './actions/comment-attributes';
export { getKnownComments } from './actions/find-sent-comment';
export { useActivityActions } from './actions/use-activity-actions';
export { useActivityTransactionData } from './actions/use-activity-transaction-data';
export { useActivityVisit } from './actions/use-activity-visit';
export { useActivityVote } from './actions/use-activity-vote';
export { useCommentControl } from './actions/use-comment-control';
export { type CommentAttempts, useCommentCreate } from './actions/use-comment-create';
export { useCommentEdit } from './actions/use-comment-edit';
export { useIsAuthor } from './actions/use-is-author';
export { type Advertising, initAdvertising } from './advertising';
export { getAddCommentCacheUpdater } from './cache/add-comment-updater';
export { findRootParentCommentId } from './cache/comment-roots';
export { modifyCommentsCounter } from './cache/comments-counter';
export { disableLightBlock } from './cache/light-block';
export { getCommentsWithChildren } from './cache/threads';
export { cacheResolvers } from './cache-resolvers';
export { CREATE_ACTIVITY_VOTE, GET_ACTIVITY, UPDATE_ACTIVITY } from './documents/activities';
export {
  CREATE_COMMENT,
  GET_COMMENT,
  GET_COMMENT_INDEX,
  GET_COMMENTS,
  GET_THREAD_COMMENTS,
  UPDATE_COMMENT,
} from './documents/comments';
export {
  CREATE_ACTIVITY_EXCLUSION,
  GET_ACTIVITY_FEED,
} from './documents/feed';
export { GET_HASHTAG_ACTIVITIES } from './documents/hashtag-activities';
export { GET_PINNED_ACTIVITY, GET_PROFILE_ACTIVITIES } from './documents/profile-activities';
export {
  ADD_REACTION,
  GET_ACTIVITY_REACTIONS,
  GET_COMMENT_REACTIONS,
  REACTION_LIST_RESPONSE,
  REMOVE_REACTION,
} from './documents/reactions';
export { addActivityToFeed } from './feed/add-activity-to-feed';
export { getFeedLanguagesVariables, getNonReactiveVariables } from './feed/feed-variables';
export { trackFeedActivities } from './feed/viewed-feed';
export type { ActivityFragment, BaseActivityFragment, FullCommentFragment } from './generated';
export {
  activityTrackers,
  clearActivityTrackers,
  initActivityTrackers,
} from './lists/activity-trackers';
export { fetchNextPage } from './lists/fetch-next-page';
export { SECURITY_DETAILS_EXCLUDE_ACTIVITY_TYPES } from './lists/query-variables';
export { useActivities } from './lists/use-activities';
export { useProfileActivitiesQuery } from './lists/use-profile-activities';
export { useReactionHandler } from './reactions/use-reaction-handler';
export { useReactionsProfiles } from './reactions/use-reactions-profiles';
export { useSelfReactionType } from './reactions/use-self-reaction-type';
export {
  ACTIVITY,
  BASE_ACTIVITY,
  BASE_ACTIVITY_MEDIA,
  BASE_ACTIVITY_SECURITY,
  INSTRUMENT_NOTIFICATIONS_ACTIVITY,
  PREVIEW_LINK,
} from './records/activity-fragments';
export { ACTIVITY_TO_LOCALE } from './records/activity-labels';
export { BASE_COMMENT, FULL_COMMENT } from './records/comment-fragments';
export { MEDIA_CONFIG } from './records/media';
export { useLocaleDateDiff } from './translation/use-locale-date-diff';
export {
  useTranslatedButtonText,
  useTranslatedContent,
  useTranslatedData,
} from './translation/use-translated-data';
export {
  ActivityFilterType,
  FEED_ACTIVITY_FILTERS,
  HASHTAG_ACTIVITY_FILTERS,
  INSTRUMENT_ACTIVITY_FILTERS,
  useActivityFilters,
} from './vocabulary/activity-filters';
export {
  isActivityAnAdCampaign,
  isPublic,
  isPublicBase,
  isRepost,
  isWithPoll,
} from './vocabulary/activity-kind';
export { ActivityControlsContext, useActivityControlsContext } from './vocabulary/controls-context';
export {
  ASSETS,
  INVESTMENT_MOODS,
  INVESTMENT_MOODS_BY_KEYS,
  MARKET_OPINION_TABS,
  MARKET_OPINIONS_BY_TAB,
  REGIONS,
  SECTORS,
} from './vocabulary/opinions';
export { getValidPreviewImage, isPreviewLinkSuccess } from './vocabulary/preview-links';
export { getRatio, RATIO_VALUE, Ratio } from './vocabulary/ratio';
export {
  ALL_REACTIONS,
  ALLOWED_REACTIONS,
  ALLOWED_REACTIONS_MAP,
  addReact,
  getReactionLabelFromType,
  getSelfReaction,
  isValidReaction,
  REACTIONS,
  ReactionType,
  removeReact,
} from './vocabulary/reactions';
export { getTickerBySymbol } from './vocabulary/ticker';
