/*
 * Builds the parsed mutation that saves profile changes and, on request, changes to the user
 * record in the same call. The withUser variable decides whether the user part runs at all. The
 * updated profile comes back through BaseProfileWithoutRelations, so the response carries images
 * but no relation fields.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { UpdateProfileMutation, UpdateProfileMutationVariables } from '../types';
import BASE_PROFILE_WITHOUT_RELATIONS from './BASE_PROFILE_WITHOUT_RELATIONS';
import BASE_PROFILE_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_THUMBNAILS';
import BASE_PROFILE_AVATAR_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_AVATAR_THUMBNAILS';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';
import BASE_PROFILE_BACKGROUND_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_BACKGROUND_THUMBNAILS';

/**
 * GraphQL runs the top-level fields of a mutation one after another, so updateUser comes before
 * updateProfile. The include directive drops updateUser unless withUser is true, and its default
 * is false: variables of { username: 'ann', profile: { is_public: true } } run updateProfile
 * alone, and the response has no user key. Passing user without withUser: true therefore changes
 * nothing on the user. The empty object default for user lets a caller omit it.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"updateProfile"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"username"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"profile"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ProfileUpdateInput"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"user"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"UserUpdateInput"}},"defaultValue":{"kind":"ObjectValue","fields":[]}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"withUser"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}},"defaultValue":{"kind":"BooleanValue","value":false}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"user"},"name":{"kind":"Name","value":"updateUser"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"user"}}}],"directives":[{"kind":"Directive","name":{"kind":"Name","value":"include"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"if"},"value":{"kind":"Variable","name":{"kind":"Name","value":"withUser"}}}]}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"first_name"}},{"kind":"Field","name":{"kind":"Name","value":"last_name"}}]}},{"kind":"Field","alias":{"kind":"Name","value":"profile"},"name":{"kind":"Name","value":"updateProfile"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"username"},"value":{"kind":"Variable","name":{"kind":"Name","value":"username"}}},{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"profile"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseProfileWithoutRelations"}}]}}]}},
    BASE_PROFILE_WITHOUT_RELATIONS.definitions[0],
    BASE_PROFILE_THUMBNAILS.definitions[0],
    BASE_PROFILE_AVATAR_THUMBNAILS.definitions[0],
    BASE_THUMBNAIL.definitions[0],
    BASE_PROFILE_BACKGROUND_THUMBNAILS.definitions[0],
  ],
} as unknown as TypedDocumentNode<UpdateProfileMutation, UpdateProfileMutationVariables>;
