/*
 * Holds the parsed ActivityListResponse fragment together with the definitions of the fragments it
 * reaches, directly or through others. GET_NOTIFICATIONS and
 * GET_INSTRUMENT_ACTIVITIES_FROM_NOTIFICATIONS take this fragment from here and list the other
 * definitions themselves.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { ActivityListResponseFragment } from '../types';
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
 * The own fragment must stay at index 0, because importers read definitions[0] and nothing else.
 * Each import likewise adds one definition, so this document has 12: its own and 11 imported. A
 * GraphQL document must define each fragment it spreads, and define it once. A new spread in one
 * of these fragments therefore needs an entry here too, unless it is already listed.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ActivityListResponse"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ActivityListResponse"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"count"}},{"kind":"Field","name":{"kind":"Name","value":"results"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseActivityNotification"}}]}}]}},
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
} as unknown as TypedDocumentNode<ActivityListResponseFragment>;
