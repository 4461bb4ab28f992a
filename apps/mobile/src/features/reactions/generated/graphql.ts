import { createLookup } from '@korvane/gql/src/lookup';
import ACTIVITY_QUERY from './documents/ACTIVITY_QUERY';
import COMMENT_QUERY from './documents/COMMENT_QUERY';

export const graphql = createLookup({
  "\n  query ($code: String!) {\n    entity: getActivity(code: $code) {\n      id\n      ...BaseActivity\n      reactions {\n        reaction_type\n        count\n      }\n    }\n  }\n": ACTIVITY_QUERY,
  "\n  query ($id: Int, $languages: [String]!, $skipTranslated: Boolean = false) {\n    entity: getComment(id: $id) {\n      ...BaseComment\n      reactions {\n        reaction_type\n        count\n      }\n    }\n  }\n": COMMENT_QUERY,
});
