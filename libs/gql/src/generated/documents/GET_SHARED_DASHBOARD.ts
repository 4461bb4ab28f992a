import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetSharedDashboardQuery, GetSharedDashboardQueryVariables } from '../types';
import FULL_DASHBOARD from './FULL_DASHBOARD';
import BASE_DASHBOARD from './BASE_DASHBOARD';
import POSITION from './POSITION';
import BASE_POSITION from './BASE_POSITION';
import INSTRUMENT_WITH_EOD from './INSTRUMENT_WITH_EOD';
import BASE_INSTRUMENT from './BASE_INSTRUMENT';
import INSTRUMENT_VALUES from './INSTRUMENT_VALUES';
import DASHBOARD_PROFILE from './DASHBOARD_PROFILE';
import INTRADAY_PERFORMANCE from './INTRADAY_PERFORMANCE';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getSharedDashboard"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"code"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"lang"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"currency"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"dashboard"},"name":{"kind":"Name","value":"getDashboard"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"uuid"},"value":{"kind":"Variable","name":{"kind":"Name","value":"code"}}},{"kind":"Argument","name":{"kind":"Name","value":"currency"},"value":{"kind":"Variable","name":{"kind":"Name","value":"currency"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"FullDashboard"}},{"kind":"Field","name":{"kind":"Name","value":"profile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ProfileDashboard"}}]}}]}},{"kind":"Field","alias":{"kind":"Name","value":"intraday"},"name":{"kind":"Name","value":"getDashboardIntradayPerformance"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"uuid"},"value":{"kind":"Variable","name":{"kind":"Name","value":"code"}}},{"kind":"Argument","name":{"kind":"Name","value":"currency"},"value":{"kind":"Variable","name":{"kind":"Name","value":"currency"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"IntradayPerformance"}}]}}]}},
    FULL_DASHBOARD.definitions[0],
    BASE_DASHBOARD.definitions[0],
    POSITION.definitions[0],
    BASE_POSITION.definitions[0],
    INSTRUMENT_WITH_EOD.definitions[0],
    BASE_INSTRUMENT.definitions[0],
    INSTRUMENT_VALUES.definitions[0],
    DASHBOARD_PROFILE.definitions[0],
    INTRADAY_PERFORMANCE.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetSharedDashboardQuery, GetSharedDashboardQueryVariables>;
