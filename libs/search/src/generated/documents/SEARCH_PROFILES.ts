/*
 * Holds the parsed getProfiles query, which loads one page of profile results together with a
 * count. The page is chosen with limit and offset: limit 20 and offset 40 ask for the third page
 * of 20. The operation stands first and the fragments for ProfileSearch follow it.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetProfilesQuery, GetProfilesQueryVariables } from '../types';
import PROFILE_SEARCH from './PROFILE_SEARCH';
import FOLLOWING from '@korvane/profile/src/generated/documents/FOLLOWING';
import BASE_BLOCKED_PROFILE_NESTED from '@korvane/gql/src/generated/documents/BASE_BLOCKED_PROFILE_NESTED';
import BASE_PROFILE_AVATAR_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_AVATAR_THUMBNAILS';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';

/**
 * text is required, unlike search in getProfileSuggestions, although both queries pass their value
 * to the search argument of the same getProfiles field. Because of the response alias, the caller
 * reads response.count and response.results. Each fragment is taken as entry 0 of its own
 * document; adding the complete definitions of PROFILE_SEARCH instead of its first entry would
 * define Following and the others twice, which GraphQL forbids.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getProfiles"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"limit"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"text"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"offset"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"response"},"name":{"kind":"Name","value":"getProfiles"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"limit"},"value":{"kind":"Variable","name":{"kind":"Name","value":"limit"}}},{"kind":"Argument","name":{"kind":"Name","value":"search"},"value":{"kind":"Variable","name":{"kind":"Name","value":"text"}}},{"kind":"Argument","name":{"kind":"Name","value":"offset"},"value":{"kind":"Variable","name":{"kind":"Name","value":"offset"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"count"}},{"kind":"Field","name":{"kind":"Name","value":"results"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ProfileSearch"}}]}}]}}]}},
    PROFILE_SEARCH.definitions[0],
    FOLLOWING.definitions[0],
    BASE_BLOCKED_PROFILE_NESTED.definitions[0],
    BASE_PROFILE_AVATAR_THUMBNAILS.definitions[0],
    BASE_THUMBNAIL.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetProfilesQuery, GetProfilesQueryVariables>;
