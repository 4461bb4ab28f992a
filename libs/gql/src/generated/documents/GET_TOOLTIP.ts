import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetTooltipQuery, GetTooltipQueryVariables } from '../types';
import TOOLTIP from './TOOLTIP';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getTooltip"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"name"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getTooltip"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"name"},"value":{"kind":"Variable","name":{"kind":"Name","value":"name"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"Tooltip"}}]}}]}},
    TOOLTIP.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetTooltipQuery, GetTooltipQueryVariables>;
