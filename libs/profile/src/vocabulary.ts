/** Characters in a profile's description. */
export const BIO_CHARS_LIMIT = 400;

/** Characters in a full name. */
export const NAME_CHARS_LIMIT = 100;

export const ProfileChecklistOptionType = {
  AVATAR: 'avatar',
  DESCRIPTION: 'description',
  IMPORT: 'import',
  WATCHLIST: 'watchlist',
} as const;
export type ProfileChecklistOptionType =
  (typeof ProfileChecklistOptionType)[keyof typeof ProfileChecklistOptionType];

export const ProfileInformationField = {
  NAME: 'name',
  USERNAME: 'username',
  DESCRIPTION: 'description',
} as const;
export type ProfileInformationField =
  (typeof ProfileInformationField)[keyof typeof ProfileInformationField];

export const ProfileType = { PUBLIC: 'public', PRIVATE: 'private' } as const;
export type ProfileType = (typeof ProfileType)[keyof typeof ProfileType];

/** Each value is also the query argument for this list. */
export const ProfileSearchListType = { FOLLOWS: 'follows', FOLLOWED_BY: 'followed_by' } as const;
export type ProfileSearchListType =
  (typeof ProfileSearchListType)[keyof typeof ProfileSearchListType];

export const FOLLOW_STATUS = {
  ACCEPTED: 'accepted',
  PENDING: 'pending',
  FOLLOW: 'follow',
  REJECTED: 'rejected',
} as const;

/** Each value is also the name of the profile's field. */
export const RelationsTypes = {
  RELATION_BLOCKED: 'blocked',
  RELATION_FOLLOWING: 'following',
  RELATION_SUBSCRIBING: 'subscribing',
  RELATION_REPORTED: 'reported',
} as const;
export type RelationsTypes = (typeof RelationsTypes)[keyof typeof RelationsTypes];

/** Types of content that can be reported, as the API names them. */
export const CommunityEntity = {
  ACTIVITY: 'activity.activity',
  COMMENT: 'activity.activitycomment',
  PROFILE: 'community.profile',
} as const;
export type CommunityEntity = (typeof CommunityEntity)[keyof typeof CommunityEntity];
