/*
 * Maps the source text of the composer's four mutations to their ready syntax trees.
 */
import { createLookup } from '@korvane/gql/src/lookup';
import CREATE_ACTIVITY from './documents/CREATE_ACTIVITY';
import CREATE_ACTIVITY_ATTACHMENT from './documents/CREATE_ACTIVITY_ATTACHMENT';
import DELETE_ACTIVITY_ATTACHMENT from './documents/DELETE_ACTIVITY_ATTACHMENT';
import CREATE_PREVIEW_LINK from './documents/CREATE_PREVIEW_LINK';

/**
 * As object keys, the texts match only if they are identical, down to line breaks and indentation.
 * Changing a mutation therefore means changing its key here, its document and its types together.
 */
export const graphql = createLookup({
  "\n  mutation createActivity($payload: ActivityCreateInput!) {\n    activity: createActivity(payload: $payload) {\n      code\n      activity_type\n    }\n  }\n": CREATE_ACTIVITY,
  "\n  mutation createMediaActivity($payload: ActivityCreateMediaInput!) {\n    createMediaActivity(payload: $payload) {\n      file\n      ...BaseActivityMedia\n    }\n  }\n": CREATE_ACTIVITY_ATTACHMENT,
  "\n  mutation deleteMediaActivity($id: Int) {\n    deleteMediaActivity(id: $id)\n  }\n": DELETE_ACTIVITY_ATTACHMENT,
  "\n  mutation CreatePreview($urls: [String]!) {\n    response: createPreview(urls: $urls) {\n      results {\n        ...PreviewLink\n      }\n    }\n  }\n": CREATE_PREVIEW_LINK,
});
