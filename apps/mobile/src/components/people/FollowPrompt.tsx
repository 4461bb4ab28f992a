/*
 * Lists the actions that are available for a profile in a sheet and closes the sheet once none are
 * left. The hook for the actions decides which rows exist and also returns elements for its
 * questions, which are rendered below the rows. Icons and test IDs are looked up separately and
 * joined to the actions here.
 */
import { useRelations } from '@korvane/profile';
import { RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import { BellOffOutlined } from '@korvane/ui-kit/icons/BellOffOutlined';
import { BellOutlined } from '@korvane/ui-kit/icons/BellOutlined';
import { BlockedOutlined } from '@korvane/ui-kit/icons/BlockedOutlined';
import { FlagFilled } from '@korvane/ui-kit/icons/FlagFilled';
import { FlagOutlined } from '@korvane/ui-kit/icons/FlagOutlined';
import { RemoveUserOutlined } from '@korvane/ui-kit/icons/RemoveUserOutlined';
import { useEffect } from 'react';
import { View } from 'react-native';
import { SvgContainer } from '../../controls/SvgContainer';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { TEST_IDS } from '../../test-ids';
import { type ActedProfile, type ActionIcons, useProfileActions } from './use-profile-actions';

const ICONS: ActionIcons = {
  user_remove: <RemoveUserOutlined />,
  reported: <FlagFilled />,
  flag: <FlagOutlined />,
  user_check: <RemoveUserOutlined />,
  user_block: <RemoveUserOutlined />,
  bell: <BellOutlined />,
  bell_off: <BellOffOutlined />,
  blocked: <BlockedOutlined />,
};

type Props = {
  profile: ActedProfile;
  close: () => void;
  /** Name of the route on which the sheet was opened. */
  screen: string;
};

/** The actions for a profile besides following, as a list. */
export const FollowPrompt = ({ close, profile, screen }: Props) => {
  const { goBack, ifStillHere } = useNavigation();
  const testIds = useRowTestIds(profile);
  // Reporting is offered only if the sheet was opened on the profile screen, so the same prompt
  // opened from a list gets no such action. The option to disable blocking is set for moderators,
  // and a missing flag counts as false.
  const [questions, actions] = useProfileActions({
    icons: ICONS,
    profile,
    back: ifStillHere(goBack),
    close,
    withReport: screen === ROUTE.SHARED_ROUTES.PROFILE.PROFILE,
    disabledBlockUser: Boolean(profile.is_moderator),
  });

  const isEmpty = actions.length === 0;
  // Closing changes the state of the component that owns the sheet, so it must happen in an effect
  // and not during rendering.
  useEffect(() => {
    if (isEmpty) close();
  }, [isEmpty, close]);

  // The press handler is wrapped so that the action is called without the press event as an
  // argument. The questions must stay in this tree, because the hook only returns them and doesn't
  // show them itself.
  return (
    <View style={styles.rows}>
      {actions.map(({ icon, onPress, text, type }) => (
        <Touchable
          key={type}
          accessibilityRole="button"
          onPress={() => onPress()}
          style={styles.row}
          testID={testIds[type]}
        >
          <SvgContainer>{icon}</SvgContainer>
          <Typography style={styles.text} weight="bold">
            {text}
          </Typography>
        </Touchable>
      ))}
      {questions}
    </View>
  );
};

/**
 * The keys must match the types of the actions, which are used to look up the IDs. Three of them
 * depend on the current relation: a muted profile gets the ID for unmuting, for example.
 */
const useRowTestIds = (profile: ActedProfile) => {
  const { isBlocked, isMuted, isReported } = useRelations(profile);
  const ids = TEST_IDS.FOLLOW_PROMPT_OPTIONS;
  return {
    remove: ids.REMOVE,
    report: isReported ? ids.REPORTED : ids.REPORT_USER,
    block: isBlocked ? ids.UNBLOCK : ids.BLOCK,
    mute: isMuted ? ids.UNMUTE : ids.MUTE,
    suspend: ids.SUSPEND,
  };
};

/**
 * The first row has 22 of padding above it, of which the negative margin takes back 12, so 10
 * remain visible.
 */
const styles = RStyleSheet.create({
  // Each row includes the space around it, which makes the touch areas larger.
  rows: { marginTop: -12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 22 },
  text: { flexShrink: 1 },
});
