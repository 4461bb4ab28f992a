/*
 * Hashtag documents: a reusable tag selection with its counters, and two queries that ask the API
 * whether one name or a list of names is blocked.
 */
import { graphql } from '../generated';

export const TAG_COUNTER = graphql(`
  fragment TagCounter on TagCounter {
    activities
    profiles
    total
  }
`);

export const TAG = graphql(`
  fragment Tag on Tag {
    name
    counter {
      ...TagCounter
    }
  }
`);

export const BLOCKED_TAG = graphql(`
  fragment BlockedTag on BlockedTag {
    name
  }
`);

export const IS_TAG_BLOCKED = graphql(`
  query isTagBlocked($name: String!) {
    blocked: isTagBlocked(name: $name)
  }
`);

/**
 * `[String]!` requires the list but allows null elements in it.
 */
export const DETECT_BLOCKED_TAGS = graphql(`
  query detectBlockedTags($tags: [String]!) {
    blocked: detectBlockedTags(tags: $tags) {
      results {
        ...BlockedTag
      }
    }
  }
`);
