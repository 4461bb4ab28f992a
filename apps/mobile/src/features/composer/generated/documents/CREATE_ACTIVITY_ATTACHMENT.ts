/*
 * The createMediaActivity mutation as a ready syntax tree, joined with the fragments it needs for
 * the stored file's media fields.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreateMediaActivityMutation, CreateMediaActivityMutationVariables } from '../types';
import BASE_ACTIVITY_MEDIA from '@korvane/activities/src/generated/documents/BASE_ACTIVITY_MEDIA';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';

/**
 * A fragment that is spread must be defined in the same document, or the server rejects the
 * request. Only the first definition of each import is taken, so a further fragment has to be
 * listed by itself, as BASE_THUMBNAIL is.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createMediaActivity"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ActivityCreateMediaInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createMediaActivity"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"file"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseActivityMedia"}}]}}]}},
    BASE_ACTIVITY_MEDIA.definitions[0],
    BASE_THUMBNAIL.definitions[0],
  ],
} as unknown as TypedDocumentNode<CreateMediaActivityMutation, CreateMediaActivityMutationVariables>;
