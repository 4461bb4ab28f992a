/*
 * Builds a small fragment holding a profile's id, username and relations, with no images.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { SimpleProfileWithRelationsFragment } from '../types';
import PROFILE_RELATIONS from './PROFILE_RELATIONS';
import FOLLOWING from './FOLLOWING';

/**
 * Queries spread it as SimpleProfileWithRelations, the name inside the definition, not by the name
 * of the module. Following is listed because ProfileRelations spreads it.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"SimpleProfileWithRelations"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Profile"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"username"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"ProfileRelations"}}]}},
    PROFILE_RELATIONS.definitions[0],
    FOLLOWING.definitions[0],
  ],
} as unknown as TypedDocumentNode<SimpleProfileWithRelationsFragment>;
