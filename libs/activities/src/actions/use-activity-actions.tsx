import { CommunityEntity, useIsMeModerator, useReportSystem } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import type { ReactNode } from 'react';
import { isPublic, isRepost } from '../vocabulary/activity-kind';
import { useActivityControlsContext } from '../vocabulary/controls-context';
import { useBookmark } from './use-bookmark';
import { useDeleteActivity } from './use-delete-activity';
import { useHideActivity, useToggleTimeSensitiveActivity } from './use-moderation';
import { usePinActivity } from './use-pin-activity';

/** Entries for which the caller provides an icon and a test id. */
type OptionKey =
  | 'share'
  | 'report'
  | 'reported'
  | 'repost'
  | 'edit'
  | 'pin'
  | 'unpin'
  | 'bookmark'
  | 'bookmarked'
  | 'trend'
  | 'untrend'
  | 'delete'
  | 'timeSensitive';

interface ActionsOptions<Icon> {
  icons: Record<OptionKey, Icon>;
  testIDs: Record<OptionKey, string>;
  deleteCallback?: () => void;
  pinCallback?: () => void;
  handleShare: () => void;
  handleRepost: () => void;
  handleEdit: () => void;
}

interface Row {
  type: string;
  enabled: boolean;
  /** The key of the icon and the test id. */
  key: OptionKey;
  text: string;
  onPress: () => void;
}

/** The menu entries for the post in the context, and their confirmation dialogs. */
export const useActivityActions = <Icon,>({
  icons,
  testIDs,
  deleteCallback,
  pinCallback,
  handleShare,
  handleRepost,
  handleEdit,
}: ActionsOptions<Icon>) => {
  const { activity, close, code } = useActivityControlsContext();
  const { t } = useTranslation();
  const isModerator = useIsMeModerator();
  const {
    bookmarked,
    isAuthor = false,
    is_time_sensitive: isPenalised,
    pinned,
    reported,
    untrended,
  } = activity;
  const mayEdit = isAuthor || isModerator;

  const [deleteDialog, askToDelete] = useDeleteActivity({ onDeleted: deleteCallback });
  const [hideDialog, toggleHidden] = useHideActivity();
  const [pinDialog, togglePinned] = usePinActivity(pinCallback);
  const toggleBookmark = useBookmark();
  const toggleTimeSensitive = useToggleTimeSensitiveActivity();
  const [reportDialog, report] = useReportSystem({
    contentId: code,
    contentType: CommunityEntity.ACTIVITY,
    reported,
    onCompleted: close,
  });

  const rows: Row[] = [
    {
      type: 'share',
      enabled: true,
      key: 'share',
      text: t('shared:share'),
      onPress: handleShare,
    },
    {
      type: 'report',
      enabled: !isAuthor,
      key: reported ? 'reported' : 'report',
      text: t(reported ? 'reports:reported' : 'reports:report_post'),
      onPress: report,
    },
    {
      type: 'repost',
      enabled: isPublic(activity) && !isRepost(activity),
      key: 'repost',
      text: t('shared:repost'),
      onPress: handleRepost,
    },
    {
      type: 'edit',
      enabled: mayEdit,
      key: 'edit',
      text: t('shared:edit'),
      onPress: handleEdit,
    },
    {
      type: 'pin',
      enabled: isAuthor,
      key: pinned ? 'unpin' : 'pin',
      text: t(pinned ? 'activities:unpin_post' : 'activities:pin_post'),
      onPress: togglePinned,
    },
    {
      type: 'bookmark',
      enabled: true,
      key: bookmarked ? 'bookmarked' : 'bookmark',
      text: t(bookmarked ? 'activities:bookmarked' : 'activities:bookmark'),
      onPress: toggleBookmark,
    },
    {
      type: 'untrend',
      enabled: isModerator,
      key: untrended ? 'trend' : 'untrend',
      text: t(untrended ? 'moderation:untrended' : 'moderation:untrend'),
      onPress: toggleHidden,
    },
    {
      type: 'delete',
      enabled: mayEdit,
      key: 'delete',
      text: t('shared:delete'),
      onPress: askToDelete,
    },
    {
      type: 'timeSensitive',
      enabled: isModerator,
      key: 'timeSensitive',
      text: t(isPenalised ? 'moderation:time_sensitive' : 'moderation:time_sensitived'),
      onPress: toggleTimeSensitive,
    },
  ];

  const dialogs: ReactNode = (
    <>
      {deleteDialog}
      {reportDialog}
      {hideDialog}
      {pinDialog}
    </>
  );
  const options = rows
    .filter(({ enabled }) => enabled)
    .map(({ key, ...row }) => ({ ...row, icon: icons[key], testID: testIDs[key] }));
  return [dialogs, options] as const;
};
