import { graphql } from '../generated';

export const INSTRUMENT_SEARCH = graphql(`
  fragment InstrumentSearch on InstrumentSearch {
    symbol
    ticker
    category
    short_name
    logo
    logo_dark
  }
`);

/**
 * If this runs through `useQuery`, declaring `$offset` marks it as a query with pages. A list that
 * has entries is then not refetched by itself after a failure, which would cut it to the first
 * page.
 */
export const SEARCH_INSTRUMENTS = graphql(`
  query searchInstruments(
    $category: InstrumentCategoryEnum
    $categories: [InstrumentCategoryEnum]
    $limit: Int
    $text: String!
    $offset: Int
  ) {
    response: searchInstruments(
      category: $category
      categories: $categories
      text: $text
      limit: $limit
      offset: $offset
    ) {
      count
      results {
        ...InstrumentSearch
      }
    }
  }
`);

export const PROFILE_SEARCH = graphql(`
  fragment ProfileSearch on Profile {
    id
    username
    first_name
    last_name
    verified
    is_public
    is_moderator
    following {
      ...Following
    }
    blocked {
      ...BaseBlockedProfileNested
    }
    ...BaseProfileAvatarThumbnails
  }
`);

export const SEARCH_PROFILES = graphql(`
  query getProfiles($limit: Int, $text: String!, $offset: Int) {
    response: getProfiles(limit: $limit, search: $text, offset: $offset) {
      count
      results {
        ...ProfileSearch
      }
    }
  }
`);

export const ACTIVITY_SEARCH = graphql(`
  fragment ActivitySearch on Activity {
    id
    code
    activity_type
    data
    description
    description_delta
    deltaRenderTree @client
    created
    source
    access_type
    bookmarked
    count_comments
    securities {
      ...BaseActivitySecurity
    }
    profile {
      ...BaseProfileWithoutRelations
    }
    reactions {
      reaction_type
      count
    }
    profile_reactions {
      id
      reaction_type
    }
  }
`);

/**
 * `$languages` may be left out but not passed as null, because its type is non-null with a
 * default. `$skipTranslated` isn't an argument of `getActivities`, so check the spread fragment
 * before removing it.
 */
export const SEARCH_ACTIVITIES = graphql(`
  query getActivities(
    $limit: Int
    $text: String!
    $offset: Int
    $languages: [String]! = []
    $skipTranslated: Boolean = true
  ) {
    response: getActivities(
      search: $text
      limit: $limit
      offset: $offset
      languages: $languages
    ) {
      count
      results {
        ...Activity
      }
    }
  }
`);

/** Loads the first instruments and profiles in one request. */
export const GLOBAL_SEARCH = graphql(`
  query globalSearch(
    $text: String!
    $limit: Int
    $categories: [InstrumentCategoryEnum]
    $includeProfiles: Boolean!
    $includeInstruments: Boolean!
  ) {
    getProfiles(limit: $limit, search: $text) @include(if: $includeProfiles) {
      results {
        ...ProfileSearch
      }
    }
    searchInstruments(text: $text, limit: $limit, categories: $categories)
      @include(if: $includeInstruments) {
      results {
        ...InstrumentSearch
      }
    }
  }
`);

/**
 * Loads the first posts. They have a query of their own, because the server needs more time for
 * them.
 */
export const GLOBAL_SEARCH_ACTIVITIES = graphql(`
  query globalSearchActivities(
    $text: String!
    $limit: Int
    $languages: [String]! = []
    $skipTranslated: Boolean = true
  ) {
    getActivities(limit: $limit, search: $text, languages: $languages) {
      results {
        ...Activity
      }
    }
  }
`);
