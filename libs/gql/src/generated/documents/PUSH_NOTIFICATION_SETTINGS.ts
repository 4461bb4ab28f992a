import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { PushAppNotificationSettingsFragment } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"PushAppNotificationSettings"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"NotificationSettings"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"accepted_following"}},{"kind":"Field","name":{"kind":"Name","value":"comments"}},{"kind":"Field","name":{"kind":"Name","value":"mentions"}},{"kind":"Field","name":{"kind":"Name","value":"reactions"}},{"kind":"Field","name":{"kind":"Name","value":"dividends_ex_date"}},{"kind":"Field","name":{"kind":"Name","value":"dividends_pay_date"}}]}},
  ],
} as unknown as TypedDocumentNode<PushAppNotificationSettingsFragment>;
