import { CommunityEntity } from '@korvane/profile';
import { type QueryClient, useQueryClient } from '@korvane/query';
import { Analytics, EVENTS } from '@korvane/utils';
import { changeInLists } from '../actions/change-in-lists';
import { forgetReactionLists, getActivityCodeById, readOwnReactions } from '../cache/reactions';
import { GET_ACTIVITY } from '../documents/activities';
import { GET_COMMENT } from '../documents/comments';
import { ADD_REACTION, REMOVE_REACTION } from '../documents/reactions';
import { getSelfReactionType, type OwnReactions, type ReactionType } from '../vocabulary/reactions';

interface HandlerOptions {
  entityType: CommunityEntity;
  entityId: number;
  ownReactions: OwnReactions;
  onBeforeHandle?: () => void;
}

/**
 * Returns a function that adds or changes the member's reaction, or removes it if it is the same
 * one.
 */
export const useReactionHandler = ({
  entityType,
  entityId,
  ownReactions,
  onBeforeHandle,
}: HandlerOptions) => {
  const client = useQueryClient();

  return (reaction_type: ReactionType) => {
    onBeforeHandle?.();
    // Reads the cache, because a second press may come before the first one is rendered.
    const readOwn = () =>
      getSelfReactionType(
        readOwnReactions(client.getCache(), entityType, entityId) ?? ownReactions,
      );
    const isRemoval = readOwn() === reaction_type;
    const payload = { content_type: entityType, object_id: entityId, reaction_type };
    changeInLists(client, {
      mutation: isRemoval ? REMOVE_REACTION : ADD_REACTION,
      variables: { payload },
      expected: { result: isRemoval ? '' : { __typename: 'Reaction', ...payload } },
      ...getTarget(client, entityType, entityId),
      isMade: () => (readOwn() === reaction_type) !== isRemoval,
    }).then(
      () => forgetReactionLists(client.getCache(), entityType),
      // `changeInLists` has shown the error.
      () => {},
    );
    Analytics.log(isRemoval ? EVENTS.REACTION_DELETED : EVENTS.REACTION_CREATED, {
      reaction: reaction_type,
      source: entityType === CommunityEntity.ACTIVITY ? 'post' : 'comment',
    });
  };
};

/** The record that is changed, and the query that loads it again after a lost answer. */
const getTarget = (client: QueryClient, entityType: CommunityEntity, id: number) => {
  const texts = { languages: [], skipTranslated: true };
  if (entityType !== CommunityEntity.ACTIVITY) {
    const queryVariables = { id, ...texts };
    return { records: [`ActivityComment:${id}`], query: GET_COMMENT, queryVariables };
  }
  const code = getActivityCodeById(client.getCache(), id);
  const queryVariables = { code, ...texts };
  return { records: [`Activity:${code}`], query: GET_ACTIVITY, queryVariables };
};
