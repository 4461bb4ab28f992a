import { graphql } from '../generated';

/**
 * Also spread in the notification fragment, so a new field here makes that query larger too.
 */
export const BASE_ACTIVITY_SECURITY = graphql(`
  fragment BaseActivitySecurity on ActivitySecurity {
    isin
    instrument {
      ...BaseInstrument
    }
  }
`);

// The sizes must be the same as in `MEDIA_CONFIG`.
export const BASE_ACTIVITY_MEDIA = graphql(`
  fragment BaseActivityMedia on ActivityMedia {
    id
    thumbnail @client
    thumbnails(
      configs: [
        { width: 1280, height: 960, _note: "feed" }
        { width: 2048, height: 1536, _note: "detail" }
      ]
    ) {
      ...BaseThumbnail
    }
  }
`);

/**
 * A preview is either an error or a success, and only `url` is selected for both. Code must tell
 * the two types apart before it reads a title or an image.
 */
export const PREVIEW_LINK = graphql(`
  fragment PreviewLink on PreviewLink {
    ... on PreviewLinkError {
      url
      error
      error_code
    }
    ... on PreviewLinkSuccess {
      url
      title
      site_name
      description
      media_type
      content_type
      domain
      original_url
      videos {
        url
        secure_url
        type
        width
        height
      }
      images(config: { width: 1280, height: 960, _note: "feed" }) {
        url
        width
        height
      }
      favicons(config: { width: 144, height: 144, _note: "feed" }) {
        url
        width
        height
      }
    }
  }
`);

/**
 * Reached through `BASE_ACTIVITY`, so a repost also carries the transaction of the original post.
 */
export const ACTIVITY_TRANSACTION = graphql(`
  fragment ActivityTransaction on ActivityTransaction {
    isin
    instrument {
      ...BaseInstrument
    }
    id
    price
    price_currency
    transaction_type
    timestamp
    source
    security_name
    units
    covered_amount
    prevent_show_amount
    gains {
      relative
      created
      sold
    }
  }
`);

/**
 * The content of a post, without comments and reactions. Reposts show the same fields of the
 * original post.
 */
export const BASE_ACTIVITY = graphql(`
  fragment BaseActivity on Activity {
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
    pinned
    bookmarked
    untrended
    reported
    count_views
    is_time_sensitive
    profile {
      ...BaseProfile
    }
    securities {
      ...BaseActivitySecurity
    }
    media {
      ...BaseActivityMedia
    }
    profile_vote
    votes {
      isin
      count
    }
    language
    preview_links {
      results {
        ...PreviewLink
      }
    }
    transaction {
      ...ActivityTransaction
    }
    isAuthor @client
  }
`);

/**
 * Uses no variables, so an operation can spread it without declaring `$languages`.
 */
export const BASE_ACTIVITY_TRANSLATION_CONTENT = graphql(`
  fragment BaseActivityTranslatedContent on ActivityTranslatedContent {
    source_lang
    target_lang
    translated_content
    translatedDeltaRenderTree @client
  }
`);

export const ACTIVITY_TRANSLATION_CONTENT = graphql(`
  fragment ActivityTranslatedContent on Activity {
    translated(languages: $languages) {
      ...BaseActivityTranslatedContent
    }
  }
`);

/** All fields that lists and the screen of a post show. */
export const ACTIVITY = graphql(`
  fragment Activity on Activity {
    ...BaseActivity
    ...ActivityTranslatedContent @skip(if: $skipTranslated)
    count_comments
    count_top_comments
    last_comments {
      ...FullComment
    }
    reactions {
      reaction_type
      count
    }
    profile_reactions {
      reaction_type
    }
    reposted: attached {
      ...BaseActivity
      ...ActivityTranslatedContent @skip(if: $skipTranslated)
    }
    tags {
      name
    }
  }
`);

/**
 * A smaller selection without media, counts or reactions. `securities` has an argument here that
 * `BASE_ACTIVITY` doesn't pass, and GraphQL rejects one field with different arguments in the same
 * selection. The two fragments therefore can't be spread on the same post unless one of the fields
 * gets an alias.
 */
export const INSTRUMENT_NOTIFICATIONS_ACTIVITY = graphql(`
  fragment BaseActivityNotification on Activity {
    id
    code
    data
    created
    description_delta
    profile {
      ...BaseProfile
    }
    securities(allTypes: true) {
      ...BaseActivitySecurity
    }
  }
`);
