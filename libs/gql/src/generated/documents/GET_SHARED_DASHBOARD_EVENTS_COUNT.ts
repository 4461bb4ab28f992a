import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetSharedDashboardEventsCountQuery, GetSharedDashboardEventsCountQueryVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getSharedDashboardEventsCount"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"code"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"eventName"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"count"},"name":{"kind":"Name","value":"getSharedDashboardEventsCount"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"code"},"value":{"kind":"Variable","name":{"kind":"Name","value":"code"}}},{"kind":"Argument","name":{"kind":"Name","value":"event_name"},"value":{"kind":"Variable","name":{"kind":"Name","value":"eventName"}}}]}]}},
  ],
} as unknown as TypedDocumentNode<GetSharedDashboardEventsCountQuery, GetSharedDashboardEventsCountQueryVariables>;
