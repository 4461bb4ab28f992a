import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { ActivityQueryQuery, ActivityQueryQueryVariables } from '../types';
import BASE_ACTIVITY from '@korvane/activities/src/generated/documents/BASE_ACTIVITY';
import BASE_PROFILE from '@korvane/profile/src/generated/documents/BASE_PROFILE';
import BASE_PROFILE_WITHOUT_RELATIONS from '@korvane/profile/src/generated/documents/BASE_PROFILE_WITHOUT_RELATIONS';
import BASE_PROFILE_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_THUMBNAILS';
import BASE_PROFILE_AVATAR_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_AVATAR_THUMBNAILS';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';
import BASE_PROFILE_BACKGROUND_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_BACKGROUND_THUMBNAILS';
import PROFILE_RELATIONS from '@korvane/profile/src/generated/documents/PROFILE_RELATIONS';
import FOLLOWING from '@korvane/profile/src/generated/documents/FOLLOWING';
import BASE_ACTIVITY_SECURITY from '@korvane/activities/src/generated/documents/BASE_ACTIVITY_SECURITY';
import BASE_INSTRUMENT from '@korvane/gql/src/generated/documents/BASE_INSTRUMENT';
import BASE_ACTIVITY_MEDIA from '@korvane/activities/src/generated/documents/BASE_ACTIVITY_MEDIA';
import PREVIEW_LINK from '@korvane/activities/src/generated/documents/PREVIEW_LINK';
import ACTIVITY_TRANSACTION from '@korvane/activities/src/generated/documents/ACTIVITY_TRANSACTION';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"code"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"entity"},"name":{"kind":"Name","value":"getActivity"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"code"},"value":{"kind":"Variable","name":{"kind":"Name","value":"code"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseActivity"}},{"kind":"Field","name":{"kind":"Name","value":"reactions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"reaction_type"}},{"kind":"Field","name":{"kind":"Name","value":"count"}}]}}]}}]}},
    BASE_ACTIVITY.definitions[0],
    BASE_PROFILE.definitions[0],
    BASE_PROFILE_WITHOUT_RELATIONS.definitions[0],
    BASE_PROFILE_THUMBNAILS.definitions[0],
    BASE_PROFILE_AVATAR_THUMBNAILS.definitions[0],
    BASE_THUMBNAIL.definitions[0],
    BASE_PROFILE_BACKGROUND_THUMBNAILS.definitions[0],
    PROFILE_RELATIONS.definitions[0],
    FOLLOWING.definitions[0],
    BASE_ACTIVITY_SECURITY.definitions[0],
    BASE_INSTRUMENT.definitions[0],
    BASE_ACTIVITY_MEDIA.definitions[0],
    PREVIEW_LINK.definitions[0],
    ACTIVITY_TRANSACTION.definitions[0],
  ],
} as unknown as TypedDocumentNode<ActivityQueryQuery, ActivityQueryQueryVariables>;
