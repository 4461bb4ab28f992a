/*
 * Describes the query that fetches the web form state for a uuid and a connection type, both
 * required. The answer ties a connection to its dashboard and adds the flow type, integration type
 * and status.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetAdapterWebFormQuery, GetAdapterWebFormQueryVariables } from '../types';

/**
 * Two spellings differ and must be kept apart. The variable is connectionType, but it feeds the
 * argument connection_type. The operation is getAdapterWebForm, but the field, and so the result
 * key, is getAdapterWebform with a lower-case f.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getAdapterWebForm"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"uuid"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"connectionType"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ConnectionType"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getAdapterWebform"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"uuid"},"value":{"kind":"Variable","name":{"kind":"Name","value":"uuid"}}},{"kind":"Argument","name":{"kind":"Name","value":"connection_type"},"value":{"kind":"Variable","name":{"kind":"Name","value":"connectionType"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"connection_id"}},{"kind":"Field","name":{"kind":"Name","value":"dashboard_id"}},{"kind":"Field","name":{"kind":"Name","value":"dashboard_uuid"}},{"kind":"Field","name":{"kind":"Name","value":"flow_type"}},{"kind":"Field","name":{"kind":"Name","value":"integration_type"}},{"kind":"Field","name":{"kind":"Name","value":"status"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetAdapterWebFormQuery, GetAdapterWebFormQueryVariables>;
