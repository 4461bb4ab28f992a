import { CommunityEntity, useIsMeModerator, useReportSystem } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { useConfirmation } from '@korvane/utils';
import { useDeleteComment } from './use-delete-comment';
import { useIsAuthor } from './use-is-author';

type OptionKey = 'report' | 'reported' | 'edit' | 'delete';

interface Comment {
  id: number;
  /** The code of the post. */
  activity?: string | null;
  message?: string | null;
  reported?: boolean | null;
  profile?: { id?: number } | null;
}

interface ControlOptions<Icon> {
  comment: Comment;
  /** The first comment of the thread, for a reply. */
  rootParent?: number;
  icons: Record<OptionKey, Icon>;
  testIDs: Record<OptionKey, string>;
  /** Whether the signed-in member is the author of the post. */
  isActivityOwner: boolean;
  handleEdit: () => void;
  /** Closes the menu. */
  close: () => void;
}

/** The menu entries for a comment, and their confirmation dialogs. */
export const useCommentControl = <Icon,>({
  comment,
  rootParent,
  icons,
  testIDs,
  isActivityOwner,
  handleEdit,
  close,
}: ControlOptions<Icon>) => {
  const { t } = useTranslation();
  const isAuthor = useIsAuthor(comment.profile);
  const isModerator = useIsMeModerator();
  const deleteComment = useDeleteComment({ comment, rootParent });
  const reported = comment.reported ?? false;

  const [deleteDialog, askToDelete] = useConfirmation({
    accept() {
      deleteComment();
      close();
    },
    ...(isModerator
      ? {
          title: t('moderation:delete_comment'),
          text: t('moderation:delete_comment_description'),
        }
      : { text: t('shared:all_data_lost'), acceptButtonText: t('shared:yes') }),
  });
  const [reportDialog, report] = useReportSystem({
    contentId: comment.id,
    contentType: CommunityEntity.COMMENT,
    reported,
    onCompleted: close,
  });

  const rows: { enabled: boolean; key: OptionKey; text: string; onPress: () => void }[] = [
    {
      enabled: !isAuthor,
      key: reported ? 'reported' : 'report',
      text: t(reported ? 'reports:reported' : 'reports:report_comment'),
      onPress: report,
    },
    {
      enabled: isAuthor || isModerator,
      key: 'edit',
      text: t('shared:edit'),
      onPress: handleEdit,
    },
    {
      enabled: isAuthor || isActivityOwner || isModerator,
      key: 'delete',
      text: t('shared:delete'),
      onPress: askToDelete,
    },
  ];

  const dialogs = (
    <>
      {deleteDialog}
      {reportDialog}
    </>
  );
  const options = rows
    .filter(({ enabled }) => enabled)
    .map(({ key, ...row }) => ({ ...row, icon: icons[key], testID: testIDs[key] }));
  return [dialogs, options] as const;
};
