import type { RelatedProfile } from '@korvane/profile';
import { RStyleSheet } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { TEST_IDS } from '../../test-ids';
import { FlatList } from '../../ui-kit/FlatList';
import { FollowButton } from './FollowButton';
import { ProfileCard } from './ProfileCard';
import type { ProfileCardViewProps } from './ProfileCardView';
import { getPerson, type Person } from './person';

/** Above and below each row. */
export const PROFILE_LIST_SPACING = 16;

export type ListedProfile = Person & RelatedProfile & Pick<ProfileCardViewProps, 'reaction'>;

type RowProps = {
  profile: ListedProfile;
  disableNavigate?: boolean;
  /** What else can be done about each of them stands beside the follow button. */
  showMenu?: boolean;
};

type Props<Profile extends ListedProfile> = Omit<
  ComponentProps<typeof FlatList<Profile>>,
  'keyExtractor' | 'renderItem'
> &
  Omit<RowProps, 'profile'>;

/** People, each with a button to follow them. */
export const ProfileList = <Profile extends ListedProfile>({
  disableNavigate,
  showMenu,
  ...list
}: Props<Profile>) => (
  <FlatList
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
  // The buttons stand under each other, with and without what is beside them.
  controls: { width: 140 },
});
