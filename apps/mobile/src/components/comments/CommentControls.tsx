/*
 * Fills the menu of a comment with the options that `useCommentControl` returns, and decides where
 * editing takes place. The hook receives the icons, the test IDs and the callbacks, and returns
 * the list entries together with the dialogs that belong to them. Choosing to edit closes the menu
 * and then leads to the moderation screen, the form of the current page or the page of the thread.
 */
import { type FullCommentFragment, useCommentControl } from '@korvane/activities';
import { CommunityEntity, useIsMeModerator } from '@korvane/profile';
import { EditOutlined } from '@korvane/ui-kit/icons/EditOutlined';
import { FlagFilled } from '@korvane/ui-kit/icons/FlagFilled';
import { FlagOutlined } from '@korvane/ui-kit/icons/FlagOutlined';
import { TrashOutlined } from '@korvane/ui-kit/icons/TrashOutlined';
import { ListItem } from '../../controls/ListItem';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { TEST_IDS } from '../../test-ids';

const { DELETE, EDIT, REPORT, REPORTED } = TEST_IDS.COMMENT.CONTROLS;
/**
 * Has the same keys as `ICONS`, so a new kind of option needs an entry in both. The test IDs also
 * serve as React keys in the list, so they must differ from each other.
 */
const TEST_ID_BY_KEY = { report: REPORT, reported: REPORTED, edit: EDIT, delete: DELETE };
const ICONS = {
  report: <FlagOutlined />,
  reported: <FlagFilled />,
  edit: <EditOutlined />,
  delete: <TrashOutlined />,
};

export type CommentControlsProps = {
  comment: FullCommentFragment;
  /** For an answer, the ID of the thread's first comment. */
  rootParent?: number;
  isActivityOwner?: boolean;
  /** Opens the comment in the form of the page. Without it, the page of its thread opens. */
  onEdit?: (comment: FullCommentFragment) => void;
};

/** The menu of a comment. */
export const CommentControls = ({
  close,
  comment,
  isActivityOwner = false,
  onEdit,
  rootParent,
}: CommentControlsProps & { close: () => void }) => {
  const edit = useEdit({ comment, onEdit });
  const [dialogs, options] = useCommentControl({
    comment,
    rootParent,
    isActivityOwner,
    icons: ICONS,
    testIDs: TEST_ID_BY_KEY,
    close,
    // The menu is closed first, so that it isn't left open over the form or screen that `edit`
    // leads to.
    handleEdit() {
      close();
      edit();
    },
  });
  return (
    <>
      {options.map(({ icon, onPress, testID, text }) => (
        <ListItem
          icon={icon}
          key={testID}
          label={text}
          onPress={onPress}
          testID={testID}
          withChevron={false}
        />
      ))}
      {dialogs}
    </>
  );
};

/**
 * Returns the handler for editing. The role is checked first: a moderator gets the moderation
 * screen even if the page passed `onEdit`.
 */
const useEdit = ({ comment, onEdit }: Pick<CommentControlsProps, 'comment' | 'onEdit'>) => {
  const { navigate, push } = useNavigation();
  const isModerator = useIsMeModerator();
  const { MODERATION, SHARED_ROUTES } = ROUTE;
  return () => {
    if (isModerator) {
      navigate(MODERATION.stack, {
        screen: MODERATION.EDIT_ENTITY,
        params: {
          entityType: CommunityEntity.COMMENT,
          entity: comment,
          profile: comment.profile,
        },
      });
    } else if (onEdit) onEdit(comment);
    else push(SHARED_ROUTES.ACTIVITY.THREAD, { code: comment.activity, parent: comment.id });
  };
};
