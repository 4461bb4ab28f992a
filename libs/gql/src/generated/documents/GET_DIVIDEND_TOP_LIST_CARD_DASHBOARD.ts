import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetDividendTopListCardDashboardQuery, GetDividendTopListCardDashboardQueryVariables } from '../types';
import DIVIDEND_TOP_LIST_CARD_DASHBOARD from './DIVIDEND_TOP_LIST_CARD_DASHBOARD';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getDividendTopListCardDashboard"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"code"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"currency"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"dashboard"},"name":{"kind":"Name","value":"getDashboard"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"uuid"},"value":{"kind":"Variable","name":{"kind":"Name","value":"code"}}},{"kind":"Argument","name":{"kind":"Name","value":"currency"},"value":{"kind":"Variable","name":{"kind":"Name","value":"currency"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"DividendTopListCardDashboard"}}]}}]}},
    DIVIDEND_TOP_LIST_CARD_DASHBOARD.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetDividendTopListCardDashboardQuery, GetDividendTopListCardDashboardQueryVariables>;
