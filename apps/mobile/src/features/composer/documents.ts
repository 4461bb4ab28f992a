/*
 * Defines the GraphQL mutations that create a post, add and delete its media, and request previews
 * for links.
 */
import { graphql } from './generated';

/**
 * The alias makes the result available as `activity` instead of under the mutation's name.
 */
export const CREATE_ACTIVITY = graphql(`
  mutation createActivity($payload: ActivityCreateInput!) {
    activity: createActivity(payload: $payload) {
      code
      activity_type
    }
  }
`);

export const CREATE_ACTIVITY_ATTACHMENT = graphql(`
  mutation createMediaActivity($payload: ActivityCreateMediaInput!) {
    createMediaActivity(payload: $payload) {
      file
      ...BaseActivityMedia
    }
  }
`);

export const DELETE_ACTIVITY_ATTACHMENT = graphql(`
  mutation deleteMediaActivity($id: Int) {
    deleteMediaActivity(id: $id)
  }
`);

/**
 * Takes several addresses at once, and the previews arrive as a list under `response.results`.
 */
export const CREATE_PREVIEW_LINK = graphql(`
  mutation CreatePreview($urls: [String]!) {
    response: createPreview(urls: $urls) {
      results {
        ...PreviewLink
      }
    }
  }
`);
