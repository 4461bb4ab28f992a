/*
 * Defines what the edit screen is opened with. `entityType` tells the three variants apart, so
 * checking it reveals the type of `entity`.
 */
import type { CommunityEntity } from '@korvane/profile';
import type { ProfileIdentity } from '../../components/people/person';
import type { MediaItem } from '../../components/post-card/media-item';
import type { ROUTE } from '../../navigation/route';

type Author = ProfileIdentity & { username: string; description?: string | null };

type EditedActivity = {
  code: string;
  description?: string | null;
  /**
   * Unknown on purpose of the type: it has to pass through `getValidDelta` before use.
   */
  description_delta?: unknown;
  media?: readonly MediaItem[] | null;
};
type EditedComment = { id: number; message?: string | null };

/** The text that a moderator edits, and its author. */
export type EditEntityParams =
  | { entityType: typeof CommunityEntity.ACTIVITY; profile: Author | null; entity: EditedActivity }
  | { entityType: typeof CommunityEntity.COMMENT; profile: Author | null; entity: EditedComment }
  | { entityType: typeof CommunityEntity.PROFILE; profile: Author; entity?: undefined };

/**
 * Adds the parameters to the navigation's own types, so opening this route with wrong ones doesn't
 * compile.
 */
declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.MODERATION.EDIT_ENTITY]: EditEntityParams;
  }
}
