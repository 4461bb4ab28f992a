/*
 * Holds the ADCampaign fragment as a ready syntax tree, so no GraphQL text has to be parsed at
 * runtime.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { AdCampaignFragment } from '../types';

/**
 * The cast through `unknown` turns off the compiler's check of this literal, so nothing ties the
 * selected fields to AdCampaignFragment at compile time.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ADCampaign"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ADCampaign"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"campaign_name"}},{"kind":"Field","name":{"kind":"Name","value":"advertiser_name"}},{"kind":"Field","name":{"kind":"Name","value":"target_link"}},{"kind":"Field","name":{"kind":"Name","value":"activity_id"}},{"kind":"Field","name":{"kind":"Name","value":"link_preview"}},{"kind":"Field","name":{"kind":"Name","value":"link_description"}}]}},
  ],
} as unknown as TypedDocumentNode<AdCampaignFragment>;
