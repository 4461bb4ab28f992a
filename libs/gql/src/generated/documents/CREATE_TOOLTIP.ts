/*
 * Defines the mutation that creates a tooltip and returns it through the shared Tooltip fragment.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreateTooltipMutation, CreateTooltipMutationVariables } from '../types';
import TOOLTIP from './TOOLTIP';

/**
 * The fragment definition is appended after the operation because a spread resolves by name within
 * the same document. Without that entry the Tooltip spread would be undefined and validation would
 * fail. The result key is createTooltip.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createTooltip"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"TooltipCreateInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createTooltip"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"Tooltip"}}]}}]}},
    TOOLTIP.definitions[0],
  ],
} as unknown as TypedDocumentNode<CreateTooltipMutation, CreateTooltipMutationVariables>;
