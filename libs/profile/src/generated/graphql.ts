/*
 * Maps the exact source text of each profile operation and fragment to its parsed document, and
 * passes that table to createLookup. The text serves as the key, while the documents carry the
 * matching definitions along with the fragments they spread. Since the documents are static
 * imports, loading this module loads all of them. Several operations share a name, so the full
 * text, not the name, tells entries apart.
 */
import { createLookup } from '@korvane/gql/src/lookup';
import UPDATE_PROFILE from './documents/UPDATE_PROFILE';
import MODERATE_PROFILE from './documents/MODERATE_PROFILE';
import UPDATE_PROFILE_DESCRIPTION from './documents/UPDATE_PROFILE_DESCRIPTION';
import UPLOAD_PROFILE_AVATAR from './documents/UPLOAD_PROFILE_AVATAR';
import UPLOAD_PROFILE_BACKGROUND from './documents/UPLOAD_PROFILE_BACKGROUND';
import DELETE_PROFILE_AVATAR from './documents/DELETE_PROFILE_AVATAR';
import DELETE_PROFILE_BACKGROUND from './documents/DELETE_PROFILE_BACKGROUND';
import SUSPEND_PROFILE from './documents/SUSPEND_PROFILE';
import BASE_PROFILE_WITHOUT_RELATIONS from './documents/BASE_PROFILE_WITHOUT_RELATIONS';
import FOLLOWING from './documents/FOLLOWING';
import PROFILE_RELATIONS from './documents/PROFILE_RELATIONS';
import BASE_PROFILE from './documents/BASE_PROFILE';
import SAMPLE_PROFILE_WITH_RELATIONS from './documents/SAMPLE_PROFILE_WITH_RELATIONS';
import FULL_PROFILE from './documents/FULL_PROFILE';
import GET_PROFILES from './documents/GET_PROFILES';
import GET_MUTUAL_PROFILES from './documents/GET_MUTUAL_PROFILES';
import GET_FOLLOW_SUGGESTION from './documents/GET_FOLLOW_SUGGESTION';
import GET_BLOCKED_USERS from './documents/GET_BLOCKED_USERS';
import GET_BLOCKED_PROFILES from './documents/GET_BLOCKED_PROFILES';
import GET_BLOCKED_USERS_NUMBER from './documents/GET_BLOCKED_USERS_NUMBER';
import GET_MY_PROFILE from './documents/GET_MY_PROFILE';
import GET_MY_USERNAME from './documents/GET_MY_USERNAME';
import GET_PROFILE_DETAILS from './documents/GET_PROFILE_DETAILS';
import GET_PROFILE_DETAILS_ADDITIONAL_METRICS from './documents/GET_PROFILE_DETAILS_ADDITIONAL_METRICS';
import GET_ABONNEMENT from './documents/GET_ABONNEMENT';
import GET_PROFILE_AVATAR from './documents/GET_PROFILE_AVATAR';
import GET_PROFILE_BACKGROUND from './documents/GET_PROFILE_BACKGROUND';
import GET_PROFILE_AVATAR_PREVIEW from './documents/GET_PROFILE_AVATAR_PREVIEW';
import CHECK_USERNAME from './documents/CHECK_USERNAME';
import GET_MY_BASE_PROFILE from './documents/GET_MY_BASE_PROFILE';

export const graphql = createLookup({
  "\n  mutation updateProfile(\n    $username: String!\n    $profile: ProfileUpdateInput!\n    $user: UserUpdateInput = {}\n    $withUser: Boolean = false\n  ) {\n    user: updateUser(payload: $user) @include(if: $withUser) {\n      first_name\n      last_name\n    }\n    profile: updateProfile(username: $username, payload: $profile) {\n      ...BaseProfileWithoutRelations\n    }\n  }\n": UPDATE_PROFILE,
  "\n  mutation moderateProfile($username: String!, $profile: ProfileUpdateInput!) {\n    profile: updateProfile(username: $username, payload: $profile) {\n      description\n      id\n    }\n  }\n": MODERATE_PROFILE,
  "\n  mutation deleteProfileDescription($username: String!, $profile: ProfileUpdateInput!) {\n    profile: updateProfile(username: $username, payload: $profile) {\n      id\n      description\n    }\n  }\n": UPDATE_PROFILE_DESCRIPTION,
  "\n  mutation uploadProfileAvatar($username: String!, $file: UploadID!) {\n    avatar: uploadProfileAvatar(username: $username, file: $file)\n  }\n": UPLOAD_PROFILE_AVATAR,
  "\n  mutation uploadProfileBackground($username: String!, $file: UploadID!) {\n    background: uploadProfileBackground(username: $username, file: $file)\n  }\n": UPLOAD_PROFILE_BACKGROUND,
  "\n  mutation deleteProfileAvatar($username: String!) {\n    avatar: deleteProfileAvatar(username: $username)\n  }\n": DELETE_PROFILE_AVATAR,
  "\n  mutation deleteProfileBackground($username: String!) {\n    background: deleteProfileBackground(username: $username)\n  }\n": DELETE_PROFILE_BACKGROUND,
  "\n  mutation suspendedProfile($user_id: Int!) {\n    suspendProfile(user_id: $user_id) {\n      email\n    }\n  }\n": SUSPEND_PROFILE,
  "\n  fragment BaseProfileWithoutRelations on Profile {\n    id\n    username\n    first_name\n    last_name\n    verified\n    is_moderator\n    is_public\n    description\n    ...BaseProfileThumbnails\n  }\n": BASE_PROFILE_WITHOUT_RELATIONS,
  "\n  fragment Following on ProfileFollowing {\n    status\n    send_notification\n    subscription_id\n  }\n": FOLLOWING,
  "\n  fragment ProfileRelations on Profile {\n    following {\n      ...Following\n    }\n    blocked {\n      id\n      created\n      is_hard\n    }\n    subscribing {\n      id\n      status\n    }\n    reported\n  }\n": PROFILE_RELATIONS,
  "\n  fragment BaseProfile on Profile {\n    ...BaseProfileWithoutRelations\n    ...ProfileRelations\n  }\n": BASE_PROFILE,
  "\n  fragment SimpleProfileWithRelations on Profile {\n    id\n    username\n    ...ProfileRelations\n  }\n": SAMPLE_PROFILE_WITH_RELATIONS,
  "\n  fragment FullProfile on Profile {\n    ...BaseProfile\n    followees_count\n    followers_count\n    description\n    country {\n      code\n      name\n    }\n    linkedin\n    twitter\n    instagram\n    website\n    is_public\n    user_id\n  }\n": FULL_PROFILE,
  "\n  query getProfiles(\n    $limit: Int\n    $offset: Int\n    $followed_by: Int\n    $follows: Int\n    $isin: String\n    $username: String\n    $search: String\n    $username__iexact: String\n    $verified: Boolean\n    $is_public: Boolean\n    $languages: [String]\n  ) {\n    profiles: getProfiles(\n      limit: $limit\n      offset: $offset\n      followed_by: $followed_by\n      follows: $follows\n      isin: $isin\n      username: $username\n      search: $search\n      username__iexact: $username__iexact\n      verified: $verified\n      is_public: $is_public\n      languages: $languages\n    ) {\n      count\n      results {\n        ...BaseProfile\n      }\n    }\n  }\n": GET_PROFILES,
  "\n  query getMutualProfiles($username: String!, $search: String, $limit: Int, $offset: Int) {\n    profiles: mutualProfiles(\n      username: $username\n      search: $search\n      limit: $limit\n      offset: $offset\n    ) {\n      count\n      results {\n        ...BaseProfile\n      }\n    }\n  }\n": GET_MUTUAL_PROFILES,
  "\n  query getFollowSuggestions($limit: Int, $offset: Int) {\n    suggestions: getFollowSuggestions(limit: $limit, offset: $offset) {\n      count\n      results {\n        ...BaseProfile\n        description\n      }\n    }\n  }\n": GET_FOLLOW_SUGGESTION,
  "\n  query getBlockedProfiles($limit: Int, $search: String!, $offset: Int) {\n    response: getBlockedProfiles(limit: $limit, search: $search, offset: $offset) {\n      count\n      results {\n        profile {\n          username\n          first_name\n          last_name\n          id\n          blocked {\n            ...BaseBlockedProfileNested\n          }\n          is_public\n          ...BaseProfileAvatarThumbnails\n        }\n      }\n    }\n  }\n": GET_BLOCKED_USERS,
  "\n  query getBlockedProfiles($limit: Int, $search: String!, $offset: Int) {\n    profiles: getBlockedProfiles(limit: $limit, search: $search, offset: $offset) {\n      count\n      results {\n        profile {\n          username\n          first_name\n          last_name\n          id\n          blocked {\n            ...BaseBlockedProfileNested\n          }\n          is_public\n          ...BaseProfileAvatarThumbnails\n        }\n      }\n    }\n  }\n": GET_BLOCKED_PROFILES,
  "\n  query getBlockedProfiles {\n    response: getBlockedProfiles {\n      count\n    }\n  }\n": GET_BLOCKED_USERS_NUMBER,
  "\n  query getMyProfile {\n    profile: getMyProfile {\n      ...FullProfile\n    }\n  }\n": GET_MY_PROFILE,
  "\n  query getMyProfile {\n    profile: getMyProfile {\n      username\n    }\n  }\n": GET_MY_USERNAME,
  "\n  query getProfileDetails($username: String!) {\n    profile: getProfile(username: $username) {\n      ...BaseProfile\n      twitter\n      website\n      linkedin\n      instagram\n      description\n      followees_count\n      followers_count\n      country {\n        code\n        name\n      }\n      user_id\n    }\n  }\n": GET_PROFILE_DETAILS,
  "\n  query getProfileDetailsAdditionalMetrics($username: String!) {\n    profile: getProfile(username: $username) {\n      watchlist {\n        isin\n        is_default\n      }\n      aggregatedDashboard {\n        is_sample\n        positions {\n          isin\n          units\n        }\n      }\n    }\n    activities: getActivities(profile: $username, limit: 0, offset: 0) {\n      count\n    }\n  }\n": GET_PROFILE_DETAILS_ADDITIONAL_METRICS,
  "\n  query getAbonnement($username: String!) {\n    profile: getProfile(username: $username) {\n      followees_count\n      followers_count\n    }\n  }\n": GET_ABONNEMENT,
  "\n  query getProfileAvatar($username: String!) {\n    profile: getProfile(username: $username) {\n      id\n      ...BaseProfileAvatarThumbnails\n    }\n  }\n": GET_PROFILE_AVATAR,
  "\n  query getProfileBackground($username: String!) {\n    profile: getProfile(username: $username) {\n      id\n      ...BaseProfileBackgroundThumbnails\n    }\n  }\n": GET_PROFILE_BACKGROUND,
  "\n  query getProfileAvatar($username: String!, $configs: [ResizeConfigInput]) {\n    profile: getProfile(username: $username) {\n      avatarThumbnails(configs: $configs) {\n        url\n      }\n    }\n  }\n": GET_PROFILE_AVATAR_PREVIEW,
  "\n  query checkUsername($username: String!) {\n    checkUsername(username: $username) {\n      exists\n      valid\n      same @client\n    }\n  }\n": CHECK_USERNAME,
  "\n  query getMyProfile {\n    profile: getMyProfile {\n      ...BaseProfileWithoutRelations\n    }\n  }\n": GET_MY_BASE_PROFILE,
});
