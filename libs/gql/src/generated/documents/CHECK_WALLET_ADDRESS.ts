/*
 * Query that passes a wallet address to the API and gets back the wallet type found for it.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CheckWalletAddressQuery, CheckWalletAddressQueryVariables } from '../types';

/**
 * The alias puts the result under `address`, but that object holds `wallet_type`, not the address
 * sent. A caller that needs both has to keep its own input, for instance when several checks
 * overlap.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"checkWalletAddress"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"walletAddress"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"address"},"name":{"kind":"Name","value":"checkWalletAddress"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"walletAddress"},"value":{"kind":"Variable","name":{"kind":"Name","value":"walletAddress"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"wallet_type"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<CheckWalletAddressQuery, CheckWalletAddressQueryVariables>;
