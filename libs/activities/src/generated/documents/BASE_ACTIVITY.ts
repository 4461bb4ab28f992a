/*
 * Holds the parsed BaseActivity fragment, the common core of an activity: its text, author,
 * securities, media, votes, links and transaction. ACTIVITY spreads it twice, once for the
 * activity itself and once for the one it reposts, so a field added here is loaded for both.
 * Comments, reactions, tags and translations are not part of it; ACTIVITY adds those. Nested
 * objects are mostly left to fragments of their own, whose definitions are collected in the list
 * after this one.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BaseActivityFragment } from '../types';
import BASE_PROFILE from '@korvane/profile/src/generated/documents/BASE_PROFILE';
import BASE_PROFILE_WITHOUT_RELATIONS from '@korvane/profile/src/generated/documents/BASE_PROFILE_WITHOUT_RELATIONS';
import BASE_PROFILE_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_THUMBNAILS';
import BASE_PROFILE_AVATAR_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_AVATAR_THUMBNAILS';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';
import BASE_PROFILE_BACKGROUND_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_BACKGROUND_THUMBNAILS';
import PROFILE_RELATIONS from '@korvane/profile/src/generated/documents/PROFILE_RELATIONS';
import FOLLOWING from '@korvane/profile/src/generated/documents/FOLLOWING';
import BASE_ACTIVITY_SECURITY from './BASE_ACTIVITY_SECURITY';
import BASE_INSTRUMENT from '@korvane/gql/src/generated/documents/BASE_INSTRUMENT';
import BASE_ACTIVITY_MEDIA from './BASE_ACTIVITY_MEDIA';
import PREVIEW_LINK from './PREVIEW_LINK';
import ACTIVITY_TRANSACTION from './ACTIVITY_TRANSACTION';

/**
 * The fragment itself has to stay at index 0, because ACTIVITY picks it up as definitions[0]. The
 * entries after it must cover nested spreads too: BaseInstrument isn't spread here directly, but
 * BaseActivitySecurity and ActivityTransaction both need it, and it is listed once for the two. A
 * fragment newly spread in here has to be added to this list and to the one in ACTIVITY, which
 * doesn't take over the rest of this list. The fields deltaRenderTree and isAuthor carry the
 * client directive, which marks them as worked out locally and not supplied by the API. The links
 * sit one level down, in preview_links.results.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BaseActivity"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Activity"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"code"}},{"kind":"Field","name":{"kind":"Name","value":"activity_type"}},{"kind":"Field","name":{"kind":"Name","value":"data"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"description_delta"}},{"kind":"Field","name":{"kind":"Name","value":"deltaRenderTree"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"client"}}]},{"kind":"Field","name":{"kind":"Name","value":"created"}},{"kind":"Field","name":{"kind":"Name","value":"source"}},{"kind":"Field","name":{"kind":"Name","value":"access_type"}},{"kind":"Field","name":{"kind":"Name","value":"pinned"}},{"kind":"Field","name":{"kind":"Name","value":"bookmarked"}},{"kind":"Field","name":{"kind":"Name","value":"untrended"}},{"kind":"Field","name":{"kind":"Name","value":"reported"}},{"kind":"Field","name":{"kind":"Name","value":"count_views"}},{"kind":"Field","name":{"kind":"Name","value":"is_time_sensitive"}},{"kind":"Field","name":{"kind":"Name","value":"profile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseProfile"}}]}},{"kind":"Field","name":{"kind":"Name","value":"securities"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseActivitySecurity"}}]}},{"kind":"Field","name":{"kind":"Name","value":"media"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseActivityMedia"}}]}},{"kind":"Field","name":{"kind":"Name","value":"profile_vote"}},{"kind":"Field","name":{"kind":"Name","value":"votes"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isin"}},{"kind":"Field","name":{"kind":"Name","value":"count"}}]}},{"kind":"Field","name":{"kind":"Name","value":"language"}},{"kind":"Field","name":{"kind":"Name","value":"preview_links"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"results"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"PreviewLink"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"transaction"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ActivityTransaction"}}]}},{"kind":"Field","name":{"kind":"Name","value":"isAuthor"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"client"}}]}]}},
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
} as unknown as TypedDocumentNode<BaseActivityFragment>;
