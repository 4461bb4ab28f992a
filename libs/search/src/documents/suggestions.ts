/*
 * Registers queries that suggest profiles and tags for a search text, both paged by limit and
 * offset and both returning their list under the alias response.
 */
import { graphql } from '../generated';

/**
 * Its text, with line breaks and indentation, is also a key in generated/graphql.ts, so both must
 * change together.
 */
export const GET_PROFILE_SUGGESTIONS = graphql(`
  query getProfileSuggestions($search: String, $limit: Int, $offset: Int) {
    response: getProfiles(search: $search, limit: $limit, offset: $offset) {
      count
      results {
        ...ProfileSuggestion
      }
    }
  }
`);

export const PROFILE_SUGGESTION = graphql(`
  fragment ProfileSuggestion on Profile {
    id
    username
    first_name
    last_name
    verified
    avatarThumbnails(configs: [{ width: 115, height: 115, mode: CROP, crop: CENTER }]) {
      ...BaseThumbnail
    }
  }
`);

export const GET_HASHTAG_SUGGESTIONS = graphql(`
  query getTags($search: String, $limit: Int, $offset: Int) {
    response: getTags(search: $search, limit: $limit, offset: $offset) {
      count
      results {
        name
        counter {
          activities
        }
      }
    }
  }
`);
