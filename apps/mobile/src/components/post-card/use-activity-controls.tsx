import { useActivityActions, useActivityControlsContext } from '@korvane/activities';
import { BookmarkFilled } from '@korvane/ui-kit/icons/BookmarkFilled';
import { BookmarkOutlined } from '@korvane/ui-kit/icons/BookmarkOutlined';
import { ClockOutlined } from '@korvane/ui-kit/icons/ClockOutlined';
import { EditOutlined } from '@korvane/ui-kit/icons/EditOutlined';
import { EyeOffOutlined } from '@korvane/ui-kit/icons/EyeOffOutlined';
import { EyeOutlined } from '@korvane/ui-kit/icons/EyeOutlined';
import { FlagFilled } from '@korvane/ui-kit/icons/FlagFilled';
import { FlagOutlined } from '@korvane/ui-kit/icons/FlagOutlined';
import { PinOutlined } from '@korvane/ui-kit/icons/PinOutlined';
import { RepostOutlined } from '@korvane/ui-kit/icons/RepostOutlined';
import { ShareOutlined } from '@korvane/ui-kit/icons/ShareOutlined';
import { TrashOutlined } from '@korvane/ui-kit/icons/TrashOutlined';
import { UnpinOutlined } from '@korvane/ui-kit/icons/UnpinOutlined';
import { EVENTS } from '@korvane/utils';
import { runListLinearLayoutAnimation } from '../../navigation/layout-animations';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { TEST_IDS } from '../../test-ids';
import { openComposerToShare } from '../composer/open-composer';
import { useActivityShare } from '../share/entity-shares';
import type { PostRecord } from './post-types';
import { useEditActivity } from './use-edit-activity';

const ICONS = {
  delete: <TrashOutlined />,
  trend: <EyeOutlined />,
  untrend: <EyeOffOutlined />,
  bookmarked: <BookmarkFilled />,
  bookmark: <BookmarkOutlined />,
  pin: <PinOutlined />,
  unpin: <UnpinOutlined />,
  edit: <EditOutlined />,
  reported: <FlagFilled />,
  report: <FlagOutlined />,
  repost: <RepostOutlined />,
  share: <ShareOutlined />,
  timeSensitive: <ClockOutlined />,
};

const IDS = TEST_IDS.ACTIVITY.CONTROLS;
const CONTROL_IDS = {
  delete: IDS.DELETE,
  trend: IDS.TREND,
  untrend: IDS.UNTREND,
  bookmarked: IDS.BOOKMARKED,
  bookmark: IDS.BOOKMARK,
  pin: IDS.PIN,
  unpin: IDS.UNPIN,
  edit: IDS.EDIT,
  reported: IDS.REPORTED,
  report: IDS.REPORT,
  repost: IDS.REPOST,
  share: IDS.SHARE,
  timeSensitive: IDS.TIME_SENSITIVE,
};

/** The entries of the post's menu, and their dialogs. The post comes from the context. */
export const useActivityControls = (screen: string) => {
  const { goBack, ifStillHere } = useNavigation();
  const { activity: anyActivity, close } = useActivityControlsContext();
  // The context of an open menu always contains a post.
  const activity = anyActivity as PostRecord;
  // For a post that shares another one, the original is shared.
  const entityCode = activity.reposted?.code ?? activity.code;
  const share = useActivityShare({
    analytics: { event: EVENTS.ACTIVITY_SHARED, payload: { code: entityCode } },
  });
  return useActivityActions({
    icons: ICONS,
    testIDs: CONTROL_IDS,
    handleShare: () => {
      close();
      if (entityCode) share({ entityCode, profile: activity.profile });
    },
    handleRepost: () => {
      close();
      openComposerToShare(activity);
    },
    handleEdit: useEditActivity(),
    deleteCallback: ifStillHere(() => {
      if (screen === ROUTE.SHARED_ROUTES.ACTIVITY.POST_DETAILS) goBack();
    }),
    pinCallback: runListLinearLayoutAnimation,
  });
};
