import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetOpenbankingBankAccountsQuery, GetOpenbankingBankAccountsQueryVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getOpenbankingBankAccounts"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"accounts"},"name":{"kind":"Name","value":"getOpenbankingBankAccounts"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"account_id"}},{"kind":"Field","name":{"kind":"Name","value":"account_name"}},{"kind":"Field","name":{"kind":"Name","value":"connection_id"}},{"kind":"Field","name":{"kind":"Name","value":"broker_name"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetOpenbankingBankAccountsQuery, GetOpenbankingBankAccountsQueryVariables>;
