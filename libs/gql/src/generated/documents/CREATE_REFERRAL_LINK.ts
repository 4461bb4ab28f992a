/*
 * Contains the mutation that turns a required url into a referral link and selects the resulting
 * url.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreateReferralLinkMutation, CreateReferralLinkMutationVariables } from '../types';

/**
 * The alias is data, so in a standard GraphQL response the value lies at data.data.url. The outer
 * key is the response envelope and the inner one is this alias, which is easy to misread when
 * unwrapping results.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createReferralLink"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"url"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"data"},"name":{"kind":"Name","value":"createReferralLink"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"url"},"value":{"kind":"Variable","name":{"kind":"Name","value":"url"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"url"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<CreateReferralLinkMutation, CreateReferralLinkMutationVariables>;
