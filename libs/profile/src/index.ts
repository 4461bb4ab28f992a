export { createProfileCacheResolvers } from './cache/cache-resolvers';
export {
  getProfileById,
  getProfileIdFromReferenceWhere,
  safeModifyProfile,
} from './cache/cached-profiles';
export { useProfileChecklist } from './checklist/use-profile-checklist';
export { useProfileTypeOptions } from './checklist/use-profile-type-options';
export { useSuspendConfirm } from './checklist/use-suspend-confirm';
export { MODERATE_PROFILE, UPDATE_PROFILE, UPLOAD_PROFILE_AVATAR } from './documents/editing';
export {
  BASE_PROFILE,
  BASE_PROFILE_WITHOUT_RELATIONS,
  FOLLOWING,
  FULL_PROFILE,
  PROFILE_RELATIONS,
  SAMPLE_PROFILE_WITH_RELATIONS,
} from './documents/fragments';
export {
  GET_BLOCKED_PROFILES,
  GET_BLOCKED_USERS,
  GET_BLOCKED_USERS_NUMBER,
  GET_FOLLOW_SUGGESTION,
  GET_MUTUAL_PROFILES,
  GET_PROFILES,
} from './documents/lists';
export {
  CHECK_USERNAME,
  GET_MY_PROFILE,
  GET_MY_USERNAME,
  GET_PROFILE_DETAILS,
  GET_PROFILE_DETAILS_ADDITIONAL_METRICS,
} from './documents/profiles';
export { BASE_BLOCKED_PROFILE_NESTED } from './documents/relations';
export { REPORT_CONTENT } from './documents/reports';
export type { BaseProfileFragment } from './generated';
export { getFullName, getProfileType, getShortFullName, type Named } from './names';
export {
  readMyBaseProfileFromCache,
  useIsMe,
  useIsMeModerator,
  useIsMyProfilePublic,
  useMeHaveProfile,
  useMyBaseProfile,
} from './own/own-profile';
export { useOwnConnectionsFilter } from './reading/connections-filter';
export { prefetchAbonnement, prefetchProfile } from './reading/prefetch';
export {
  useAbonnement,
  useFollowSuggestions,
  useMyProfileSync,
  useProfileAvatarPreview,
} from './reading/queries';
export { trackVisitedProfile } from './reading/track-visited-profile';
export { useKnownProfile } from './reading/use-known-profile';
export { useProfile } from './reading/use-profile';
export { useProfileFragment } from './reading/use-profile-fragment';
export { useProfilesQuery } from './reading/use-profiles-query';
export { countFollow } from './relations/count-follow';
export { loadBothProfiles } from './relations/load-both-profiles';
export { type RelatedProfile, useRelation } from './relations/relations';
export { removeFollower } from './relations/remove-follower';
export { useBlockingRelations } from './relations/use-blocking-relations';
export { useBulkCreateFollower } from './relations/use-bulk-create-follower';
export { useFollowClick } from './relations/use-follow-click';
export { useIsJustSubscribed } from './relations/use-is-just-subscribed';
export { useRelations } from './relations/use-relations';
export { getCacheIdByContentType } from './reports/content-cache';
export { getRefusalText } from './reports/refusal-text';
export { useReportSystem } from './reports/use-report-system';
export {
  BIO_CHARS_LIMIT,
  CommunityEntity,
  FOLLOW_STATUS,
  ProfileChecklistOptionType,
  ProfileInformationField,
  ProfileSearchListType,
  ProfileType,
  RelationsTypes,
} from './vocabulary';
