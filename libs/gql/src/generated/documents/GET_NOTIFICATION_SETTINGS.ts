import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetNotificationSettingsQuery, GetNotificationSettingsQueryVariables } from '../types';
import PUSH_NOTIFICATION_SETTINGS from './PUSH_NOTIFICATION_SETTINGS';
import IN_APP_NOTIFICATION_SETTINGS from './IN_APP_NOTIFICATION_SETTINGS';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getNotificationSettings"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"includePush"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}},"defaultValue":{"kind":"BooleanValue","value":false}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"settings"},"name":{"kind":"Name","value":"getNotificationSettings"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"PushAppNotificationSettings"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"include"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"if"},"value":{"kind":"Variable","name":{"kind":"Name","value":"includePush"}}}]}]},{"kind":"FragmentSpread","name":{"kind":"Name","value":"InAppNotificationSettings"}}]}}]}},
    PUSH_NOTIFICATION_SETTINGS.definitions[0],
    IN_APP_NOTIFICATION_SETTINGS.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetNotificationSettingsQuery, GetNotificationSettingsQueryVariables>;
