/*
 * Holds the parsed query that loads one page of the activities in a notification's instrument
 * context. The operation comes first and spreads ActivityListResponse, whose definition comes from
 * ACTIVITY_LIST_RESPONSE. The remaining imports supply the fragments which that one reaches in
 * turn. They are the same 11 that ACTIVITY_LIST_RESPONSE imports, so a change to its set of
 * fragments has to be repeated here.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetNotificationQuery, GetNotificationQueryVariables } from '../types';
import ACTIVITY_LIST_RESPONSE from './ACTIVITY_LIST_RESPONSE';
import INSTRUMENT_NOTIFICATIONS_ACTIVITY from '@korvane/activities/src/generated/documents/INSTRUMENT_NOTIFICATIONS_ACTIVITY';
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

/**
 * id selects the notification, while limit and offset go to the inner activities field: limit 10
 * and offset 20 ask for activities 21 to 30 of one notification. All three are NonNullType, so
 * GraphQL rejects the query if one is left out. A context of another type doesn't match the inline
 * fragment and returns just contextId. ACTIVITY_LIST_RESPONSE gives its first definition only. Its
 * whole array holds 12, and the 11 after the first are listed here already, so spreading it would
 * define each of them twice, which GraphQL forbids. The total is 13.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getNotification"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"limit"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"offset"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"notification"},"name":{"kind":"Name","value":"getNotification"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"context"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"contextId"}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"NotificationInstrumentContext"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"activities"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"limit"},"value":{"kind":"Variable","name":{"kind":"Name","value":"limit"}}},{"kind":"Argument","name":{"kind":"Name","value":"offset"},"value":{"kind":"Variable","name":{"kind":"Name","value":"offset"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ActivityListResponse"}}]}}]}}]}}]}}]}},
    ACTIVITY_LIST_RESPONSE.definitions[0],
    INSTRUMENT_NOTIFICATIONS_ACTIVITY.definitions[0],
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
  ],
} as unknown as TypedDocumentNode<GetNotificationQuery, GetNotificationQueryVariables>;
