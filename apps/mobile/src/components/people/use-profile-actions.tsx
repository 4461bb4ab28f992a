/*
 * Builds the menu entries for one profile and the dialogs that go with them. `useRelations`
 * supplies both the current flags and the calls that change them, so labels, icons and handlers
 * follow the same state. The result is a pair: the caller must render its first element for the
 * dialogs to appear, and lists the second as the menu.
 */
import {
  CommunityEntity,
  getFullName,
  type Named,
  type RelatedProfile,
  useRelations,
  useReportSystem,
  useSuspendConfirm,
} from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import type { IconElement } from '@korvane/ui-kit/icons/create-icon';

export const PROFILE_ACTIONS_MAP = {
  REMOVE: 'remove',
  REPORT: 'report',
  BLOCK: 'block',
  MUTE: 'mute',
  SUSPEND: 'suspend',
} as const;

export type ActionIcons = Record<
  | 'user_remove'
  | 'reported'
  | 'flag'
  | 'user_check'
  | 'user_block'
  | 'bell'
  | 'bell_off'
  | 'blocked',
  IconElement
>;

/**
 * `user_id` decides about suspension: when it is missing, null or zero, the suspend entry is
 * dropped even for a moderator.
 */
export type ActedProfile = RelatedProfile & Named & { user_id?: number | null };

interface Action {
  type: (typeof PROFILE_ACTIONS_MAP)[keyof typeof PROFILE_ACTIONS_MAP];
  icon: IconElement;
  text: string;
  onPress: () => unknown;
}

interface Options {
  icons: ActionIcons;
  profile: ActedProfile;
  /** Leaves the current screen. */
  back: () => void;
  /** Closes the menu with these actions. */
  close: () => void;
  withReport: boolean;
  disabledBlockUser: boolean;
}

/** The available actions for a profile, and the dialogs that some of them open first. */
export const useProfileActions = ({
  back,
  close,
  disabledBlockUser,
  icons,
  profile,
  withReport,
}: Options) => {
  const { t } = useTranslation();
  const relations = useRelations(profile);
  const { isBlocked, isFollowing, isMeModerator, isMuted, isReported, isSubscribing } = relations;
  const { username } = profile;
  const name = getFullName(profile);

  const [confirmReport, openReport] = useReportSystem({
    contentType: CommunityEntity.PROFILE,
    reported: isReported,
    // The menu stays open until the report has gone through; if `report` rejects, `close` isn't
    // reached.
    onCompleted: async () => {
      await relations.report();
      close();
    },
  });
  const [confirmSuspend, openSuspend] = useSuspendConfirm({
    userId: profile.user_id,
    username,
    // The menu closes before the screen under it is left.
    onCompleted: () => {
      close();
      back();
    },
  });

  // The order here is the order in the menu. An entry whose condition fails leaves a falsy value,
  // which the filter at the end drops: for a followed profile with `withReport` false,
  // `disabledBlockUser` true and no other flags set, just the mute entry remains.
  const candidates: (Action | false | undefined)[] = [
    isSubscribing && {
      type: PROFILE_ACTIONS_MAP.REMOVE,
      icon: icons.user_remove,
      text: t('profile:remove', { name }),
      onPress: relations.removeSubscriber,
    },
    withReport && {
      type: PROFILE_ACTIONS_MAP.REPORT,
      icon: isReported ? icons.reported : icons.flag,
      text: t(isReported ? 'reports:reported' : 'reports:report_user'),
      onPress: openReport,
    },
    !disabledBlockUser && {
      type: PROFILE_ACTIONS_MAP.BLOCK,
      icon: isBlocked ? icons.user_check : icons.user_block,
      text: t(isBlocked ? 'profile:unblock' : 'profile:block', { name }),
      onPress: () => (isBlocked ? relations.unblock() : relations.onBlock()),
    },
    isFollowing && {
      type: PROFILE_ACTIONS_MAP.MUTE,
      icon: isMuted ? icons.bell : icons.bell_off,
      text: t(isMuted ? 'profile:unmute' : 'profile:mute', { name }),
      // After a failure, the row itself shows the previous state again.
      onPress: () => relations.toggleMute().catch(() => {}),
    },
    // Profiles in lists have no `user_id`, which the API needs.
    isMeModerator &&
      Boolean(profile.user_id) && {
        type: PROFILE_ACTIONS_MAP.SUSPEND,
        icon: icons.blocked,
        text: t('profile:suspend', { username }),
        onPress: openSuspend,
      },
  ];
  const questions = (
    <>
      {relations.confirmBlock}
      {confirmReport}
      {confirmSuspend}
    </>
  );
  // The cast removes the falsy members from the type, and `as const` keeps the pair a tuple, so
  // that callers can destructure it by position.
  return [questions, candidates.filter((action) => Boolean(action)) as Action[]] as const;
};
