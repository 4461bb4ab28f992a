/*
 * Fetches a page of comments, selected by activity, by parent comment or by whether a parent
 * exists, and returns it under the alias comments. Server data consists of the total count and the
 * results, while pointer, nextOffset and newComments are client-side fields kept alongside them.
 * Both comment lists spread FullComment, so an entry has the same fields whichever list it sits
 * in. The operation is followed by FullComment and the fragments beneath it, which also read the
 * languages and skipTranslated variables declared here.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetCommentsQuery, GetCommentsQueryVariables } from '../types';
import FULL_COMMENT from './FULL_COMMENT';
import BASE_COMMENT from './BASE_COMMENT';
import BASE_PROFILE from '@korvane/profile/src/generated/documents/BASE_PROFILE';
import BASE_PROFILE_WITHOUT_RELATIONS from '@korvane/profile/src/generated/documents/BASE_PROFILE_WITHOUT_RELATIONS';
import BASE_PROFILE_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_THUMBNAILS';
import BASE_PROFILE_AVATAR_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_AVATAR_THUMBNAILS';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';
import BASE_PROFILE_BACKGROUND_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_BACKGROUND_THUMBNAILS';
import PROFILE_RELATIONS from '@korvane/profile/src/generated/documents/PROFILE_RELATIONS';
import FOLLOWING from '@korvane/profile/src/generated/documents/FOLLOWING';
import BASE_COMMENT_TRANSLATION_CONTENT from './BASE_COMMENT_TRANSLATION_CONTENT';

/**
 * The filters are all nullable and have no defaults, so an omitted one drops its argument from the
 * call. Sending an activity with parent__isnull true, limit 10 and offset 0 asks for the first ten
 * comments of that activity that have no parent, and no parent argument is sent. Sending parent 42
 * instead asks for replies to comment 42.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getComments"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"limit"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"offset"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"activity"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"parent"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"parent__isnull"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"languages"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"skipTranslated"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}},"defaultValue":{"kind":"BooleanValue","value":false}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"comments"},"name":{"kind":"Name","value":"getComments"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"limit"},"value":{"kind":"Variable","name":{"kind":"Name","value":"limit"}}},{"kind":"Argument","name":{"kind":"Name","value":"offset"},"value":{"kind":"Variable","name":{"kind":"Name","value":"offset"}}},{"kind":"Argument","name":{"kind":"Name","value":"activity"},"value":{"kind":"Variable","name":{"kind":"Name","value":"activity"}}},{"kind":"Argument","name":{"kind":"Name","value":"parent"},"value":{"kind":"Variable","name":{"kind":"Name","value":"parent"}}},{"kind":"Argument","name":{"kind":"Name","value":"parent__isnull"},"value":{"kind":"Variable","name":{"kind":"Name","value":"parent__isnull"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"count"}},{"kind":"Field","name":{"kind":"Name","value":"pointer"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"client"}}]},{"kind":"Field","name":{"kind":"Name","value":"nextOffset"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"client"}}]},{"kind":"Field","name":{"kind":"Name","value":"results"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"FullComment"}}]}},{"kind":"Field","name":{"kind":"Name","value":"newComments"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"client"}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"FullComment"}}]}}]}}]}},
    FULL_COMMENT.definitions[0],
    BASE_COMMENT.definitions[0],
    BASE_PROFILE.definitions[0],
    BASE_PROFILE_WITHOUT_RELATIONS.definitions[0],
    BASE_PROFILE_THUMBNAILS.definitions[0],
    BASE_PROFILE_AVATAR_THUMBNAILS.definitions[0],
    BASE_THUMBNAIL.definitions[0],
    BASE_PROFILE_BACKGROUND_THUMBNAILS.definitions[0],
    PROFILE_RELATIONS.definitions[0],
    FOLLOWING.definitions[0],
    BASE_COMMENT_TRANSLATION_CONTENT.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetCommentsQuery, GetCommentsQueryVariables>;
