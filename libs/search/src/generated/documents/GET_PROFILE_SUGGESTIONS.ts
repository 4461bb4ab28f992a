/*
 * Pairs the parsed getProfileSuggestions query with its result and variable types, so a client
 * that accepts a TypedDocumentNode can infer both from this one value. The operation comes first,
 * followed by the two fragments its result needs.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetProfileSuggestionsQuery, GetProfileSuggestionsQueryVariables } from '../types';
import PROFILE_SUGGESTION from './PROFILE_SUGGESTION';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';

/**
 * The query spreads ProfileSuggestion, and that fragment spreads BaseThumbnail.
 * PROFILE_SUGGESTION.definitions[0] brings only the former, so BASE_THUMBNAIL is added separately;
 * without it the server would reject an unknown fragment. All three variables are nullable, and
 * the alias makes the getProfiles result arrive as response.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getProfileSuggestions"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"search"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"limit"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"offset"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"response"},"name":{"kind":"Name","value":"getProfiles"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"search"},"value":{"kind":"Variable","name":{"kind":"Name","value":"search"}}},{"kind":"Argument","name":{"kind":"Name","value":"limit"},"value":{"kind":"Variable","name":{"kind":"Name","value":"limit"}}},{"kind":"Argument","name":{"kind":"Name","value":"offset"},"value":{"kind":"Variable","name":{"kind":"Name","value":"offset"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"count"}},{"kind":"Field","name":{"kind":"Name","value":"results"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ProfileSuggestion"}}]}}]}}]}},
    PROFILE_SUGGESTION.definitions[0],
    BASE_THUMBNAIL.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetProfileSuggestionsQuery, GetProfileSuggestionsQueryVariables>;
