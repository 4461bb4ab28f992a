/*
 * Shows the controls of a post in a bottom sheet that the caller opens and closes. The context
 * hands the post, its code, the author's username and `close` to the controls, so `close` serves
 * both the sheet and its contents.
 */
import { ActivityControlsContext } from '@korvane/activities';
import { useTranslation } from '@korvane/translations';
import { BottomSheet } from '../../controls/BottomSheet/BottomSheet';
import { ActivityControls } from './ActivityControls';
import type { PostBodyRecord } from './post-types';

type Props = {
  activity: PostBodyRecord;
  open: boolean;
  close: () => void;
  /** The name of the route on which the post is shown. */
  screen: string;
};

export const PostMenu = ({ activity, open, close, screen }: Props) => {
  const { t } = useTranslation();
  // A post can lack a profile, but the context still gets a string.
  const username = activity.profile?.username ?? '';
  return (
    <BottomSheet isMenu onClose={close} open={open} title={t('shared:options')}>
      <ActivityControlsContext value={{ activity, close, code: activity.code, username }}>
        <ActivityControls screen={screen} />
      </ActivityControlsContext>
    </BottomSheet>
  );
};
