/*
 * Describes the variables and results of the profile operations, plus the shapes of the shared
 * fragments. A document is cast to TypedDocumentNode with a result type and a variables type from
 * here, which is how a caller gets checked input and typed data. Result types are written out
 * flat: the fields of spread fragments are merged in, and aliases, not server field names, become
 * the keys. These types vanish at compile time, so nothing here checks what the server really
 * returns. A change to a selection has to be matched by a change to its type.
 */
import type { CropMode } from '@korvane/gql';
import type { ResizeMode } from '@korvane/gql';
import type { UserLanding } from '@korvane/gql';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** What isn't named stays as it is. */
export type ProfileUpdateInput = {
  /**
   * Null and undefined act differently on the wire: JSON drops an undefined key, which leaves the
   * field unnamed, while null is sent as a value.
   */
  description?: string | null | undefined;
  is_public?: boolean | null | undefined;
  /**
   * Part of the payload, and separate from the username variable that picks which profile to
   * update.
   */
  username?: string | null | undefined;
};

/**
 * One requested image size. Width and height are required; the rest may be left out. Thumbnail
 * results carry the same five fields under config.
 */
export type ResizeConfigInput = {
  _note?: string | null | undefined;
  crop?: CropMode | null | undefined;
  height: number;
  mode?: ResizeMode | null | undefined;
  width: number;
};

/**
 * Payload for updateUser, sent by UPDATE_PROFILE when withUser is true. With all fields optional,
 * an empty object is valid, which fits the default in that document. The response returns only the
 * first and last name, so changes to other fields can't be confirmed from it.
 */
export type UserUpdateInput = {
  /** A code of two letters. */
  country?: string | null | undefined;
  currency?: string | null | undefined;
  first_name?: string | null | undefined;
  landing?: UserLanding | null | undefined;
  language?: string | null | undefined;
  last_name?: string | null | undefined;
  multi_accounts?: boolean | null | undefined;
  /**
   * Typed unknown, so the compiler accepts whatever is put here, including null, and checks none
   * of it.
   */
  settings?: unknown;
  /**
   * The list itself may be null or absent, but its entries may not be null.
   */
  tags?: Array<string> | null | undefined;
  tax_rate?: number | null | undefined;
  taxes_enabled?: boolean | null | undefined;
};

/**
 * The two optional keys are the ones that have defaults in the document.
 */
export type UpdateProfileMutationVariables = Exact<{
  username: string;
  profile: ProfileUpdateInput;
  /**
   * Has no effect unless withUser is true, because the field that uses it is otherwise skipped.
   */
  user?: UserUpdateInput | null | undefined;
  /**
   * Leaving it out means false.
   */
  withUser?: boolean | null | undefined;
}>;


/**
 * The user key is optional as well as nullable, since the include directive can remove it:
 * undefined means updateUser was not asked for, null means it was asked for but gave no object.
 * The profile key is expected in each successful response, yet its value can be null too, so test
 * it before reading fields.
 */
export type UpdateProfileMutation = { user?: { first_name: string, last_name: string } | null, profile: { id: number, username: string, first_name: string, last_name: string, verified: boolean, is_moderator: boolean, is_public: boolean, description: string | null, thumbnail: { avatar: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null, background: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null, backgroundThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null } | null };

/**
 * Accepts the full ProfileUpdateInput, so a caller can change is_public or username here, not just
 * the description.
 */
export type ModerateProfileMutationVariables = Exact<{
  username: string;
  profile: ProfileUpdateInput;
}>;


export type ModerateProfileMutation = { profile: { description: string | null, id: number } | null };

/**
 * The name speaks of deleting, but the document calls updateProfile and the payload decides what
 * happens. { description: null } sends an explicit null, whereas {} names no field and so asks for
 * no change.
 */
export type DeleteProfileDescriptionMutationVariables = Exact<{
  username: string;
  profile: ProfileUpdateInput;
}>;


/**
 * Has the same shape as ModerateProfileMutation, so TypeScript lets one stand in for the other.
 */
export type DeleteProfileDescriptionMutation = { profile: { description: string | null, id: number } | null };

export type UploadProfileAvatarMutationVariables = Exact<{
  username: string;
  /**
   * The GraphQL type is UploadID, which appears here as a plain string; the compiler can't tell it
   * from other text.
   */
  file: string;
}>;


/**
 * A nullable string directly under the alias, with no profile object around it. Cached profile
 * images are not part of this response.
 */
export type UploadProfileAvatarMutation = { avatar: string | null };

export type UploadProfileBackgroundMutationVariables = Exact<{
  username: string;
  /**
   * An UploadID, as for the avatar upload.
   */
  file: string;
}>;


export type UploadProfileBackgroundMutation = { background: string | null };

export type DeleteProfileAvatarMutationVariables = Exact<{
  username: string;
}>;


/**
 * A boolean here, although the upload mutation returns a string under the same alias, avatar. Code
 * that handles both must not treat them alike.
 */
export type DeleteProfileAvatarMutation = { avatar: boolean | null };

export type DeleteProfileBackgroundMutationVariables = Exact<{
  username: string;
}>;


/**
 * Three outcomes are possible: true, false and null. A plain truthiness test folds the last two
 * together.
 */
export type DeleteProfileBackgroundMutation = { background: boolean | null };

export type SuspendedProfileMutationVariables = Exact<{
  /**
   * Declared as Int! in the document, so it must be a whole number within 32 bits, which the type
   * number does not enforce. Profiles also have an id of type number; passing that one by mistake
   * would still compile.
   */
  user_id: number;
}>;


/**
 * The key is the server field's own name, as the document sets no alias.
 */
export type SuspendedProfileMutation = { suspendProfile: { email: string } | null };

/**
 * Basic profile with images, the building block for most larger shapes below. Null can occur at
 * several depths of thumbnail: the object, the avatar or background, the big or small size, and
 * the config inside a size. To reach a small avatar, write thumbnail?.avatar?.small?.url and plan
 * for undefined. The avatarThumbnails and backgroundThumbnails lists may be null as a whole, but
 * their entries are not.
 */
export type BaseProfileWithoutRelationsFragment = { id: number, username: string, first_name: string, last_name: string, verified: boolean, is_moderator: boolean, is_public: boolean, description: string | null, thumbnail: { avatar: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null, background: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null, backgroundThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null };

/**
 * Only status may be null once the object exists. The object itself may be null where it is used,
 * so a missing relation and a relation without a status are two cases.
 */
export type FollowingFragment = { status: string | null, send_notification: boolean, subscription_id: number };

/**
 * The three relation objects are nullable on their own, independent of one another, while reported
 * is a plain boolean. The created value arrives as a string and has to be parsed before it is used
 * as a date.
 */
export type ProfileRelationsFragment = { reported: boolean, following: { status: string | null, send_notification: boolean, subscription_id: number } | null, blocked: { id: number, created: string, is_hard: boolean } | null, subscribing: { id: number, status: string } | null };

/**
 * Joins the fields of BaseProfileWithoutRelations and ProfileRelations into one object. Nothing in
 * the data marks which fragment a field came from.
 */
export type BaseProfileFragment = { id: number, username: string, first_name: string, last_name: string, verified: boolean, is_moderator: boolean, is_public: boolean, description: string | null, reported: boolean, following: { status: string | null, send_notification: boolean, subscription_id: number } | null, blocked: { id: number, created: string, is_hard: boolean } | null, subscribing: { id: number, status: string } | null, thumbnail: { avatar: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null, background: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null, backgroundThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null };

/**
 * A subset of BaseProfileFragment, so a base or full profile can be passed wherever this type is
 * expected. The reverse fails, as names and images are absent.
 */
export type SimpleProfileWithRelationsFragment = { id: number, username: string, reported: boolean, following: { status: string | null, send_notification: boolean, subscription_id: number } | null, blocked: { id: number, created: string, is_hard: boolean } | null, subscribing: { id: number, status: string } | null };

/**
 * Extends the base profile with follower counts, country and links. The fragment names description
 * and is_public directly although BaseProfile already brings them; they still appear once. Both id
 * and user_id are numbers but separate fields, and suspending an account takes user_id. The links
 * and country can be null, the counts can't.
 */
export type FullProfileFragment = { followees_count: number, followers_count: number, description: string | null, linkedin: string | null, twitter: string | null, instagram: string | null, website: string | null, is_public: boolean, user_id: number, id: number, username: string, first_name: string, last_name: string, verified: boolean, is_moderator: boolean, reported: boolean, country: { code: string, name: string } | null, following: { status: string | null, send_notification: boolean, subscription_id: number } | null, blocked: { id: number, created: string, is_hard: boolean } | null, subscribing: { id: number, status: string } | null, thumbnail: { avatar: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null, background: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null, backgroundThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null };

/**
 * Each filter is optional, so an empty object is valid input. The document passes every variable
 * to the argument of the same name.
 */
export type GetProfilesQueryVariables = Exact<{
  limit?: number | null | undefined;
  offset?: number | null | undefined;
  /**
   * A number, like follows below, so a username can't be used for these two filters.
   */
  followed_by?: number | null | undefined;
  follows?: number | null | undefined;
  isin?: string | null | undefined;
  username?: string | null | undefined;
  search?: string | null | undefined;
  /**
   * A separate argument from username; setting one does not set the other.
   */
  username__iexact?: string | null | undefined;
  verified?: boolean | null | undefined;
  is_public?: boolean | null | undefined;
  /**
   * Takes a list or a single string, because GraphQL turns a lone value into a list of one: 'en'
   * is treated as ['en']. The list may hold null entries.
   */
  languages?: Array<string | null | undefined> | string | null | undefined;
}>;


/**
 * The count is sent beside the results and is not derived from them here, so don't take it for
 * results.length when limit or offset is used. A null profiles value differs from an empty results
 * list.
 */
export type GetProfilesQuery = { profiles: { count: number, results: Array<{ id: number, username: string, first_name: string, last_name: string, verified: boolean, is_moderator: boolean, is_public: boolean, description: string | null, reported: boolean, following: { status: string | null, send_notification: boolean, subscription_id: number } | null, blocked: { id: number, created: string, is_hard: boolean } | null, subscribing: { id: number, status: string } | null, thumbnail: { avatar: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null, background: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null, backgroundThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null }> } | null };

/**
 * The username is required, unlike in GetProfilesQueryVariables, where it is one filter among
 * many.
 */
export type GetMutualProfilesQueryVariables = Exact<{
  username: string;
  search?: string | null | undefined;
  limit?: number | null | undefined;
  offset?: number | null | undefined;
}>;


/**
 * Entries have the same fields as those in GetProfilesQuery, so one list component can render
 * both.
 */
export type GetMutualProfilesQuery = { profiles: { count: number, results: Array<{ id: number, username: string, first_name: string, last_name: string, verified: boolean, is_moderator: boolean, is_public: boolean, description: string | null, reported: boolean, following: { status: string | null, send_notification: boolean, subscription_id: number } | null, blocked: { id: number, created: string, is_hard: boolean } | null, subscribing: { id: number, status: string } | null, thumbnail: { avatar: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null, background: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null, backgroundThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null }> } | null };

export type GetFollowSuggestionsQueryVariables = Exact<{
  limit?: number | null | undefined;
  offset?: number | null | undefined;
}>;


/**
 * Results sit under suggestions, not profiles. The query names description next to BaseProfile,
 * which already includes it, so the entries match the ones in GetProfilesQuery.
 */
export type GetFollowSuggestionsQuery = { suggestions: { count: number, results: Array<{ description: string | null, id: number, username: string, first_name: string, last_name: string, verified: boolean, is_moderator: boolean, is_public: boolean, reported: boolean, following: { status: string | null, send_notification: boolean, subscription_id: number } | null, blocked: { id: number, created: string, is_hard: boolean } | null, subscribing: { id: number, status: string } | null, thumbnail: { avatar: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null, background: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null, backgroundThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null }> } | null };

/**
 * The search string must be supplied, while paging is optional. That demand comes from the String!
 * in this operation: GET_BLOCKED_USERS_NUMBER calls the same server field without it.
 */
export type GetBlockedUsersQueryVariables = Exact<{
  limit?: number | null | undefined;
  search: string;
  offset?: number | null | undefined;
}>;


/**
 * Each entry wraps its data in a profile object, so a name is read from
 * results[i].profile.username and not from the entry itself. The blocked object is nullable even
 * in this list. Images come from the avatar fragment, so backgroundThumbnails is absent, though
 * thumbnail still has a background part.
 */
export type GetBlockedUsersQuery = { response: { count: number, results: Array<{ profile: { username: string, first_name: string, last_name: string, id: number, is_public: boolean, blocked: { id: number, created: string, is_hard: boolean } | null, thumbnail: { avatar: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null, background: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null } }> } | null };

/**
 * Same inputs as GetBlockedUsersQueryVariables.
 */
export type GetBlockedProfilesQueryVariables = Exact<{
  limit?: number | null | undefined;
  search: string;
  offset?: number | null | undefined;
}>;


/**
 * Differs from GetBlockedUsersQuery in its top key alone, profiles in place of response. Code
 * written for one result finds undefined when it is given the other.
 */
export type GetBlockedProfilesQuery = { profiles: { count: number, results: Array<{ profile: { username: string, first_name: string, last_name: string, id: number, is_public: boolean, blocked: { id: number, created: string, is_hard: boolean } | null, thumbnail: { avatar: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null, background: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null } }> } | null };

/**
 * A record whose values are never, which means the operation takes no variables: an empty object
 * fits, and an object with a key does not.
 */
export type GetBlockedUsersNumberQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Holds just the count, under response. A null response is not the same as a count of 0.
 */
export type GetBlockedUsersNumberQuery = { response: { count: number } | null };

export type GetMyProfileQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Wraps the fields of FullProfileFragment in a nullable profile. Three operations are named
 * getMyProfile, and this is the largest of their results; the other two lack relations, links and
 * counts.
 */
export type GetMyProfileQuery = { profile: { followees_count: number, followers_count: number, description: string | null, linkedin: string | null, twitter: string | null, instagram: string | null, website: string | null, is_public: boolean, user_id: number, id: number, username: string, first_name: string, last_name: string, verified: boolean, is_moderator: boolean, reported: boolean, country: { code: string, name: string } | null, following: { status: string | null, send_notification: boolean, subscription_id: number } | null, blocked: { id: number, created: string, is_hard: boolean } | null, subscribing: { id: number, status: string } | null, thumbnail: { avatar: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null, background: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null, backgroundThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null } | null };

export type GetMyUsernameQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Carries no id, so the username is all that identifies the profile in this result.
 */
export type GetMyUsernameQuery = { profile: { username: string } | null };

export type GetProfileDetailsQueryVariables = Exact<{
  username: string;
}>;


/**
 * Lists the same fields as FullProfileFragment, although the query spreads BaseProfile and adds
 * the others itself. A non-null profile from here can thus be used as a FullProfileFragment, and a
 * field added to one selection has to be added to the other to keep that true.
 */
export type GetProfileDetailsQuery = { profile: { twitter: string | null, website: string | null, linkedin: string | null, instagram: string | null, description: string | null, followees_count: number, followers_count: number, user_id: number, id: number, username: string, first_name: string, last_name: string, verified: boolean, is_moderator: boolean, is_public: boolean, reported: boolean, country: { code: string, name: string } | null, following: { status: string | null, send_notification: boolean, subscription_id: number } | null, blocked: { id: number, created: string, is_hard: boolean } | null, subscribing: { id: number, status: string } | null, thumbnail: { avatar: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null, background: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null, backgroundThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null } | null };

export type GetProfileDetailsAdditionalMetricsQueryVariables = Exact<{
  /**
   * Used twice in the document: as the username of getProfile and as the profile argument of
   * getActivities.
   */
  username: string;
}>;


/**
 * The profile and activities parts are separate top-level fields, and either can be null without
 * the other. The activities count is itself nullable, unlike the counts in the list queries, so
 * handle null before doing arithmetic. The query passes limit 0 to getActivities and selects only
 * the count, so no activity entries are returned. A null watchlist is distinct from an empty one.
 */
export type GetProfileDetailsAdditionalMetricsQuery = { profile: { watchlist: Array<{ isin: string, is_default: boolean }> | null, aggregatedDashboard: { is_sample: boolean, positions: Array<{ isin: string, units: number }> } | null } | null, activities: { count: number | null } | null };

export type GetAbonnementQueryVariables = Exact<{
  username: string;
}>;


/**
 * Two counts and nothing else. There is no id or username in the result, so the caller has to
 * remember which profile it asked about.
 */
export type GetAbonnementQuery = { profile: { followees_count: number, followers_count: number } | null };

export type GetProfileAvatarQueryVariables = Exact<{
  username: string;
}>;


/**
 * Two image sources come back: thumbnail with its big and small sizes, and the avatarThumbnails
 * list. The thumbnail object also includes the background sizes, but the backgroundThumbnails list
 * is not selected.
 */
export type GetProfileAvatarQuery = { profile: { id: number, thumbnail: { avatar: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null, background: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null } | null };

export type GetProfileBackgroundQueryVariables = Exact<{
  username: string;
}>;


/**
 * Mirrors GetProfileAvatarQuery, with backgroundThumbnails in place of avatarThumbnails; the
 * thumbnail part is the same in both.
 */
export type GetProfileBackgroundQuery = { profile: { id: number, thumbnail: { avatar: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null, background: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null } | null, backgroundThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null } | null };

export type GetProfileAvatarPreviewQueryVariables = Exact<{
  username: string;
  /**
   * One config or a list of them, since GraphQL wraps a single value: { width: 64, height: 64 } is
   * treated as [{ width: 64, height: 64 }].
   */
  configs?: Array<ResizeConfigInput | null | undefined> | ResizeConfigInput | null | undefined;
}>;


/**
 * Entries hold a url and no size or config, so an entry can't tell by itself which requested size
 * it belongs to. GetProfileAvatarQuery returns those details.
 */
export type GetProfileAvatarPreviewQuery = { profile: { avatarThumbnails: Array<{ url: string }> | null } | null };

export type CheckUsernameQueryVariables = Exact<{
  username: string;
}>;


export type CheckUsernameQuery = { checkUsername: { exists: boolean, valid: boolean, same: boolean | null } | null };

export type GetMyBaseProfileQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The profile has the fields of BaseProfileWithoutRelationsFragment, so following, blocked,
 * subscribing and reported are not available. Code that needs them has to use GetMyProfileQuery.
 */
export type GetMyBaseProfileQuery = { profile: { id: number, username: string, first_name: string, last_name: string, verified: boolean, is_moderator: boolean, is_public: boolean, description: string | null, thumbnail: { avatar: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null, background: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null, backgroundThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null } | null };
