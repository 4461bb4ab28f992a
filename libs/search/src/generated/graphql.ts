import { createLookup } from '@korvane/gql/src/lookup';
import INSTRUMENT_SEARCH from './documents/INSTRUMENT_SEARCH';
import SEARCH_INSTRUMENTS from './documents/SEARCH_INSTRUMENTS';
import PROFILE_SEARCH from './documents/PROFILE_SEARCH';
import SEARCH_PROFILES from './documents/SEARCH_PROFILES';
import ACTIVITY_SEARCH from './documents/ACTIVITY_SEARCH';
import SEARCH_ACTIVITIES from './documents/SEARCH_ACTIVITIES';
import GLOBAL_SEARCH from './documents/GLOBAL_SEARCH';
import GLOBAL_SEARCH_ACTIVITIES from './documents/GLOBAL_SEARCH_ACTIVITIES';
import GET_PROFILE_SUGGESTIONS from './documents/GET_PROFILE_SUGGESTIONS';
import PROFILE_SUGGESTION from './documents/PROFILE_SUGGESTION';
import GET_HASHTAG_SUGGESTIONS from './documents/GET_HASHTAG_SUGGESTIONS';

/**
 * Keys are the complete source text, including the leading line break and the indentation, so a
 * template that differs by a single space is a different key. A changed query therefore needs a
 * changed key here and a changed tree in its document. Fragments have keys of their own beside the
 * queries that spread them. Both activity queries declare skipTranslated without using it in their
 * bodies; GraphQL rejects unused variables, so the spread Activity fragment must depend on it.
 * languages defaults to an empty list in both, so callers may leave it out.
 */
export const graphql = createLookup({
  "\n  fragment InstrumentSearch on InstrumentSearch {\n    symbol\n    ticker\n    category\n    short_name\n    logo\n    logo_dark\n  }\n": INSTRUMENT_SEARCH,
  "\n  query searchInstruments(\n    $category: InstrumentCategoryEnum\n    $categories: [InstrumentCategoryEnum]\n    $limit: Int\n    $text: String!\n    $offset: Int\n  ) {\n    response: searchInstruments(\n      category: $category\n      categories: $categories\n      text: $text\n      limit: $limit\n      offset: $offset\n    ) {\n      count\n      results {\n        ...InstrumentSearch\n      }\n    }\n  }\n": SEARCH_INSTRUMENTS,
  "\n  fragment ProfileSearch on Profile {\n    id\n    username\n    first_name\n    last_name\n    verified\n    is_public\n    is_moderator\n    following {\n      ...Following\n    }\n    blocked {\n      ...BaseBlockedProfileNested\n    }\n    ...BaseProfileAvatarThumbnails\n  }\n": PROFILE_SEARCH,
  "\n  query getProfiles($limit: Int, $text: String!, $offset: Int) {\n    response: getProfiles(limit: $limit, search: $text, offset: $offset) {\n      count\n      results {\n        ...ProfileSearch\n      }\n    }\n  }\n": SEARCH_PROFILES,
  "\n  fragment ActivitySearch on Activity {\n    id\n    code\n    activity_type\n    data\n    description\n    description_delta\n    deltaRenderTree @client\n    created\n    source\n    access_type\n    bookmarked\n    count_comments\n    securities {\n      ...BaseActivitySecurity\n    }\n    profile {\n      ...BaseProfileWithoutRelations\n    }\n    reactions {\n      reaction_type\n      count\n    }\n    profile_reactions {\n      id\n      reaction_type\n    }\n  }\n": ACTIVITY_SEARCH,
  "\n  query getActivities(\n    $limit: Int\n    $text: String!\n    $offset: Int\n    $languages: [String]! = []\n    $skipTranslated: Boolean = true\n  ) {\n    response: getActivities(\n      search: $text\n      limit: $limit\n      offset: $offset\n      languages: $languages\n    ) {\n      count\n      results {\n        ...Activity\n      }\n    }\n  }\n": SEARCH_ACTIVITIES,
  "\n  query globalSearch(\n    $text: String!\n    $limit: Int\n    $categories: [InstrumentCategoryEnum]\n    $includeProfiles: Boolean!\n    $includeInstruments: Boolean!\n  ) {\n    getProfiles(limit: $limit, search: $text) @include(if: $includeProfiles) {\n      results {\n        ...ProfileSearch\n      }\n    }\n    searchInstruments(text: $text, limit: $limit, categories: $categories)\n      @include(if: $includeInstruments) {\n      results {\n        ...InstrumentSearch\n      }\n    }\n  }\n": GLOBAL_SEARCH,
  "\n  query globalSearchActivities(\n    $text: String!\n    $limit: Int\n    $languages: [String]! = []\n    $skipTranslated: Boolean = true\n  ) {\n    getActivities(limit: $limit, search: $text, languages: $languages) {\n      results {\n        ...Activity\n      }\n    }\n  }\n": GLOBAL_SEARCH_ACTIVITIES,
  "\n  query getProfileSuggestions($search: String, $limit: Int, $offset: Int) {\n    response: getProfiles(search: $search, limit: $limit, offset: $offset) {\n      count\n      results {\n        ...ProfileSuggestion\n      }\n    }\n  }\n": GET_PROFILE_SUGGESTIONS,
  "\n  fragment ProfileSuggestion on Profile {\n    id\n    username\n    first_name\n    last_name\n    verified\n    avatarThumbnails(configs: [{ width: 115, height: 115, mode: CROP, crop: CENTER }]) {\n      ...BaseThumbnail\n    }\n  }\n": PROFILE_SUGGESTION,
  "\n  query getTags($search: String, $limit: Int, $offset: Int) {\n    response: getTags(search: $search, limit: $limit, offset: $offset) {\n      count\n      results {\n        name\n        counter {\n          activities\n        }\n      }\n    }\n  }\n": GET_HASHTAG_SUGGESTIONS,
});
