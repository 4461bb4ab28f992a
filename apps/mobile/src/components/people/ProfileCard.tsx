/*
 * Wraps the plain card in a touch area that opens the profile, and passes all display props
 * through unchanged.
 */
import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import { TEST_IDS } from '../../test-ids';
import { ProfileCardView, type ProfileCardViewProps } from './ProfileCardView';
import { useGoToProfile } from './use-go-to-profile';

type Props = ProfileCardViewProps & {
  /** Whether the card doesn't open the profile. */
  disableNavigate?: boolean;
};

/** A profile with picture and name. A press opens it. */
export const ProfileCard = ({ disableNavigate = false, ...card }: Props) => {
  const goToProfile = useGoToProfile(card.username);
  // A card without a username has nowhere to go, so it is disabled and loses its link role, just
  // as with navigation turned off. The handler is still created, since hooks can't be skipped.
  const isLink = !disableNavigate && Boolean(card.username);
  return (
    <Touchable
      accessibilityRole={isLink ? 'link' : undefined}
      activeOpacity={1}
      disabled={!isLink}
      onPress={goToProfile}
      style={styles.area}
      testID={TEST_IDS.ACTIVITY.HEADER.PROFILE}
    >
      <ProfileCardView {...card} />
    </Touchable>
  );
};

const styles = RStyleSheet.create({ area: { flexShrink: 1 } });
