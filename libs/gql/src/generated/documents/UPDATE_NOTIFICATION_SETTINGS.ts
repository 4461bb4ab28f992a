import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { UpdateNotificationSettingsMutation, UpdateNotificationSettingsMutationVariables } from '../types';
import PUSH_NOTIFICATION_SETTINGS from './PUSH_NOTIFICATION_SETTINGS';
import IN_APP_NOTIFICATION_SETTINGS from './IN_APP_NOTIFICATION_SETTINGS';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"updateNotificationSettings"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"NotificationSettingsUpdateInput"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"includePush"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}},"defaultValue":{"kind":"BooleanValue","value":false}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updateNotificationSettings"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"PushAppNotificationSettings"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"include"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"if"},"value":{"kind":"Variable","name":{"kind":"Name","value":"includePush"}}}]}]},{"kind":"FragmentSpread","name":{"kind":"Name","value":"InAppNotificationSettings"}}]}}]}},
    PUSH_NOTIFICATION_SETTINGS.definitions[0],
    IN_APP_NOTIFICATION_SETTINGS.definitions[0],
  ],
} as unknown as TypedDocumentNode<UpdateNotificationSettingsMutation, UpdateNotificationSettingsMutationVariables>;
