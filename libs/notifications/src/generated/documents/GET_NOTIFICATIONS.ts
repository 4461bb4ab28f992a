/*
 * Holds the parsed query for a page of notifications, including the previews of their contexts.
 * The operation spreads one fragment, Notification, and that one leads to the rest: BaseProfile
 * for the senders, ReactionListResponse for the two reaction contexts and ActivityListResponse for
 * the instrument context. A new spread in any fragment along these paths therefore needs its
 * definition in this document as well.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetNotificationsQuery, GetNotificationsQueryVariables } from '../types';
import NOTIFICATION from './NOTIFICATION';
import BASE_PROFILE from '@korvane/profile/src/generated/documents/BASE_PROFILE';
import BASE_PROFILE_WITHOUT_RELATIONS from '@korvane/profile/src/generated/documents/BASE_PROFILE_WITHOUT_RELATIONS';
import BASE_PROFILE_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_THUMBNAILS';
import BASE_PROFILE_AVATAR_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_AVATAR_THUMBNAILS';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';
import BASE_PROFILE_BACKGROUND_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_BACKGROUND_THUMBNAILS';
import PROFILE_RELATIONS from '@korvane/profile/src/generated/documents/PROFILE_RELATIONS';
import FOLLOWING from '@korvane/profile/src/generated/documents/FOLLOWING';
import REACTION_LIST_RESPONSE from '@korvane/activities/src/generated/documents/REACTION_LIST_RESPONSE';
import ACTIVITY_LIST_RESPONSE from './ACTIVITY_LIST_RESPONSE';
import INSTRUMENT_NOTIFICATIONS_ACTIVITY from '@korvane/activities/src/generated/documents/INSTRUMENT_NOTIFICATIONS_ACTIVITY';
import BASE_ACTIVITY_SECURITY from '@korvane/activities/src/generated/documents/BASE_ACTIVITY_SECURITY';
import BASE_INSTRUMENT from '@korvane/gql/src/generated/documents/BASE_INSTRUMENT';

/**
 * The 15 definitions are the operation and one from each of the 14 imports. BaseProfile is reached
 * both from the senders and through ActivityListResponse, yet stands here once, because GraphQL
 * allows one definition for each fragment name. The entries are references, not copies: changing a
 * definition object in place would change it in each document that lists it. limit, offset and
 * read are nullable, so a caller may leave them out. The cast through unknown skips the check of
 * this tree against the type, so the declared result has to be kept in step with the selection.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getNotifications"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"limit"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"offset"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"read"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"notifications"},"name":{"kind":"Name","value":"getNotifications"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"limit"},"value":{"kind":"Variable","name":{"kind":"Name","value":"limit"}}},{"kind":"Argument","name":{"kind":"Name","value":"offset"},"value":{"kind":"Variable","name":{"kind":"Name","value":"offset"}}},{"kind":"Argument","name":{"kind":"Name","value":"read"},"value":{"kind":"Variable","name":{"kind":"Name","value":"read"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"count"}},{"kind":"Field","name":{"kind":"Name","value":"results"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"Notification"}}]}}]}}]}},
    NOTIFICATION.definitions[0],
    BASE_PROFILE.definitions[0],
    BASE_PROFILE_WITHOUT_RELATIONS.definitions[0],
    BASE_PROFILE_THUMBNAILS.definitions[0],
    BASE_PROFILE_AVATAR_THUMBNAILS.definitions[0],
    BASE_THUMBNAIL.definitions[0],
    BASE_PROFILE_BACKGROUND_THUMBNAILS.definitions[0],
    PROFILE_RELATIONS.definitions[0],
    FOLLOWING.definitions[0],
    REACTION_LIST_RESPONSE.definitions[0],
    ACTIVITY_LIST_RESPONSE.definitions[0],
    INSTRUMENT_NOTIFICATIONS_ACTIVITY.definitions[0],
    BASE_ACTIVITY_SECURITY.definitions[0],
    BASE_INSTRUMENT.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetNotificationsQuery, GetNotificationsQueryVariables>;
