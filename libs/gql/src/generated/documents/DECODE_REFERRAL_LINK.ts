/*
 * Holds the mutation that submits a referral url for decoding and selects the url of the result.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { DecodeReferralLinkMutation, DecodeReferralLinkMutationVariables } from '../types';

/**
 * This is sent as a mutation, so clients do not treat it as a cacheable query. The input variable
 * and the selected field share the name url; the decoded one is read at
 * data.decodeReferralLink.url.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"decodeReferralLink"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"url"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"decodeReferralLink"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"url"},"value":{"kind":"Variable","name":{"kind":"Name","value":"url"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"url"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<DecodeReferralLinkMutation, DecodeReferralLinkMutationVariables>;
