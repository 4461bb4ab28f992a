import { useIsMeModerator } from '@korvane/profile';
import { deleteOnce, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Analytics, EVENTS, Logger, Toast, useConfirmation } from '@korvane/utils';
import { DELETE_ACTIVITY } from '../documents/activities';
import { useActivityControlsContext } from '../vocabulary/controls-context';
import { getPostAnalyticAttributes } from './activity-attributes';

export const useDeleteActivity = ({ onDeleted }: { onDeleted?: () => void } = {}) => {
  const { activity, close, code } = useActivityControlsContext();
  const { t } = useTranslation();
  const client = useQueryClient();
  const isModerator = useIsMeModerator();

  const accept = async () => {
    try {
      const result = { deleteActivity: '' };
      await deleteOnce(client, { mutation: DELETE_ACTIVITY, variables: { code }, result });
    } catch (error) {
      Logger.error(error);
      Toast.error();
      return;
    }
    Analytics.log(EVENTS.POST_DELETED, getPostAnalyticAttributes(activity));
    close();
    onDeleted?.();
  };

  const [dialog, ask] = useConfirmation({
    accept,
    ...(isModerator
      ? {
          title: t('moderation:delete_post'),
          text: t('moderation:delete_post_description'),
        }
      : { text: t('shared:all_data_lost'), acceptButtonText: t('shared:yes') }),
  });
  return [dialog, ask] as const;
};
