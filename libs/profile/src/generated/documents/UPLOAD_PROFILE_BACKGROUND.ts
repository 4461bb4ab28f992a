/*
 * Builds the parsed mutation that sets a profile's background image from a file that is referred
 * to by id.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { UploadProfileBackgroundMutation, UploadProfileBackgroundMutationVariables } from '../types';

/**
 * The file variable has the type UploadID, so the mutation carries a reference and not the file's
 * contents. The aliased result has no selection set because the field returns a plain value, typed
 * as a nullable string; adding subfields to it would make the document invalid.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"uploadProfileBackground"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"username"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"file"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UploadID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"background"},"name":{"kind":"Name","value":"uploadProfileBackground"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"username"},"value":{"kind":"Variable","name":{"kind":"Name","value":"username"}}},{"kind":"Argument","name":{"kind":"Name","value":"file"},"value":{"kind":"Variable","name":{"kind":"Name","value":"file"}}}]}]}},
  ],
} as unknown as TypedDocumentNode<UploadProfileBackgroundMutation, UploadProfileBackgroundMutationVariables>;
