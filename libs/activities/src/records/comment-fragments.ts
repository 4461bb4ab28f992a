import { graphql } from '../generated';

export const BASE_COMMENT_TRANSLATION_CONTENT = graphql(`
  fragment BaseCommentTranslatedContent on ActivityComment {
    translated(languages: $languages) {
      source_lang
      target_lang
      translated_content
    }
  }
`);

export const BASE_COMMENT = graphql(`
  fragment BaseComment on ActivityComment {
    id
    activity
    created
    message
    deleted
    profile {
      ...BaseProfile
    }
    parent
    count_children
    reported
    lightBlockDisabled @client
    ...BaseCommentTranslatedContent @skip(if: $skipTranslated)
  }
`);

export const FULL_COMMENT = graphql(`
  fragment FullComment on ActivityComment {
    ...BaseComment
    reactions {
      reaction_type
      count
    }
    profile_reactions {
      reaction_type
    }
    tags {
      name
    }
  }
`);
