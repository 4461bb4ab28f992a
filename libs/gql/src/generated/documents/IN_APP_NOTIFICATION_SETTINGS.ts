import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { InAppNotificationSettingsFragment } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"InAppNotificationSettings"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"NotificationSettings"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"in_app_instruments"}}]}},
  ],
} as unknown as TypedDocumentNode<InAppNotificationSettingsFragment>;
