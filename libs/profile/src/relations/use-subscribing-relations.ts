import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { REMOVE_SUBSCRIBER } from '../documents/relations';
import { FOLLOW_STATUS, RelationsTypes } from '../vocabulary';
import { changeRelation } from './change-relation';
import { type RelatedProfile, useRelation } from './relations';

/** Whether a profile follows the signed-in member, and the function that removes this follower. */
export const useSubscribingRelations = ({ id }: Pick<RelatedProfile, 'id'>) => {
  const client = useQueryClient();
  const { t } = useTranslation();
  const subscribing = useRelation(id, RelationsTypes.RELATION_SUBSCRIBING);

  const removeSubscriber = async () => {
    if (!subscribing?.id) return;
    const variables = { id: subscribing.id };
    try {
      await changeRelation(client, {
        mutation: REMOVE_SUBSCRIBER,
        profileId: id,
        getVariables: (known) => known.subscribing && { id: known.subscribing.id },
        expected: { variables, result: { result: true } },
        errorText: t('shared:error'),
      });
      Toast.success({ text: t('profile:remove_follower') });
    } catch {
      // `changeRelation` has shown the error.
    }
  };

  return { isSubscribing: subscribing?.status === FOLLOW_STATUS.ACCEPTED, removeSubscriber };
};
