/*
 * Asks the server for the index of one comment, identified by a required integer id, with an
 * optional flat switch that is forwarded unchanged.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetCommentIndexQuery, GetCommentIndexQueryVariables } from '../types';

/**
 * The alias puts the value under index, and there is no sub-selection, so it is a plain value and
 * not an object. flat has no default: when omitted, the argument is not sent and the server
 * decides.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getCommentIndex"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"flat"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"index"},"name":{"kind":"Name","value":"getCommentIndex"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}},{"kind":"Argument","name":{"kind":"Name","value":"flat"},"value":{"kind":"Variable","name":{"kind":"Name","value":"flat"}}}]}]}},
  ],
} as unknown as TypedDocumentNode<GetCommentIndexQuery, GetCommentIndexQueryVariables>;
