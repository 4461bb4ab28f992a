/*
 * The CreatePreview mutation as a ready syntax tree, with which the composer requests previews for
 * a list of links.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreatePreviewMutation, CreatePreviewMutationVariables } from '../types';
import PREVIEW_LINK from '@korvane/activities/src/generated/documents/PREVIEW_LINK';

/**
 * The alias response is what createPreviews reads, as data.response.results. The list of urls is
 * required, but its items may be null. The PreviewLink fragment is appended because the operation
 * spreads it and can't be sent without its definition.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreatePreview"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"urls"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"response"},"name":{"kind":"Name","value":"createPreview"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"urls"},"value":{"kind":"Variable","name":{"kind":"Name","value":"urls"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"results"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"PreviewLink"}}]}}]}}]}},
    PREVIEW_LINK.definitions[0],
  ],
} as unknown as TypedDocumentNode<CreatePreviewMutation, CreatePreviewMutationVariables>;
