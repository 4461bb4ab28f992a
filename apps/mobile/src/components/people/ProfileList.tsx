import type { RelatedProfile } from '@korvane/profile';
import { RStyleSheet } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { TEST_IDS } from '../../test-ids';
import { PagedList } from '../PagedList';
import { FollowButton } from './FollowButton';
import { ProfileCard } from './ProfileCard';
import type { ProfileCardViewProps } from './ProfileCardView';
import { getPerson, type ProfileIdentity } from './person';

/** Space above and below each row. */
export const PROFILE_LIST_SPACING = 16;

export type ListedProfile = ProfileIdentity &
  RelatedProfile &
  Pick<ProfileCardViewProps, 'reaction'>;

type RowProps = {
  profile: ListedProfile;
  disableNavigate?: boolean;
  /** Whether each row has a button with more actions. */
  showMenu?: boolean;
};

type Props<Profile extends ListedProfile> = Omit<
  ComponentProps<typeof PagedList<Profile>>,
  'keyExtractor' | 'renderItem'
> &
  Omit<RowProps, 'profile'>;

/** A list of profiles, each with a button to follow it. */
export const ProfileList = <Profile extends ListedProfile>({
  disableNavigate,
  showMenu,
  ...list
}: Props<Profile>) => (
  <PagedList
    keyboardShouldPersistTaps="handled"
    {...list}
    keyExtractor={({ username }) => username}
    renderItem={({ item }) => (
      <Row disableNavigate={disableNavigate} profile={item} showMenu={showMenu} />
    )}
  />
);

const Row = ({ disableNavigate, profile, showMenu = true }: RowProps) => (
  <View style={styles.row}>
    <ProfileCard
      {...getPerson(profile)}
      disableNavigate={disableNavigate}
      reaction={profile.reaction}
    />
    <View style={showMenu && styles.controls}>
      <FollowButton
        profile={profile}
        promptTestID={TEST_IDS.INVESTORS_SCREEN.FOLLOW_PROMPT_BUTTON}
        showMenu={showMenu}
        testID={TEST_IDS.INVESTORS_SCREEN.FOLLOW_BUTTON}
      />
    </View>
  </View>
);

const styles = RStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: PROFILE_LIST_SPACING,
  },
  // A fixed width aligns the buttons, whether or not a row has the second one.
  controls: { width: 140 },
});
