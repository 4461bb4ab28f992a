/*
 * Combines the follow button with an optional second button for further actions. The label and
 * state come from the profile's relations, while a press runs through the permission hook into the
 * follow handler. Neither is kept in local state here, so the button changes only when the
 * relations do.
 */
import { type RelatedProfile, useFollowClick, useRelations } from '@korvane/profile';
import { Button, type ButtonProps, RStyleSheet } from '@korvane/ui-kit';
import { ClockOutlined } from '@korvane/ui-kit/icons/ClockOutlined';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { triggerHapticEffect } from '../../store/haptic';
import { useAuthPermission } from '../GuestSheet/use-auth-permission';
import { FollowPromptButton } from './FollowPromptButton';

type Props = Omit<ButtonProps, 'children' | 'onPress' | 'type'> & {
  profile?: RelatedProfile;
  classes?: { root?: StyleProp<ViewStyle>; menu?: StyleProp<ViewStyle> };
  /** Whether to show a button with more actions. */
  showMenu?: boolean;
  /** Called after a new follow. */
  onFollow?: () => void;
  promptTestID?: string;
};

/** Shows whether the user follows a profile, and changes it. Hidden for the user's own profile. */
export const FollowButton = ({
  classes,
  onFollow,
  profile,
  promptTestID,
  showMenu = false,
  style,
  ...button
}: Props) => {
  const { followText, isFollowing, isMe, isPending } = useRelations(profile);
  // The callback adds the haptic effect before the caller's own reaction to the follow.
  const follow = useFollowClick(profile, () => {
    triggerHapticEffect('selection');
    onFollow?.();
  });
  const press = useAuthPermission(follow);
  // This check has to stay below the hooks, which must run in the same order on each render even
  // if nothing is shown.
  if (isMe) return null;
  // Props spread from the caller can replace the size, icon and accessibility state, but not the
  // press handler or type, which come after them. A pending request looks outlined like a followed
  // profile, but adds the clock.
  return (
    <View style={[styles.row, classes?.root]}>
      <Button
        accessibilityState={{ checked: isFollowing }}
        iconStart={isPending ? <ClockOutlined /> : undefined}
        size="small"
        {...button}
        onPress={press}
        style={[styles.button, style]}
        type={isFollowing || isPending ? 'outlined' : 'filled'}
      >
        {followText}
      </Button>
      {showMenu && profile && (
        <FollowPromptButton profile={profile} style={classes?.menu} testID={promptTestID} />
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: { minWidth: 108 },
});
