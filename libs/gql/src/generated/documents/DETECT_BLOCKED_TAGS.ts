/*
 * Defines the query that submits a list of tags and returns the blocked ones in the shape of the
 * BlockedTag fragment.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { DetectBlockedTagsQuery, DetectBlockedTagsQueryVariables } from '../types';
import BLOCKED_TAG from './BLOCKED_TAG';

/**
 * The variable type is a non-null list of nullable strings: an empty list or a null element passes
 * validation, but a null list does not. The matches sit one level down, at data.blocked.results,
 * because the alias covers the wrapper object.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"detectBlockedTags"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"tags"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"blocked"},"name":{"kind":"Name","value":"detectBlockedTags"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"tags"},"value":{"kind":"Variable","name":{"kind":"Name","value":"tags"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"results"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BlockedTag"}}]}}]}}]}},
    BLOCKED_TAG.definitions[0],
  ],
} as unknown as TypedDocumentNode<DetectBlockedTagsQuery, DetectBlockedTagsQueryVariables>;
