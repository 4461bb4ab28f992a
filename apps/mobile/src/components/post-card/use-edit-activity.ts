import { useActivityControlsContext } from '@korvane/activities';
import { CommunityEntity, useIsMeModerator } from '@korvane/profile';
import { ROUTE } from '../../navigation/route';
import { navigate } from '../../navigation/service';
import { openComposerToEdit } from '../composer/open-composer';
import type { PostRecord } from './post-types';

const { stack, EDIT_ENTITY } = ROUTE.MODERATION;

/** Opens the menu's post in an editor: the composer for its author, or the moderators' screen. */
export const useEditActivity = () => {
  const { activity: anyActivity, close } = useActivityControlsContext();
  const activity = anyActivity as PostRecord;
  const isModerator = useIsMeModerator();
  return () => {
    close();
    if (!isModerator || activity.isAuthor) return openComposerToEdit(activity);
    const { profile } = activity;
    navigate(stack, {
      screen: EDIT_ENTITY,
      params: { entityType: CommunityEntity.ACTIVITY, profile, entity: activity },
    });
  };
};
