import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetBlockedProfilesQuery, GetBlockedProfilesQueryVariables } from '../types';
import BASE_BLOCKED_PROFILE_NESTED from '@korvane/gql/src/generated/documents/BASE_BLOCKED_PROFILE_NESTED';
import BASE_PROFILE_AVATAR_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_AVATAR_THUMBNAILS';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getBlockedProfiles"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"limit"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"search"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"offset"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"profiles"},"name":{"kind":"Name","value":"getBlockedProfiles"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"limit"},"value":{"kind":"Variable","name":{"kind":"Name","value":"limit"}}},{"kind":"Argument","name":{"kind":"Name","value":"search"},"value":{"kind":"Variable","name":{"kind":"Name","value":"search"}}},{"kind":"Argument","name":{"kind":"Name","value":"offset"},"value":{"kind":"Variable","name":{"kind":"Name","value":"offset"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"count"}},{"kind":"Field","name":{"kind":"Name","value":"results"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"profile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"username"}},{"kind":"Field","name":{"kind":"Name","value":"first_name"}},{"kind":"Field","name":{"kind":"Name","value":"last_name"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"blocked"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseBlockedProfileNested"}}]}},{"kind":"Field","name":{"kind":"Name","value":"is_public"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseProfileAvatarThumbnails"}}]}}]}}]}}]}},
    BASE_BLOCKED_PROFILE_NESTED.definitions[0],
    BASE_PROFILE_AVATAR_THUMBNAILS.definitions[0],
    BASE_THUMBNAIL.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetBlockedProfilesQuery, GetBlockedProfilesQueryVariables>;
